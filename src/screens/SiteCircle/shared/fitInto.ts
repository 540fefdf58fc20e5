export interface Size {
  width: number;
  height: number;
}

/** The largest size with the picture's proportions that the area holds. */
export function fitInto(area: Size, picture: Partial<Size> | undefined): Size {
  if (!picture?.width || !picture.height) return area;
  const scale = Math.min(area.width / picture.width, area.height / picture.height);
  return { width: picture.width * scale, height: picture.height * scale };
}
