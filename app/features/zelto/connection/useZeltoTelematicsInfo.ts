import { createContext, type RefObject, useContext } from 'react';

/** The calls that wait for the access code. Settling it empties its holder; settling it again does nothing. */
export interface PendingVerification {
  promise: Promise<boolean>;
  resolve: (isVerified?: boolean) => void;
  reject: () => void;
}

/** All keep their identity. Where a VIN is optional, the active car is meant. */
export interface ZeltoOperations {
  /** Connects the SDK to this car. Never fails: after a failure no car is active. */
  initializeSDK: (vin: string) => Promise<void>;
  deInitializeSDK: () => Promise<void>;
  /**
   * Makes sure that the access code of the active car has been entered recently. Fails with a `DroppedCallError`
   * when the user does not enter it, or when the active car is not, or no longer, `forVin`.
   */
  verifyAuthority: (onNeedVerify?: () => void, forVin?: string | null) => Promise<boolean>;
  verificationPromise: RefObject<PendingVerification | null>;
  clearCachedTaskInfo: (vin?: string | null) => void;
  /** Takes the task id of a fresh check of the access code. */
  setNewTaskInfo: (vin: string, taskId: string) => Promise<void>;
  /** The code is asked for again nine minutes after the last call that succeeded. */
  refreshTaskCreationDate: (vin?: string | null) => void;
  /** Never fails: gives null instead. */
  retrieveNewTokenAndUpdate: (vin?: string | null) => Promise<string | null>;
}

export interface ZeltoTelematicsInfoContextValue extends ZeltoOperations {
  /** Of the car to which the SDK is connected. */
  activeVIN: string | null;
  /** Of the car whose connection has failed, until the next attempt. */
  unreachableVIN?: string | null;
}

// Apart from its provider, which reads the merged car list, which reads this.
export const ZeltoTelematicsInfoContext = createContext<ZeltoTelematicsInfoContextValue>({
  activeVIN: null,
  initializeSDK: () => Promise.resolve(),
  deInitializeSDK: () => Promise.resolve(),
  verifyAuthority: () => Promise.resolve(false),
  verificationPromise: { current: null },
  clearCachedTaskInfo: () => undefined,
  setNewTaskInfo: () => Promise.resolve(),
  refreshTaskCreationDate: () => undefined,
  retrieveNewTokenAndUpdate: () => Promise.resolve(null),
});

/** The connection of the telematics SDK to one car at a time. */
export const useZeltoTelematicsInfo = () => useContext(ZeltoTelematicsInfoContext);
