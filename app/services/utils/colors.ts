/** A number's whole part in hexadecimal, in small letters. */
export const getHexString = (value: number): string => Math.trunc(value).toString(16);

/** The colour ("#rrggbb") at an opacity of 0 to 100 percent. */
export const getHexOpacity = (color: string, percent: number): string =>
  color + getHexString(Math.round((percent * 255) / 100)).padStart(2, '0');
