import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

export interface CommunityRepostCreateDto {
  /** The user's own words above the reposted post. */
  text: string;
  /** Id of the reposted post. */
  parentId: string;
}

export interface CommunityRepostUpdateDto {
  text: string;
  /** Unlike those of a post: tag ids with true for the chosen ones. */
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
