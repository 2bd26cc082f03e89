/** Ignores decimals. */
export const getHexString = (value: number): string => Math.trunc(value).toString(16);

/** Adds an opacity (0 to 100 per cent) to a colour in the format "#rrggbb". */
export const getHexOpacity = (color: string, percent: number): string =>
  color + getHexString(Math.round((percent * 255) / 100)).padStart(2, '0');
