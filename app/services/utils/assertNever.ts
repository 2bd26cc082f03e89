import { aLogger } from '@/services/logger/aLogger';

const createFailure = (value: unknown) =>
  new Error(`Unexpected object: ${JSON.stringify(value)}`, { cause: value });

/**
 * Exhaustive check: does not compile if a case of an enum is missing. At run time the backend may send a new
 * value: it is logged, and the app continues.
 */
export function assertNever(value: never): void {
  aLogger.error(createFailure(value));
}

export function assertNeverOrThrow(value: never): never {
  throw createFailure(value);
}
