/*
 * Declares the requests that page through the user's certificates, read one and activate one.
 * Activation takes the certificate's id in the path and the VIN of the car in the body. It
 * declares no response type, so the `code` that activation produces has to be read with the find
 * request.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { ActivateUserCertificateDto, UserCertificateResponse } from './certificateRecords';

export class UserCertificatesApi extends defineApi('UserCertificatesApi', '/users', {
  userCertificateControllerActivate: op<[id: string, activateUserCertificateDto: ActivateUserCertificateDto]>(
    'POST',
    '/v1/certificates/{id}/activate',
    [json('activateUserCertificateDto', 'required')],
    'secured',
  ),
  userCertificateControllerFind: op<[id: string], UserCertificateResponse>(
    'GET',
    '/v1/certificates/{id}',
    [],
    'secured',
  ),
  userCertificateControllerFindMany: op<
    [pageTake?: number, pageSkip?: number],
    PagedListResponse<UserCertificateResponse>
  >('GET', '/v1/certificates', [query('page[take]'), query('page[skip]')], 'secured'),
}) {}
