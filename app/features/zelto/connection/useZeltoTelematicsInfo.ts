import { createContext, type RefObject, useContext } from 'react';

/** For all calls that wait for the access code. Settling it clears `verificationPromise`, and works only once. */
export interface PendingVerification {
  promise: Promise<boolean>;
  resolve: (isVerified?: boolean) => void;
  /** Called when the active car changes. */
  reject: () => void;
}

/** All functions are stable between renders. The default for an optional VIN is the active car. */
export interface ZeltoOperations {
  /** Connects the SDK to this car. Never rejects: after a failure no car is active. */
  initializeSDK: (vin: string) => Promise<void>;
  deInitializeSDK: () => Promise<void>;
  /**
   * Asks for the access code of the active car if it was not entered recently. Rejects with a `DroppedCallError` when
   * the user does not enter it, or when `forVin` is not the active car.
   */
  verifyAuthority: (onNeedVerify?: () => void, forVin?: string | null) => Promise<boolean>;
  verificationPromise: RefObject<PendingVerification | null>;
  clearCachedTaskInfo: (vin?: string | null) => void;
  /** Stores the task id that a successful check of the access code returned. */
  setNewTaskInfo: (vin: string, taskId: string) => Promise<void>;
  /** Extends the task after a successful call: the code is asked for again nine minutes after the last one. */
  refreshTaskCreationDate: (vin?: string | null) => void;
  /** Resolves with null on failure. */
  retrieveNewTokenAndUpdate: (vin?: string | null) => Promise<string | null>;
}

export interface ZeltoTelematicsInfoContextValue extends ZeltoOperations {
  /** The car to which the SDK is connected. */
  activeVIN: string | null;
  /** The car whose connection failed, until the next attempt. */
  unreachableVIN?: string | null;
}

// Import cycle: the provider reads the merged car list, which uses this context.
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

export const useZeltoTelematicsInfo = () => useContext(ZeltoTelematicsInfoContext);
