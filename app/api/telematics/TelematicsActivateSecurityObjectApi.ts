import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

export interface ActivateDto {
  vin: string;
  /** The code on the activation card. */
  code: string;
}

export class TelematicsActivateSecurityObjectApi extends defineApi(
  'TelematicsActivateSecurityObjectApi',
  '/telematics',
  {
    activateControllerActivate: op<[activateDto: ActivateDto]>(
      'POST',
      '/v1/activate',
      [json('activateDto', 'required')],
      'secured',
    ),
  },
) {}
