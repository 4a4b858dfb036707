/**
 * What every import() of the app goes through. In a browser the code that several screens share comes after the first
 * one has been drawn (the page says how, see run.mjs), and nothing can be imported before it is there.
 */
const load = require('expo/internal/async-require-module');

const importShared = (...args) => globalThis.sharedCode?.().then(() => load(...args)) ?? load(...args);

module.exports = Object.assign(importShared, load);
