import { Refusal } from '../Refusal';

/** Message ids of the identity service. The app shows its own texts for them. */
const messages = {
  4000001: 'The value is not valid.',
  4000005: 'The password can not be used because it is too similar to the identifier.',
  4000006: 'The provided credentials are invalid.',
  4000032: 'The password must have from 8 to 20 characters.',
  4060006: 'The code is invalid or has already been used. Please try again.',
};

/** Rejects a form because of one field. */
export function refuseField(code: string, field: string, id: keyof typeof messages): never {
  const message = messages[id];
  throw new Refusal(400, { code, message, error: { flowErrors: { [field]: [{ id, text: message }] } } });
}
