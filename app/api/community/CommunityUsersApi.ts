/*
 * Describes how to read one member or a list filtered by nickname, in v1 and v3, from a single v1
 * definition.
 */
import { copyOperations } from '@/api/client/copyOperations';
import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { CommunityUserResponse } from './userRecords';

/**
 * Kept outside the class because it is used twice, once as it is and once as the source of the v3
 * copy. The copy needs its own names, since equal keys in the later spread would replace the v1
 * entries.
 */
const usersV1 = {
  communityUserControllerFind: op<[id: string], CommunityUserResponse>(
    'GET',
    '/v1/users/{id}',
    [],
    'secured',
  ),
  communityUserControllerFindMany: op<
    [pageTake?: number, pageSkip?: number, filterNickname?: string],
    PagedListResponse<CommunityUserResponse>
  >('GET', '/v1/users', [query('page[take]'), query('page[skip]'), query('filter[nickname]')], 'secured'),
};

/** Profiles of other members. This class contains operations of two API versions. */
export class CommunityUsersApi extends defineApi('CommunityUsersApi', '/community', {
  ...usersV1,
  ...copyOperations(usersV1, ['communityUserController', 'communityUserV3Controller'], ['/v1/', '/v3/']),
}) {}
