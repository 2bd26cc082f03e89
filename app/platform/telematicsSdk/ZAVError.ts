/** Check `code`: "A00089" means that a new task id is needed, "A00000" a new token. */
export class ZAVError extends Error {
  override readonly name = 'ZAVError';

  constructor(
    message: string,
    readonly code: string,
    cause?: unknown,
  ) {
    super(message, { cause });
  }
}
