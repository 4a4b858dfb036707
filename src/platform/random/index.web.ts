/** The browser brings its own secure random numbers. */
export {};
