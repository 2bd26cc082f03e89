import { ZAVTelematics } from '@/platform/telematicsSdk';
import { ReturnCodeEnum } from '@/platform/telematicsSdk/enums';
import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { withTimeout } from '@/platform/withTimeout';
import { ZeltoTelematicsVehicleApi } from '@/services/backend/registry/telematics';
import { PREPARATION_TIMEOUT_MS } from '@/services/backend/steps/timeLimits';
import { buildConfig } from '@/services/config/buildConfig';
import { ZAV_SDK_ENV } from '@/services/config/environment';
import { aLogger } from '@/services/logger/aLogger';
import { storage } from '@/services/storage/storage';

import { askForAccessCode } from './askForAccessCode';
import { CarCredentials } from './CarCredentials';
import { CarChangedError } from './failures';
import type { PendingVerification, ZeltoOperations } from './useZeltoTelematicsInfo';

const ENVIRONMENT = Number(ZAV_SDK_ENV || buildConfig.DEV_ANDROID_ZAV_SDK_ENV);
const CHANNEL_ID = Number(buildConfig.REACT_TELEMATICS_CHANNEL_ID);

export interface ConnectionListeners {
  onActiveChange: (vin: string | null) => void;
  /** The car whose connection failed; null when a new attempt starts. */
  onUnreachableChange: (vin: string | null) => void;
  onState: (vin: string, state: ZAVVehicleState) => void;
  onAlarmChange: (isTriggered: boolean) => void;
}

/** Connects the SDK to one car at a time, and checks whether that car may receive commands. */
export class ZeltoConnection implements ZeltoOperations {
  readonly verificationPromise: { current: PendingVerification | null } = { current: null };
  private readonly credentials = new CarCredentials();
  private activeVIN: string | null = null;
  /** The running connection or disconnection. Other operations wait for it. Never rejects. */
  private operation: Promise<void> | null = null;
  /** Incremented by `reset`, so that operations started before it change nothing afterwards. */
  private resetCount = 0;

  constructor(private readonly listeners: ConnectionListeners) {}

  /** Connects a car automatically, unless another one is connected or the user has disconnected this one. */
  connectAtStart = async (vin: string) => {
    if (this.operation || this.activeVIN || this.credentials.has(vin)) return;
    await this.initializeSDK(vin);
  };

  initializeSDK = (vin: string) =>
    this.enqueue((isCurrent) => (vin === this.activeVIN ? undefined : this.connect(vin, isCurrent)));

  deInitializeSDK = () =>
    this.enqueue(() => {
      if (this.activeVIN) this.credentials.markDisconnected(this.activeVIN);
      this.setActive(null);
      ZAVTelematics.removeAllStateListeners();
      ZAVTelematics.logout();
      aLogger.debug('ZELTO TELEMATICS: LOGOUT');
    });

  verifyAuthority = async (onNeedVerify?: () => void, forVin?: string | null): Promise<boolean> => {
    while (this.operation) await this.operation;
    const vin = this.activeVIN;
    if (forVin && vin !== forVin) throw new CarChangedError();
    if (!vin) throw new Error('No active vin found');

    if (!this.credentials.get(vin)?.taskId) {
      this.verificationPromise.current ??= askForAccessCode(vin, () => {
        this.verificationPromise.current = null;
      });
      const { promise } = this.verificationPromise.current;
      onNeedVerify?.();
      await promise;
    } else if (!this.credentials.isTaskExpired(vin) || (await this.renewTask(vin))) {
      return true;
    }
    return this.verifyAuthority(onNeedVerify, vin);
  };

  clearCachedTaskInfo = (vin = this.activeVIN) => {
    if (vin) this.credentials.clearTask(vin);
  };

  clearExpiredTask = () => {
    if (this.activeVIN && this.credentials.isTaskExpired(this.activeVIN)) this.clearCachedTaskInfo();
  };

  setNewTaskInfo = async (vin: string, taskId: string) => {
    if (!this.credentials.get(vin)) return;
    try {
      // Other cars get their task when they are connected.
      if (vin === this.activeVIN) ZAVTelematics.setNewTaskId(taskId);
      this.credentials.setTask(vin, taskId, new Date());
    } catch (failure) {
      aLogger.debugError(failure);
    }
  };

  refreshTaskCreationDate = (vin = this.activeVIN) => {
    const taskId = vin && this.credentials.get(vin)?.taskId;
    if (taskId) this.credentials.setTask(vin, taskId, new Date());
  };

  retrieveNewTokenAndUpdate = async (vin = this.activeVIN) => {
    if (!vin) return null;
    try {
      const token = (await this.credentials.load(vin, true))?.token;
      if (!token) throw new Error('No token was got');
      ZAVTelematics.setNewToken(token);
      return token;
    } catch (cause) {
      aLogger.error(new Error('Error on retrieving new zelto telematics credentials', { cause }));
      return null;
    }
  };

  /** Clears the state of the previous user. The sign-out itself ends the SDK session and deletes the token. */
  reset = () => {
    this.resetCount += 1;
    this.operation = null;
    this.setActive(null);
    this.credentials.clear();
    this.listeners.onAlarmChange(false);
    this.listeners.onUnreachableChange(null);
    ZAVTelematics.removeAllStateListeners();
  };

  private async enqueue(task: (isCurrent: () => boolean) => unknown): Promise<void> {
    const { resetCount } = this;
    const isCurrent = () => resetCount === this.resetCount;
    while (this.operation) await this.operation;
    if (!isCurrent()) return;

    const run = async () => void (await task(isCurrent));
    this.operation = run()
      .catch((failure: unknown) => {
        aLogger.debugError(failure);
        if (isCurrent()) this.setActive(null);
      })
      .finally(() => {
        if (isCurrent()) this.operation = null;
      });
    await this.operation;
  }

  private async connect(vin: string, isCurrent: () => boolean): Promise<void> {
    this.listeners.onUnreachableChange(null);
    try {
      await this.openSession(vin, isCurrent);
    } catch (failure) {
      if (isCurrent()) this.listeners.onUnreachableChange(vin);
      throw failure;
    }
  }

  private async openSession(vin: string, isCurrent: () => boolean): Promise<void> {
    ZAVTelematics.removeAllStateListeners();
    // Deactivate first: while the credentials load, the screens would show the previous car's state.
    if (vin !== this.activeVIN) this.setActive(null);
    const credentials = this.credentials.get(vin) ?? (await this.credentials.load(vin));
    if (!isCurrent()) return;
    if (!credentials) throw new Error('No credentials provided for telematics SDK initialization');

    // The token belongs to the user, not to the car: it may have been renewed while another car was connected.
    const token = storage.zeltoTelematicsInfo.get().token ?? credentials.token;
    const { accountId, taskId } = credentials;
    ZAVTelematics.logout();
    const code = ZAVTelematics.initialize(vin, token, accountId, ENVIRONMENT, CHANNEL_ID, taskId ?? '');
    aLogger.debug(`[${vin}] ZELTO TELEMATICS: INITIALIZATION RESULT:${code}`);
    if (code !== ReturnCodeEnum.Success) {
      throw new Error(`Something went wrong while trying to initialize SDK. Reason: ${code}`);
    }
    this.listenTo(vin);
    this.setActive(vin);
  }

  private listenTo(vin: string): void {
    let isAlarmOn = false;
    ZAVTelematics.listenToStateUpdate((state) => {
      aLogger.debug(`[${vin}] ZELTO TELEMATICS: STATE UPDATE`);
      if (state.vin !== vin) {
        aLogger.info(
          `Wrong VIN initialized (INITIALIZED: ${vin} GOT VIN: ${state.vin} ACTIVE: ${this.activeVIN}). Reinitializing...`,
        );
        void this.enqueue((isCurrent) => vin === this.activeVIN && this.connect(vin, isCurrent));
        return;
      }
      if (!!state.alarm !== isAlarmOn) {
        isAlarmOn = !isAlarmOn;
        this.listeners.onAlarmChange(isAlarmOn);
      }
      this.listeners.onState(vin, state);
    });
  }

  private setActive(vin: string | null): void {
    if (vin === this.activeVIN) return;
    this.activeVIN = vin;
    this.verificationPromise.current?.reject();
    this.listeners.onActiveChange(vin);
  }

  /**
   * Task renewal: the platform may still know the task. The creation date is updated only after a successful call. A
   * response after the timeout is ignored, as the waiting command would then reach the car unexpectedly.
   */
  private async renewTask(vin: string): Promise<boolean> {
    try {
      const request = ZeltoTelematicsVehicleApi.zeltoVehicleControllerGetTask(vin);
      const { taskId } = (await withTimeout(request, PREPARATION_TIMEOUT_MS, 'Task renewal')).data;
      if (this.operation || vin !== this.activeVIN) return false;
      if (taskId) {
        ZAVTelematics.setNewTaskId(taskId);
        this.credentials.setTask(vin, taskId, this.credentials.get(vin)?.taskIdCreationDate ?? null);
        return true;
      }
    } catch (failure) {
      aLogger.debugError(failure);
    }
    this.credentials.clearTask(vin);
    return false;
  }
}
