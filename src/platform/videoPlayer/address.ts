/** The site's player without its cookies. It stays inside the app and starts when the person presses it. */
export const playerOf = (videoId: string): string =>
  `https://www.youtube-nocookie.com/embed/${encodeURIComponent(videoId)}?playsinline=1&rel=0`;
