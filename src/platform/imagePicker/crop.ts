interface Size {
  width: number;
  height: number;
}

/** The largest part in the middle of a picture that has the wanted shape. */
export const middleOf = (picture: Size, wanted: Size) => {
  const scale = Math.min(picture.width / wanted.width, picture.height / wanted.height);
  const width = Math.min(picture.width, Math.round(wanted.width * scale));
  const height = Math.min(picture.height, Math.round(wanted.height * scale));
  return {
    width,
    height,
    originX: Math.floor((picture.width - width) / 2),
    originY: Math.floor((picture.height - height) / 2),
  };
};
