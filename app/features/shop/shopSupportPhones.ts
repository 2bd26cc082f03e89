/*
 * Turns the semicolon-separated setting into a list without blanks: ' a; ;b' gives 'a' and 'b'.
 */
import { buildConfig } from '@/services/config/buildConfig';

export const shopSupportPhones = buildConfig.REACT_SHOP_SUPPORT_PHONES.split(';')
  .map((phone) => phone.trim())
  .filter(Boolean);
