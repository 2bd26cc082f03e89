import { defineApi } from '@/api/client/defineApi';
import type { ImageResponse } from '@/api/client/ImageResponse';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { UserPrivilegeCodesResponseVendorEnum } from './enumerations';

export interface UserPrivilegeCodeResponse {
  code: string;
  /** Undefined until the partner has accepted the code. */
  usedAt?: string | null;
}

/** A privilege of a partner, with the codes issued to the user. */
export interface UserPrivilegeCodesResponse {
  id: string;
  vendor: UserPrivilegeCodesResponseVendorEnum;
  name: string;
  description?: string | null;
  image?: ImageResponse | null;
  codes: UserPrivilegeCodeResponse[];
}

export class UserPrivilegesApi extends defineApi('UserPrivilegesApi', '/users', {
  userPrivilegeControllerChangeStatusCoffeeStars: op<[userPrivilegeCodeUpdDto: Record<string, unknown>]>(
    'PATCH',
    '/v1/privilege/coffee-stars/change-status',
    [json('userPrivilegeCodeUpdDto', 'required')],
  ),
  /** Issues the code of a privilege, or returns the existing one. `typeId` is the `id` of the privilege. */
  userPrivilegeControllerFind: op<[typeId: string], UserPrivilegeCodeResponse>(
    'GET',
    '/v1/privilege/{typeId}',
    [],
    'secured',
  ),
  userPrivilegeControllerFindMany: op<
    [pageTake?: number, pageSkip?: number, filterVendor?: UserPrivilegeCodesResponseVendorEnum],
    PagedListResponse<UserPrivilegeCodesResponse>
  >('GET', '/v1/privilege', [query('page[take]'), query('page[skip]'), query('filter[vendor]')], 'secured'),
}) {}
