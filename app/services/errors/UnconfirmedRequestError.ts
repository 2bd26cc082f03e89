/** A request was sent, but no response confirms whether it was carried out. */
export class UnconfirmedRequestError extends Error {
  override readonly name = 'UnconfirmedRequestError';

  constructor(cause: unknown) {
    super('The request may have arrived', { cause });
  }
}
