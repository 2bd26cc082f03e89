/** Thrown if this device, browser or build does not support a function at all. Do not offer a retry. */
export class UnavailableError extends Error {
  override readonly name = 'UnavailableError';

  constructor(service: string) {
    super(`${service} is unavailable here`);
  }
}
