/** A service has said no inside a successful answer. The message is its own, and meant for the user. */
export class Refusal extends Error {
  override readonly name = 'Refusal';

  constructor(message: unknown) {
    super(typeof message === 'string' ? message : '');
  }
}
