import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';

export interface ProblemReason {
  id: string;
  name: string;
}

export interface SendProblemDto {
  text: string;
  reasonId: string;
  /** Ids of uploaded pictures and of the SDK's log. */
  fileIds: string[];
  vin?: string;
  additionalData: {
    deviceName?: string;
    systemVersion: string;
    fontScale?: number;
    freeDiskStorage?: number;
    powerState?: unknown;
    uniqueId?: string;
    version: string;
    buildNumber: string;
    brand: string;
    isLowRamDevice: boolean;
    platform: string;
  };
}

export class SupportTelematicsApi extends defineApi('SupportTelematicsApi', '/telematics', {
  telematicsSupportControllerFindMany: op<
    [pageTake?: number, pageSkip?: number],
    { data?: ProblemReason[] | null }
  >('GET', '/v1/support/problem-reasons', [query('page[take]'), query('page[skip]')], 'secured'),
  telematicsSupportControllerSendProblemReport: op<[sendProblemDto: SendProblemDto]>(
    'POST',
    '/v1/support/problem-report',
    [json('sendProblemDto', 'required')],
    'secured',
  ),
}) {}
