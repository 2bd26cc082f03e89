interface Size {
  width: number;
  height: number;
}

/** Margins around a picture that is shown with "contain"; 0 if its size is unknown. */
export function getPictureEdges(box: Size, picture?: Size) {
  const scale = picture ? Math.min(box.width / picture.width, box.height / picture.height) : NaN;
  const getMargin = (room: number, length = 0) => (Number.isFinite(scale) ? (room - length * scale) / 2 : 0);
  const x = getMargin(box.width, picture?.width);
  const y = getMargin(box.height, picture?.height);
  return { left: x, right: x, top: y, bottom: y };
}
