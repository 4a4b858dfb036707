/** The server sends a map as the frame that a web page would hold; its order of attributes is anybody's. */
export const mapAddress = (fragment?: string | null): string | undefined => {
  const [, quoted] = /<iframe\b[^>]*?\ssrc\s*=\s*(["'][^"']+)/i.exec(fragment ?? '') ?? [];
  const address = (quoted?.slice(1) ?? fragment ?? '').trim().replace(/^\/\//, 'https://').replaceAll('&amp;', '&');
  return /^https?:\/\/\S+$/i.test(address) ? address : undefined;
};
