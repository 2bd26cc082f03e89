import { defineApi } from '@/api/client/defineApi';
import type { ImageResponse } from '@/api/client/ImageResponse';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { UserPrivilegeCodesResponseVendorEnum } from './enumerations';

export interface UserPrivilegeCodeResponse {
  code: string;
  /** Absent until the partner has taken the code. */
  usedAt?: string | null;
}

/** A partner's privilege with the codes that the user has got for it. */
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
  /** Issues the code of a privilege, or gives the one issued before. `typeId` is the privilege's `id`. */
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
