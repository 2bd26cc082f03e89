import type { ReadMarketingPress } from './types';

export const readMarketingPress: ReadMarketingPress = (data) => {
  if (typeof data?.clickUrl !== 'string' || !data.clickUrl) return undefined;
  return { url: data.clickUrl, payload: typeof data.payload === 'string' ? data.payload : undefined };
};
