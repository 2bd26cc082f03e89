/** Nobody can tell whether a request has been carried out: its answer is missing, and so is any way to ask. */
export class LostAnswerError extends Error {
  override readonly name = 'LostAnswerError';

  /** `canAsk` tells whether the next attempt can look for what has become of it. */
  constructor(
    cause: unknown,
    readonly canAsk: boolean,
  ) {
    super('The request may have arrived', { cause });
  }
}
