import type { ZeltoReply } from '@/api/telematics/zeltoAccountRecords';
import { readRecord } from '@/services/query/responses';

import { SUCCEED_CODE } from '../constants';

/** Returns the response body. Platform errors have HTTP status 200 and a `code`, which becomes the `cause`. */
export function requireSuccess<Body>(response: { data: ZeltoReply<Body> }, message: string) {
  const { code, body } = readRecord(response);
  if (code !== SUCCEED_CODE) throw new Error(message, { cause: code });
  return body;
}
