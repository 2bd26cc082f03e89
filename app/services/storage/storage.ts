import { openStore } from '@/platform/keyValueStore';
import type { KeyValueStore, TextListener } from '@/platform/keyValueStore/types';
import { buildConfig } from '@/services/config/buildConfig';

/** Keys of the "persist" store, which is kept at sign-out. */
export enum PersistStorageKeysEnum {
  /** "dev" or "sit" */
  ENV_VARIANT = 'env_variant',
  /** Add "_" and the user's `sub` claim. */
  DEALER_CONFIRMED = 'dealerConfirmed',
}

enum ProfileStorageKeysEnum {
  ACCESS_TOKEN = 'access_token',
  REFRESH_TOKEN = 'refresh_token',
  PIN_CODE = 'pin-code',
  SESSION_TOKEN = 'session_token',
  CODE_VERIFIER = 'code_verifier',
  ACCOUNT_ID = 'account_id',
  TELEMATICS_TOKEN = 'telematics_token',
}

enum TelematicsTaskStorageKeysEnum {
  TASK_ID = 'task_id',
  CREATED_AT = 'created_at',
}

const taskKey = (vin: string, suffix: TelematicsTaskStorageKeysEnum) => `${vin}-${suffix}`;

/**
 * All stored data of the app. Credentials are in two encrypted stores, and only these methods can access
 * them. The two unencrypted stores are public. Methods are arrow functions, so that they can be passed as
 * callbacks.
 */
class Storage {
  private readonly profile = openStore('profile', buildConfig.REACT_STORE_PROFILE_KEY);
  private readonly telematics = openStore('telematics', buildConfig.REACT_STORE_TELEMATICS_KEY);
  readonly general: KeyValueStore = openStore('general');
  readonly persist: KeyValueStore = openStore('persist');

  private readonly keep = (key: ProfileStorageKeysEnum) => ({
    get: () => this.profile.getString(key),
    set: (value: string): void => this.profile.set(key, value),
    clear: (): void => this.profile.delete(key),
  });

  readonly sessionToken = this.keep(ProfileStorageKeysEnum.SESSION_TOKEN);
  /** A salted hash. The PIN itself is never stored. */
  readonly pincode = this.keep(ProfileStorageKeysEnum.PIN_CODE);
  /** PKCE code verifier of the current sign-in. Cleared after the token exchange and at sign-out. */
  readonly codeVerifier = this.keep(ProfileStorageKeysEnum.CODE_VERIFIER);

  readonly zeltoTelematicsInfo = {
    get: () => ({
      accountId: this.profile.getString(ProfileStorageKeysEnum.ACCOUNT_ID) ?? null,
      token: this.profile.getString(ProfileStorageKeysEnum.TELEMATICS_TOKEN) ?? null,
    }),
    set: (accountId: string, token: string): void => {
      this.profile.set(ProfileStorageKeysEnum.ACCOUNT_ID, accountId);
      this.profile.set(ProfileStorageKeysEnum.TELEMATICS_TOKEN, token);
    },
    clear: (): void => {
      this.profile.delete(ProfileStorageKeysEnum.TELEMATICS_TOKEN);
      this.profile.delete(ProfileStorageKeysEnum.ACCOUNT_ID);
    },
  };

  /** `createdAt` is an ISO 8601 text in UTC, or "" if unknown. */
  readonly setTelematicsTaskInfoByVIN = (
    vin: string | null | undefined,
    taskId: string,
    createdAt: string,
  ): void => {
    if (!vin) return;
    this.telematics.set(taskKey(vin, TelematicsTaskStorageKeysEnum.TASK_ID), taskId);
    this.telematics.set(taskKey(vin, TelematicsTaskStorageKeysEnum.CREATED_AT), createdAt);
  };

  readonly getTelematicsTaskInfoByVIN = (vin: string | null | undefined) => {
    const read = (suffix: TelematicsTaskStorageKeysEnum) =>
      vin ? (this.telematics.getString(taskKey(vin, suffix)) ?? null) : null;
    return {
      taskId: read(TelematicsTaskStorageKeysEnum.TASK_ID),
      taskIdCreatedAt: read(TelematicsTaskStorageKeysEnum.CREATED_AT),
    };
  };

  readonly clearTelematicsTaskInfoByVIN = (vin: string | null | undefined): void => {
    if (!vin) return;
    this.telematics.delete(taskKey(vin, TelematicsTaskStorageKeysEnum.TASK_ID));
    this.telematics.delete(taskKey(vin, TelematicsTaskStorageKeysEnum.CREATED_AT));
  };

  readonly clearTelematicsTasksInfo = (): void => this.telematics.clearAll();

  readonly setTokens = (accessToken: string, refreshToken: string): void => {
    this.profile.set(ProfileStorageKeysEnum.ACCESS_TOKEN, accessToken);
    this.profile.set(ProfileStorageKeysEnum.REFRESH_TOKEN, refreshToken);
  };

  readonly getTokens = () => ({
    accessToken: this.getAccessToken() ?? null,
    refreshToken: this.getRefreshToken() ?? null,
  });

  /** Undefined without a refresh token: start-up treats that user as a guest. */
  readonly getAccessToken = () =>
    this.getRefreshToken() ? this.profile.getString(ProfileStorageKeysEnum.ACCESS_TOKEN) : undefined;
  readonly getRefreshToken = () => this.profile.getString(ProfileStorageKeysEnum.REFRESH_TOKEN);

  readonly clearToken = (key: `${ProfileStorageKeysEnum}`): void => this.profile.delete(key);

  readonly clearTokens = (): void => {
    this.clearToken(ProfileStorageKeysEnum.REFRESH_TOKEN);
    this.clearToken(ProfileStorageKeysEnum.ACCESS_TOKEN);
  };

  readonly watchOtherTabs = (key: `${ProfileStorageKeysEnum}`, listener: TextListener): (() => void) =>
    this.profile.watchOtherTabs(key, listener);
}

export const storage = new Storage();
