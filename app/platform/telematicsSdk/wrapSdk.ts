import type { ZAVTelematicsSdk } from './types';
import { ZAVError } from './ZAVError';

function toZAVError(failure: unknown): ZAVError {
  if (failure instanceof ZAVError) return failure;
  const { message, code } = Object(failure) as { message?: unknown; code?: unknown };
  return new ZAVError(String(message ?? failure), String(code ?? ''), failure);
}

const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof (value as Promise<unknown> | undefined)?.then === 'function';

/** The same operations, with every failure, thrown or asynchronous, as a `ZAVError`. */
export function wrapSdk(sdk: ZAVTelematicsSdk): ZAVTelematicsSdk {
  // Not a proxy of the SDK itself: an object from native code may forbid that its properties are replaced.
  return new Proxy({} as ZAVTelematicsSdk, {
    get(_target, name) {
      const operation: unknown = sdk[name as keyof ZAVTelematicsSdk];
      if (typeof operation !== 'function') return operation;
      return (...args: unknown[]) => {
        try {
          const result: unknown = operation.apply(sdk, args);
          if (!isPromise(result)) return result;
          return result.catch((failure: unknown) => {
            throw toZAVError(failure);
          });
        } catch (failure) {
          throw toZAVError(failure);
        }
      };
    },
  });
}
