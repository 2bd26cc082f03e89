import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

import type { CsiFormDto, DealerSurveyResponse, SsiFormDto } from './dealerSurveyRecords';

/** Sends completed dealer surveys: after a service visit (CSI) and after a car purchase (SSI). */
export class HandlerFormsApi extends defineApi('HandlerFormsApi', '/forms', {
  handlerFormControllerCsiHandler: op<[csiFormDto: CsiFormDto], DealerSurveyResponse>(
    'POST',
    '/v1/csi',
    [json('csiFormDto', 'required')],
    'secured',
  ),
  handlerFormControllerGetCsi: op<[wid: string | number]>('GET', '/v1/csi/{wid}', [], 'secured'),
  handlerFormControllerGetSsi: op<[did: string | number]>('GET', '/v1/ssi/{did}', [], 'secured'),
  handlerFormControllerSsiHandler: op<[ssiFormDto: SsiFormDto], DealerSurveyResponse>(
    'POST',
    '/v1/ssi',
    [json('ssiFormDto', 'required')],
    'secured',
  ),
}) {}
