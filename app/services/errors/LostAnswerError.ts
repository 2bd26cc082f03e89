/** Nobody can tell whether a request has been carried out: its answer is missing, and so is any way to ask. */
export class LostAnswerError extends Error {
  override readonly name = 'LostAnswerError';

  constructor(cause: unknown) {
    super('The request may have arrived', { cause });
  }
}
