/*
 * Declares the secured, paged request for post tags and the shape of a tag. `CommunityPostTagsApi`
 * copies this table, so a changed parameter affects both classes.
 */
import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

export interface CommunityPostTagResponse {
  id: string;
  name: string;
}

export class CommunityPostTagsV3Api extends defineApi('CommunityPostTagsV3Api', '/community', {
  communityPostTagV3ControllerFindManyTags: op<
    [pageTake?: number, pageSkip?: number],
    PagedListResponse<CommunityPostTagResponse>
  >('GET', '/v3/posts/tags', [query('page[take]'), query('page[skip]')], 'secured'),
}) {}
