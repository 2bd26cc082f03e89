import { buildConfig } from '@/services/config/buildConfig';

/** False in release builds. If true, analytics, marketing and crash reports are off. */
export const IS_DEV = __DEV__;

export const IS_IOS = false;

/** Set it to true to log all requests in a development build. */
export const ENABLE_API_LOGGING = false;

export const isProdMode = buildConfig.REACT_PROD_MODE === 'true';
