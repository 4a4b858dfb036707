/*
 * Draws server HTML as native views: keepSigns repairs stray signs, nameProtocol completes
 * addresses, and RenderHTML gets the result. Frames go to Embedded and pressed links to
 * links.open. The tables handed to RenderHTML are built once outside the component, so they stay
 * the same objects from one render to the next.
 */
import {
  type CustomBlockRenderer,
  defaultHTMLElementModels,
  HTMLContentModel,
  RenderHTML,
  useContentWidth,
} from '@native-html/render';
import { STYLES } from '@/constants/styles';
import { customHTMLElementModels } from '@/utils/htmlModels';
import { Embedded } from '../embedded';
import { links } from '../links';
import { keepSigns, nameProtocol } from './keepSigns';
import type { HtmlProps } from './types';

const { FAMILY, GRAY, SIZE } = STYLES;

/** Room for the marks above and below Thai letters. It also sets list numbers level with their texts. */
const withLines = <Style extends { fontSize: number }>(style: Style) => ({
  ...style,
  lineHeight: Math.round(style.fontSize * 1.5),
});

const baseStyle = withLines({ fontFamily: FAMILY.REGULAR, fontSize: SIZE.S21, color: GRAY.DARK_SHADE });

const tagsStyles = Object.fromEntries(
  Object.entries(customHTMLElementModels).map(([tag, { mixedUAStyles }]) => [tag, withLines(mixedUAStyles)]),
);

/**
 * EmbeddedFrame is a block renderer, so the element has to be modelled as a block too.
 */
const elementModels = {
  iframe: defaultHTMLElementModels.iframe.extend({ contentModel: HTMLContentModel.block }),
};

/** The shape of most videos. */
const HEIGHT_PER_WIDTH = 9 / 16;

const EmbeddedFrame: CustomBlockRenderer = ({ tnode }) => {
  // The hook stands above the early return because hooks must run on every render in the same
  // order.
  const available = useContentWidth();
  const { src, width, height } = tnode.attributes;
  // A "//" address already has its protocol from nameProtocol; a missing src or another scheme
  // draws nothing.
  if (!/^https?:\/\//i.test(src ?? '')) return null;
  // Missing or unreadable sizes give NaN, and a height of 0 gives 0; both fall back to 9/16. A
  // frame of 400 by 300 has the shape 0.75, so 320 available points make it 240 high.
  const shape = Number(height) / Number(width) || HEIGHT_PER_WIDTH;
  return <Embedded address={src} style={{ width: available, height: available * shape }} />;
};

const renderers = { iframe: EmbeddedFrame };
const renderersProps = { a: { onPress: (_event: unknown, address: string) => void links.open(address) } };
const systemFonts = Object.values(FAMILY);
const defaultTextProps = { allowFontScaling: false };

export const Html = ({ html, contentWidth = STYLES.DIMENSIONS_WIDTH }: HtmlProps) => (
  <RenderHTML
    source={{ html: nameProtocol(keepSigns(html)) }}
    contentWidth={contentWidth}
    baseStyle={baseStyle}
    tagsStyles={tagsStyles}
    customHTMLElementModels={elementModels}
    renderers={renderers}
    renderersProps={renderersProps}
    systemFonts={systemFonts}
    defaultTextProps={defaultTextProps}
  />
);
