import { getFailureText } from '@/services/errors/requestErrorText';

/** The dealer system has said no inside a successful answer. The message is meant for the user. */
export class Refusal extends Error {
  override readonly name = 'Refusal';
}

export const getCalculatorFailureText = (failure: unknown): string =>
  failure instanceof Refusal ? failure.message : getFailureText(failure);
