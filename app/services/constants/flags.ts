import { buildConfig } from '@/services/config/buildConfig';

/** False in every release build. Analytics, marketing and crash reports stay off while it is true. */
export const IS_DEV = __DEV__;

export const IS_IOS = false;

/** Turn on by hand to see every request in the log of a development build. */
export const ENABLE_API_LOGGING = false;

export const isProdMode = buildConfig.REACT_PROD_MODE === 'true';
