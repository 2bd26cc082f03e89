import { isProdMode } from '@/services/constants/flags';
import { PersistStorageKeysEnum, storage } from '@/services/storage/storage';

import { buildConfig } from './buildConfig';

export enum EnvVariantEnum {
  /** The build's own environment. */
  DEV = 'dev',
  /** The test environment, if the build has settings for one. */
  SIT = 'sit',
}

const testEnvironment = {
  API_URL: buildConfig.REACT_SIT_API_URL,
  WS_URL: buildConfig.REACT_SIT_WS_URL,
  ZAV_SDK_ENV: buildConfig.REACT_SIT_ZAV_SDK_ENV,
  H5_URL: buildConfig.REACT_SIT_H5_URL,
};

const ownEnvironment: typeof testEnvironment = {
  API_URL: buildConfig.REACT_API_URL,
  WS_URL: buildConfig.REACT_WS_URL,
  ZAV_SDK_ENV: buildConfig.REACT_ZAV_SDK_ENV,
  H5_URL: buildConfig.REACT_H5_URL,
};

export const IS_ENV_SWITCH_AVAILABLE = !isProdMode && Object.values(testEnvironment).every(Boolean);

export function getEnvVariant(): EnvVariantEnum {
  const isTestChosen = storage.persist.getString(PersistStorageKeysEnum.ENV_VARIANT) === EnvVariantEnum.SIT;
  return IS_ENV_SWITCH_AVAILABLE && isTestChosen ? EnvVariantEnum.SIT : EnvVariantEnum.DEV;
}

/** Takes effect at the next start, because the constants below are set only once. */
export function setEnvVariant(variant: EnvVariantEnum): void {
  if (IS_ENV_SWITCH_AVAILABLE) storage.persist.set(PersistStorageKeysEnum.ENV_VARIANT, variant);
}

export const { API_URL, WS_URL, ZAV_SDK_ENV, H5_URL } =
  getEnvVariant() === EnvVariantEnum.SIT ? testEnvironment : ownEnvironment;
