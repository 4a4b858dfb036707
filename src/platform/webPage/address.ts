/** "https://bank.example" of "https://Bank.example/pay?id=1"; nothing for what is no web address. */
export const originOf = (address?: string | null): string | undefined =>
  /^https?:\/\/[^/?#\\\s]+/i.exec(address ?? '')?.[0].toLowerCase();

/**
 * The address under which the system finds an app: Android's pages put its scheme at the end,
 * "intent://pay?id=1#Intent;scheme=bank;package=com.bank;end".
 */
export const appAddress = (address: string): string => {
  const [, rest, details = ''] = /^intent:(.*?)#Intent;(.*)$/i.exec(address) ?? [];
  const scheme = /(?:^|;)scheme=([^;]+)/.exec(details)?.[1];
  return scheme ? `${scheme}:${rest}` : address;
};
