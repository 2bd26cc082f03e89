import { buildConfig } from '@/services/config/buildConfig';

/** The app's page in the app store. */
export const appStoreLink = buildConfig.REACT_APP_STORE_URL;
