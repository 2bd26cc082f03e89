import { ReturnCodeEnum } from './enums';
import type { ZAVTelematicsSdk } from './types';
import { ZAVError } from './ZAVError';

/** A sleeping car responds late, but a response can also be lost. */
const CALL_TIMEOUT_MS = 2 * 60_000;

function toZAVError(failure: unknown): ZAVError {
  if (failure instanceof ZAVError) return failure;
  const { message, code } = Object(failure) as { message?: unknown; code?: unknown };
  return new ZAVError(String(message ?? failure), String(code ?? ''), failure);
}

const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof (value as Promise<unknown> | undefined)?.then === 'function';

function limitTime<Result>(call: Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const giveUp = () => reject(new ZAVError('The car has not responded', ReturnCodeEnum.NetFail));
    const timer = setTimeout(giveUp, CALL_TIMEOUT_MS);
    call.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/** Converts all errors into `ZAVError`: thrown ones, rejected promises and timeouts. */
export function wrapSdk(sdk: ZAVTelematicsSdk): ZAVTelematicsSdk {
  // Not a proxy of the SDK itself, because a proxy cannot replace read-only properties.
  return new Proxy({} as ZAVTelematicsSdk, {
    get(_target, name) {
      const operation: unknown = sdk[name as keyof ZAVTelematicsSdk];
      if (typeof operation !== 'function') return operation;
      return (...args: unknown[]) => {
        try {
          const result: unknown = operation.apply(sdk, args);
          if (!isPromise(result)) return result;
          return limitTime(result).catch((failure: unknown) => {
            throw toZAVError(failure);
          });
        } catch (failure) {
          throw toZAVError(failure);
        }
      };
    },
  });
}
