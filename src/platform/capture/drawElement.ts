/** Enough for print, whatever the screen. */
const SCALE = 3;

/**
 * In CSS pixels from the corner of the viewport, as getBoundingClientRect measures.
 */
type Box = Pick<DOMRect, 'left' | 'top' | 'width' | 'height'>;

const load = async (address: string): Promise<HTMLImageElement> => {
  const image = new Image();
  // Has to be set before the address: a picture from another origin that loads without CORS taints
  // the canvas, and toBlob then throws.
  image.crossOrigin = 'anonymous';
  image.src = address;
  await image.decode();
  return image;
};

/**
 * "12px" gives 12, and a value that doesn't start with a number gives 0.
 */
const px = (length: string): number => parseFloat(length) || 0;

/** A text breaks where the browser broke it. */
const linesOf = (text: Text): { text: string; box: Box }[] => {
  const range = document.createRange();
  const lines: { text: string; box: Box }[] = [];
  // Goes by code points, so that a sign of two UTF-16 units is measured whole; start counts units,
  // as the range does.
  [...(text.data ?? '')].reduce((start, sign) => {
    range.setStart(text, start);
    range.setEnd(text, start + sign.length);
    const box = range.getBoundingClientRect();
    // A line keeps the box of its first sign, which is where drawing starts. If a sign is 20 high,
    // it joins the line when its top lies less than 10 from the line's top; one that lies 24 lower
    // opens a new line.
    const line = lines.at(-1);
    // Marks above and below a letter have no width of their own.
    if (line && (!box.width || Math.abs(line.box.top - box.top) < box.height / 2)) line.text += sign;
    else if (box.width) lines.push({ text: sign, box });
    return start + sign.length;
  }, 0);
  return lines;
};

/** Draws an element as the page shows it: backgrounds, frames, pictures, drawings and texts. */
export const drawElement = async (root: Element): Promise<Blob> => {
  const frame = root.getBoundingClientRect();
  const canvas = Object.assign(document.createElement('canvas'), {
    width: Math.ceil(frame.width * SCALE),
    height: Math.ceil(frame.height * SCALE),
  });
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('There is nothing to draw on');
  // From here on, everything is drawn in the page's own coordinates: with the frame at left 40, an
  // element at left 50 lands at (50 - 40) * 3 = 30 canvas pixels.
  pen.scale(SCALE, SCALE);
  pen.translate(-frame.left, -frame.top);

  const drawPicture = async (address: string, box: Box, fit: string) => {
    // A picture that does not come leaves its place empty, as it does in the page.
    const image = await load(address).catch(() => undefined);
    if (!image || !box.width || !box.height) return;
    // A picture of 200 by 100 in a box of 100 by 100 has the shares 0.5 and 1. "cover" takes 1 and
    // loses 50 at the left and right; "contain" takes 0.5 and leaves 25 free above and below.
    const shares = [box.width / image.width, box.height / image.height];
    const share = fit === 'cover' ? Math.max(...shares) : Math.min(...shares);
    const [width, height] = fit === 'fill' ? [box.width, box.height] : [image.width * share, image.height * share];
    // The clip would otherwise stay in force and cut off whatever is drawn later.
    pen.save();
    pen.beginPath();
    pen.rect(box.left, box.top, box.width, box.height);
    pen.clip();
    pen.drawImage(image, box.left + (box.width - width) / 2, box.top + (box.height - height) / 2, width, height);
    pen.restore();
  };

  const drawText = (text: Text, style: CSSStyleDeclaration) => {
    pen.font = `${style.fontStyle} ${style.fontWeight} ${style.fontSize} ${style.fontFamily}`;
    pen.fillStyle = style.color;
    for (const line of linesOf(text)) {
      // Canvas text stands on its baseline, so the font's ascent is added to the top of the box.
      pen.fillText(line.text, line.box.left, line.box.top + pen.measureText(line.text).fontBoundingBoxAscent);
    }
  };

  const draw = async (element: Element): Promise<void> => {
    const style = getComputedStyle(element);
    if (style.display === 'none' || style.visibility === 'hidden' || style.opacity === '0') return;
    const box = element.getBoundingClientRect();
    if (element instanceof SVGSVGElement) {
      const drawing = new XMLSerializer().serializeToString(element);
      return drawPicture(`data:image/svg+xml,${encodeURIComponent(drawing)}`, box, 'fill');
    }
    if (element instanceof HTMLImageElement) return drawPicture(element.currentSrc, box, style.objectFit);

    // Painting goes from back to front: colour, frame and background picture, then the children.
    // Each step is awaited, so that a slow picture can't end up over what follows it.
    pen.beginPath();
    pen.roundRect(box.left, box.top, box.width, box.height, px(style.borderTopLeftRadius));
    pen.fillStyle = style.backgroundColor;
    pen.fill();
    if (px(style.borderTopWidth)) {
      pen.lineWidth = px(style.borderTopWidth);
      pen.strokeStyle = style.borderTopColor;
      pen.stroke();
    }
    // A gradient or "none" doesn't match and draws nothing.
    const background = /^url\("(.+)"\)$/.exec(style.backgroundImage)?.[1];
    if (background) await drawPicture(background, box, style.backgroundSize);
    for (const child of Array.from(element.childNodes)) {
      if (child instanceof Text) drawText(child, style);
      else if (child instanceof Element) await draw(child);
    }
  };

  await draw(root);
  return new Promise((resolve, reject) =>
    canvas.toBlob((picture) => (picture ? resolve(picture) : reject(new Error('The picture is empty'))), 'image/png'),
  );
};
