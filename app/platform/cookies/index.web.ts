/*
 * Deletes the cookies that scripts can see by writing each name again with an expiry date in the
 * past.
 */
import type { ClearCookies } from './types';

export const clearCookies: ClearCookies = async () => {
  // "a=1; b=2" gives the names "a" and "b". Without cookies the split yields one empty text, which
  // the filter removes.
  const names = document.cookie
    .split(';')
    .map((pair) => pair.split('=')[0]?.trim() ?? '')
    .filter(Boolean);
  names.forEach((name) => {
    document.cookie = `${name}=; expires=Thu, 01 Jan 1970 00:00:00 GMT; path=/`;
  });
  return names.length > 0;
};
