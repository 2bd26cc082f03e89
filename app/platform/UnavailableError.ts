/** This device, browser or build cannot do what was asked, now or later: offer another way instead of a retry. */
export class UnavailableError extends Error {
  override readonly name = 'UnavailableError';

  constructor(service: string) {
    super(`${service} is unavailable here`);
  }
}
