import { getErrorBody } from './apiErrorBody';

/** The backend's own message about a failed request, if it sent one. */
export const getServiceMessage = (failure: unknown): string | undefined =>
  [getErrorBody(failure)?.message]
    .flat()
    .filter((line) => typeof line === 'string')
    .join('\n') || undefined;

/** The backend's message about a failed request, else the error's own. */
export function extractErrorMessage(failure: unknown): string {
  const ownMessage = failure instanceof Error ? failure.message : failure;
  return getServiceMessage(failure) ?? (typeof ownMessage === 'string' ? ownMessage : '');
}
