import type { Links } from './types';

export type { Links } from './types';

/**
 * No link reaches a page as it reaches an app. What stands behind the "#" of the page's address counts as
 * one: "https://host/#vitaro://payment?success=true" delivers "vitaro://payment?success=true".
 */
const current = (): string | null => {
  const behind = window.location.hash.slice(1);
  return behind.includes('://') ? behind : null;
};

/** Taken while the code loads, before anything can change the page's address. */
const launching = current();

/** An address that runs a script would run it as this page. */
const RUNS_SCRIPT = /^\s*(javascript|data|vbscript):/i;

export const links: Links = {
  initial: async () => launching,
  listen(listener) {
    const tell = () => {
      const link = current();
      if (link) listener(link);
    };
    window.addEventListener('hashchange', tell);
    return () => window.removeEventListener('hashchange', tell);
  },
  async open(address) {
    if (RUNS_SCRIPT.test(address)) return 'unavailable';
    window.open(address, '_blank', 'noopener');
    return 'done';
  },
  async dial(number) {
    window.location.assign(`tel:${number.replace(/[^\d+*#,;]/g, '')}`);
    return 'done';
  },
  openSettings: async () => 'unavailable',
};
