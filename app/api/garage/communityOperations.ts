import { op, query } from '@/api/client/operation';

/** Not used: the app shows groups and news of the community and content services. */
export const communityOperations = {
  v1CommunityClientCheckInPost: op<[externalId?: string[]]>('POST', '/v1/Community/ClientCheckIn', [
    query('externalId'),
  ]),
  v1CommunityClientCheckOutPost: op<[externalId?: string]>('POST', '/v1/Community/ClientCheckOut', [
    query('externalId'),
  ]),
  v1CommunityGetClientGroupsGet: op('GET', '/v1/Community/GetClientGroups'),
  v1CommunityGetCommunityListGet: op<[brand?: string]>('GET', '/v1/Community/GetCommunityList', [
    query('brand'),
  ]),
  v1CommunitySetGroupIdPost: op<[secret: string, groupId: string, externalId: string]>(
    'POST',
    '/v1/Community/SetGroupId',
    [query('secret', 'required', 'secret'), query('groupId', 'required'), query('externalId', 'required')],
  ),
  v1CommunitySetGroupTotalPost: op<[secret: string, externalId: string, usersQnt: number]>(
    'POST',
    '/v1/Community/SetGroupTotal',
    [query('secret', 'required', 'secret'), query('externalId', 'required'), query('usersQnt', 'required')],
  ),
  v1NewsGetAllNewsGet: op<[mode?: number]>('GET', '/v1/News/GetAllNews', [query('mode')]),
  v1NewsGetLastNewsGet: op<[mode?: number]>('GET', '/v1/News/GetLastNews', [query('mode')]),
  v1NewsGetNewsFullInfoGet: op<[newsId?: number]>('GET', '/v1/News/GetNewsFullInfo', [query('newsId')]),
  v1NewsMarkNewsPost: op<[newsId?: number, mode?: number]>('POST', '/v1/News/MarkNews', [
    query('newsId'),
    query('mode'),
  ]),
  v1NewsUnmarkNewsPost: op<[newsId?: number]>('POST', '/v1/News/UnmarkNews', [query('newsId')]),
};
