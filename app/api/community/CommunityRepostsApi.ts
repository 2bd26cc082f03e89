import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

export interface CommunityRepostCreateDto {
  /** The user's text above the reposted post. */
  text: string;
  parentId: string;
}

export interface CommunityRepostUpdateDto {
  text: string;
  /** Other format than in a post: tag ids with the value true. */
  tagIds?: Record<string, boolean>;
  isAttached?: boolean;
  isAdvertising?: boolean;
}

export class CommunityRepostsApi extends defineApi('CommunityRepostsApi', '/community', {
  communityRepostControllerCreateRepost: op<[communityRepostCreateDto: CommunityRepostCreateDto]>(
    'POST',
    '/v2/reposts',
    [json('communityRepostCreateDto', 'required')],
    'secured',
  ),
  communityRepostControllerUpdateRepost: op<[id: string, communityRepostUpdateDto: CommunityRepostUpdateDto]>(
    'PATCH',
    '/v2/reposts/{id}',
    [json('communityRepostUpdateDto', 'required')],
    'secured',
  ),
}) {}
