import { createContext, type RefObject, useContext } from 'react';

/** A command that waits for the access code. Settling it also empties its holder. */
export interface PendingVerification {
  promise: Promise<boolean>;
  resolve: (isVerified: boolean) => void;
  reject: (reason?: unknown) => void;
}

export interface ZeltoTelematicsInfoContextValue {
  /** Of the car to which the SDK is connected. */
  activeVIN: string | null;
  /** Connects the SDK to this car. Never fails: after a failure no car is active. */
  initializeSDK: (vin: string) => Promise<void>;
  deInitializeSDK: () => Promise<void>;
  /** Makes sure that the access code of the active car has been entered recently. */
  verifyAuthority: (onNeedVerify?: () => void) => Promise<boolean>;
  verificationPromise: RefObject<PendingVerification | null>;
  clearCachedTaskInfo: () => void;
  /** Takes the task id of a fresh check of the access code. */
  setNewTaskInfo: (vin: string, taskId: string) => Promise<void>;
  refreshTaskCreationDate: () => void;
  retrieveNewTokenAndUpdate: (vin?: string) => Promise<string | null>;
}

// Apart from its provider, which reads the merged car list, which reads this.
// Placeholder: no provider fills it yet, so no car is ever active.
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
