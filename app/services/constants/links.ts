/*
 * Gives the store link a name, taken from the build settings.
 */
import { buildConfig } from '@/services/config/buildConfig';

export const appStoreLink = buildConfig.REACT_APP_STORE_URL;
