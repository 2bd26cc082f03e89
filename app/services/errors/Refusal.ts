import { localizedStrings } from '@/services/locale/localizedStrings';

/**
 * A service has said no inside a successful answer. The message is its own, and meant for the user; one that has
 * come as something else than a text is told in words of ours.
 */
export class Refusal extends Error {
  override readonly name = 'Refusal';

  constructor(message: unknown) {
    const words = message || '';
    super(typeof words === 'string' ? words : localizedStrings.request.error.title);
  }
}
