/*
 * Describes the check of a referral code, which is a required query value and not part of the
 * path.
 */
import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';

import type { CheckCodeResponseTypeEnum } from './enumerations';

export interface CheckCodeResponse {
  /** "success" if the code is valid. */
  status: string;
  /**
   * Can be null or absent, so check it before comparing.
   */
  type?: CheckCodeResponseTypeEnum | null;
}

export class ReferalApi extends defineApi('ReferalApi', '/content', {
  referalCodeControllerCheckReferalCode: op<[code: string], CheckCodeResponse>('GET', '/v1/referal/check', [
    query('code', 'required'),
  ]),
}) {}
