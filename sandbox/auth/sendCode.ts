/*
 * Starts the verification of a phone number, for a sign-in or a phone change, unless that number
 * must still wait.
 */
import { formatPhone } from './phone';
import type { User } from '../data/users';
import { refuse } from '../Refusal';
import type { Sandbox } from '../Sandbox';

/** Sends an SMS code and returns what the code screen shows about it. */
export function sendCode(sandbox: Sandbox, user: User, phone: string, isPhoneChange: boolean) {
  // The pause belongs to the number, not the user, and is read first, so a refusal starts no flow.
  const pause = sandbox.verifications.getPause(phone);
  if (pause > 0) refuse(429, 'too_many_requests', 'A code was sent a moment ago.', pause);
  const flow = sandbox.verifications.send(user.id, phone, isPhoneChange);
  return {
    flowId: flow.id,
    issuedAt: new Date(flow.issuedAt).toISOString(),
    expiresAt: new Date(flow.expiresAt).toISOString(),
    sentTo: formatPhone(phone),
    codeTransport: 'sms',
  };
}
