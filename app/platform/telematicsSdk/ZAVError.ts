/** Every failure of the telematics SDK. Branch on `code`: "A00089" asks for a new task id, "A00000" for a new token. */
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
