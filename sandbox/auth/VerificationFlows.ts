import { randomInt } from 'node:crypto';

import { formatPhone } from './phone';
import { randomToken } from '../control/secrets';

const CODE_LIFE_MS = 10 * 60 * 1000;
const RESEND_PAUSE_SECONDS = 60;

export interface VerificationFlow {
  id: string;
  userId: string;
  /** The phone that the code was sent to. For a change of phone this is the new one. */
  phone: string;
  isPhoneChange: boolean;
  code: string;
  issuedAt: number;
  expiresAt: number;
}

/** Creates SMS codes (printed to the console) and checks them. */
export class VerificationFlows {
  resendPauseSeconds = RESEND_PAUSE_SECONDS;

  private flows: VerificationFlow[] = [];

  constructor(private print: (text: string) => void) {}

  /** Seconds until another code can be sent to the phone, or 0. */
  getPause(phone: string): number {
    const last = this.findLast(phone);
    if (!last) return 0;
    return Math.max(0, Math.ceil(this.resendPauseSeconds - (Date.now() - last.issuedAt) / 1000));
  }

  send(userId: string, phone: string, isPhoneChange: boolean): VerificationFlow {
    const issuedAt = Date.now();
    const code = String(randomInt(1_000_000)).padStart(6, '0');
    const flow = {
      id: randomToken(12),
      userId,
      phone,
      isPhoneChange,
      code,
      issuedAt,
      expiresAt: issuedAt + CODE_LIFE_MS,
    };
    this.flows.push(flow);
    this.print(`SMS to ${formatPhone(phone)}: your code is ${code}`);
    return flow;
  }

  /** Returns the flow if the code is correct. A used or expired code counts as wrong. */
  complete(flowId: unknown, code: unknown, userId: unknown, isPhoneChange: boolean): VerificationFlow | null {
    const flow = this.flows.find((candidate) => candidate.id === flowId);
    if (!flow || flow.userId !== userId || flow.isPhoneChange !== isPhoneChange) return null;
    if (flow.code !== code || flow.expiresAt <= Date.now()) return null;
    this.flows = this.flows.filter((candidate) => candidate.phone !== flow.phone);
    return flow;
  }

  findLast(phone?: string): VerificationFlow | null {
    return this.flows.findLast((flow) => !phone || flow.phone === phone) ?? null;
  }

  reset(): void {
    this.flows = [];
    this.resendPauseSeconds = RESEND_PAUSE_SECONDS;
  }
}
