import { localizedStrings } from '@/services/locale/localizedStrings';

/**
 * A service has rejected a request in a successful response. Its message is shown to the user; if it is not a text, a
 * general one is used.
 */
export class Refusal extends Error {
  override readonly name = 'Refusal';

  constructor(message: unknown) {
    const text = message || '';
    super(typeof text === 'string' ? text : localizedStrings.request.error.title);
  }
}
