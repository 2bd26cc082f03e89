import { aLogger } from '@/services/logger/aLogger';

const createFailure = (value: unknown) =>
  new Error(`Unexpected object: ${JSON.stringify(value)}`, { cause: value });

/**
 * Closes a choice over an enumeration: it does not compile while a member is missing. A value that
 * the backend invents later is reported, and the app goes on.
 */
export function assertNever(value: never): void {
  aLogger.error(createFailure(value));
}

export function assertNeverOrThrow(value: never): never {
  throw createFailure(value);
}
