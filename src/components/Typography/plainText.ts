const SIGNS: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: '\u00A0' };

/** Some servers write their names as HTML does: "Heart &amp; Vessel Clinic". */
export const plainText = (text: string): string =>
  text.replace(/&(?:#(\d{1,5})|(amp|lt|gt|quot|apos|nbsp));/g, (_, code?: string, name?: string) =>
    name ? SIGNS[name] : String.fromCharCode(Number(code)),
  );
