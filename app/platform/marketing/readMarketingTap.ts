import type { ReadMarketingTap } from './types';

export const readMarketingTap: ReadMarketingTap = (data) => {
  if (typeof data?.clickUrl !== 'string' || !data.clickUrl) return undefined;
  return { url: data.clickUrl, payload: typeof data.payload === 'string' ? data.payload : undefined };
};
