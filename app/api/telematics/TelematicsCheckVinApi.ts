import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';

/** Checks whether a Zavoz unit can be activated for a car. */
export class TelematicsCheckVinApi extends defineApi('TelematicsCheckVinApi', '/telematics', {
  checkVinControllerCheckVin: op<[vin: string]>(
    'GET',
    '/v1/check-vin',
    [query('vin', 'required')],
    'secured',
  ),
  checkVinControllerCheckVins: op<[checkVinsDto: { vins: string[] }], { vin: string; isSuccess: boolean }[]>(
    'POST',
    '/v1/check-vin/list',
    [json('checkVinsDto', 'required')],
    'secured',
  ),
}) {}
