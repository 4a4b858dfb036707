/** "https://bank.example" of "https://Bank.example/pay?id=1"; nothing for what is no web address. */
export const originOf = (address?: string | null): string | undefined =>
  /^https?:\/\/[^/?#\\\s]+/i.exec(address ?? '')?.[0].toLowerCase();

/** Pages make such addresses themselves, mostly for their frames. */
export const isMadeByPage = (address: string): boolean => /^(about|data|blob):/i.test(address);

/** Android's pages put an app's scheme at the end: "intent://pay?id=1#Intent;scheme=bank;package=com.bank;end". */
const readIntent = (address: string) => {
  const [, rest, details = ''] = /^intent:(.*?)#Intent;(.*)$/i.exec(address) ?? [];
  return { rest, detail: (name: string) => new RegExp(`(?:^|;)${name}=([^;]+)`).exec(details)?.[1] };
};

/** The address under which the system finds an app. */
export const appAddress = (address: string): string => {
  const { rest, detail } = readIntent(address);
  const scheme = detail('scheme');
  return scheme ? `${scheme}:${rest}` : address;
};

/** The page that a link to an app names for phones without that app. */
export const pageWithoutApp = (address: string): string | undefined => {
  try {
    const page = decodeURIComponent(readIntent(address).detail('S\\.browser_fallback_url') ?? '');
    return originOf(page) && page;
  } catch {
    return undefined;
  }
};
