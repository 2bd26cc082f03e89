import { io, type Socket } from 'socket.io-client';

import { readBuildSetting } from '../buildConfig';
import { ReturnCodeEnum } from './enums';
import type { ZAVSessionOperations, ZAVTelematicsSdk, ZAVVehicleState } from './types';
import { wrapSdk } from './wrapSdk';
import { ZAVError } from './ZAVError';

// Replaces the manufacturer's SDK: sends all calls to the simulated car of the sandbox. Production builds use
// `noRelay.ts` instead (`metro.config.js`). The build decides, because a setting could be changed at run time.

const session = { vin: '', token: '', taskId: '' };
const log = { isOn: false, exists: false };
const listeners = new Set<(state: ZAVVehicleState) => void>();
let updates: Socket | undefined;

const getAddress = () => readBuildSetting('SANDBOX_URL');

async function relay(operation: string, args: unknown[]): Promise<unknown> {
  let body: { result?: unknown; refusal?: string };
  try {
    const response = await fetch(`${getAddress()}/sandbox/car/${operation}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ ...session, isLogging: log.isOn, args }),
    });
    if (!response.ok) throw new Error(`Status ${response.status}`);
    body = (await response.json()) as typeof body;
  } catch (failure) {
    throw new ZAVError('The car cannot be reached', ReturnCodeEnum.NetFail, failure);
  }
  if (body.refusal) throw new ZAVError(`The car has rejected ${operation}`, body.refusal);
  return body.result;
}

function logout(): void {
  updates?.removeAllListeners().disconnect();
  updates = undefined;
  Object.assign(session, { vin: '', token: '', taskId: '' });
}

const ownOperations: ZAVSessionOperations & Pick<ZAVTelematicsSdk, 'getIsLoggingEnabled'> = {
  initialize(vin, token, accountId, _environment, _channelId, taskId) {
    logout();
    if (!vin || !token || !accountId) return ReturnCodeEnum.ParamFail;
    Object.assign(session, { vin, token, taskId });
    updates = io(getAddress(), {
      path: '/sandbox/car-updates',
      transports: ['websocket'],
      forceNew: true,
      auth: (send) => send({ vin, token: session.token }),
    }).on('state', (state: ZAVVehicleState) => listeners.forEach((listener) => listener(state)));
    return ReturnCodeEnum.Success;
  },
  logout,
  listenToStateUpdate: (listener) => void listeners.add(listener),
  removeAllStateListeners: () => listeners.clear(),
  setNewToken(token) {
    session.token = token;
    // Reconnect: if the server has rejected the old token, the Socket.IO client does not try again by itself.
    updates?.disconnect().connect();
  },
  setNewTaskId: (taskId) => void Object.assign(session, { taskId }),
  enableLogging: () => void Object.assign(log, { isOn: true, exists: true }),
  disableLogging: () => void Object.assign(log, { isOn: false }),
  getIsLoggingEnabled: () => Promise.resolve(log.isOn),
  getLogFileUri: () =>
    log.exists && session.vin ? `${getAddress()}/sandbox/car/${session.vin}/log.txt` : '',
};

export const isStandInAvailable: boolean = true;

export const standInSdk: ZAVTelematicsSdk = wrapSdk(
  new Proxy(ownOperations as ZAVTelematicsSdk, {
    get(own, name) {
      if (name in own) return own[name as keyof ZAVTelematicsSdk];
      // Without this exception for "then", `await` would treat the object as a promise.
      if (typeof name === 'symbol' || name === 'then') return undefined;
      return (...args: unknown[]) => relay(name, args);
    },
  }),
);
