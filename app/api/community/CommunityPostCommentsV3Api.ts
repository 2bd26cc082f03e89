import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

import type { CommunityPostCommentReportDto, CommunityPostCommentResponse } from './commentRecords';

/** Actions on a single comment. `CommunityPostsV3Api` lists and creates comments. */
export class CommunityPostCommentsV3Api extends defineApi('CommunityPostCommentsV3Api', '/community', {
  communityPostCommentV3ControllerFind: op<[id: string], CommunityPostCommentResponse>(
    'GET',
    '/v3/comments/{id}',
    [],
    'secured',
  ),
  communityPostCommentV3ControllerRemovePostComment: op<[id: string]>(
    'DELETE',
    '/v3/comments/{id}',
    [],
    'secured',
  ),
  communityPostCommentV3ControllerRemovePostCommentDislike: op<[id: string]>(
    'DELETE',
    '/v3/comments/{id}/dislike',
    [],
    'secured',
  ),
  communityPostCommentV3ControllerRemovePostCommentLike: op<[id: string]>(
    'DELETE',
    '/v3/comments/{id}/like',
    [],
    'secured',
  ),
  /** Replaces a like. A like also replaces a dislike. */
  communityPostCommentV3ControllerSetPostCommentDislike: op<[id: string]>(
    'POST',
    '/v3/comments/{id}/dislike',
    [],
    'secured',
  ),
  communityPostCommentV3ControllerSetPostCommentLike: op<[id: string]>(
    'POST',
    '/v3/comments/{id}/like',
    [],
    'secured',
  ),
  communityPostCommentV3ControllerSetPostCommentReport: op<
    [id: string, communityPostCommentReportDto: CommunityPostCommentReportDto]
  >('POST', '/v3/comments/{id}/report', [json('communityPostCommentReportDto', 'required')], 'secured'),
}) {}
