import { STYLES } from '@/constants/styles';

const text = (fontSize: number) => ({
  fontFamily: STYLES.FAMILY.BOLD,
  // The face is bold already; asked for more, an Android phone takes its own.
  fontWeight: '400' as const,
  fontSize,
  color: STYLES.GRAY.DARK_SHADE,
});

export const sharedProperties = {
  mixedUAStyles: { ...text(STYLES.SIZE.S21), listStyleType: 'decimal' },
  contentModel: 'block',
} as const;

export const sharedPropertiesH1 = { mixedUAStyles: text(STYLES.SIZE.S26), contentModel: 'block' } as const;
export const sharedPropertiesH2 = { mixedUAStyles: text(STYLES.SIZE.S24), contentModel: 'block' } as const;
export const sharedPropertiesH3 = { mixedUAStyles: text(STYLES.SIZE.S22), contentModel: 'block' } as const;

/** How the elements of the server's HTML texts look where the text itself says nothing. */
export const customHTMLElementModels = {
  p: sharedProperties,
  ol: sharedProperties,
  li: sharedProperties,
  h1: sharedPropertiesH1,
  h2: sharedPropertiesH2,
  h3: sharedPropertiesH3,
} as const;

/** One paragraph out of a server's text; "-" when it is empty. Line breaks vanish unless something stands for them. */
export const htmlParagraph = (html: string | null | undefined, lineBreak: '' | '<br>' = ''): string =>
  `<p>${(html || '-').replace(/\r\n|\n|\r/g, lineBreak)}</p>`;
