/** "https://bank.example" of "https://Bank.example/pay?id=1"; nothing for what is no web address. */
export const originOf = (address?: string | null): string | undefined =>
  /^https?:\/\/[^/?#\\\s]+/i.exec(address ?? '')?.[0].toLowerCase();
