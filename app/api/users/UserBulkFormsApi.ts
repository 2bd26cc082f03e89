/*
 * Declares two requests that send a selection of cars with one payload and receive the record of
 * the job that handles them. The forms differ only in the payload and share the selection fields
 * through `BulkForm`.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

import type { TelematicsPayloadDtoLanguageEnum } from './enumerations';
import type { UserJobResponse } from './jobRecords';

/**
 * One payload applies to the whole selection, so cars that need different data take separate
 * requests. `items` is required by the type even when `isAll` is true.
 */
interface BulkForm<Payload> {
  isAll: boolean;
  /** VINs of the selected cars. */
  items: string[];
  payload: Payload;
}

export type BulkActivateVidodDto = BulkForm<{
  firstName: string;
  lastName: string;
  middleName: string;
  phone: string;
}>;

export interface TelematicsPayloadDto {
  language: TelematicsPayloadDtoLanguageEnum;
  phone: string;
  /** The new access code for remote control. */
  password: string;
}

/**
 * The payload has its own exported type, so a form can build it apart from the selection of cars.
 */
export type BulkActivateTelematicsDto = BulkForm<TelematicsPayloadDto>;

/** Each operation starts a background job for several cars and returns it. */
export class UserBulkFormsApi extends defineApi('UserBulkFormsApi', '/users', {
  bulkFormsControllerActivateVidod: op<[bulkActivateVidodDto: BulkActivateVidodDto], UserJobResponse>(
    'POST',
    '/v1/bulk-forms/activate-vidod',
    [json('bulkActivateVidodDto', 'required')],
    'secured',
  ),
  bulkFormsControllerActivateTelematics: op<
    [bulkActivateTelematicsDto: BulkActivateTelematicsDto],
    UserJobResponse
  >('POST', '/v1/bulk-forms/activate-telematics', [json('bulkActivateTelematicsDto', 'required')], 'secured'),
}) {}
