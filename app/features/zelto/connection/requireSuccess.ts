import type { ZeltoReply } from '@/api/telematics/zeltoAccountRecords';
import { readRecord } from '@/services/query/responses';

import { SUCCEED_CODE } from '../constants';

/** The platform refuses inside a successful answer; its code becomes the failure's cause. Gives the body. */
export function requireSuccess<Body>(answer: { data: ZeltoReply<Body> }, message: string) {
  const { code, body } = readRecord(answer);
  if (code !== SUCCEED_CODE) throw new Error(message, { cause: code });
  return body;
}
