/*
 * Describes how stories are listed, opened and answered by the user. The list returns short
 * records, optionally for one position in the app; reading by id adds the pages and the viewing
 * history. History is saved for the whole story, while comments and reactions belong to one page.
 * Every operation is marked `secured`.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';

import type { StoriesResponsePositionEnum } from './enumerations';
import type {
  SaveCommentStoryPageDto,
  SaveHistoryStoryDto,
  SaveReactionStoryPageDto,
  StoriesResponse,
  StoryResponse,
} from './storyRecords';

/**
 * Saving history posts to the same path that `storyControllerFind` reads. `id` and `pageId` are
 * both strings, so swapping them still compiles.
 */
export class StoriesApi extends defineApi('StoriesApi', '/content', {
  storyControllerFind: op<[id: string], StoryResponse>('GET', '/v1/stories/{id}', [], 'secured'),
  storyControllerFindMany: op<[filterPosition?: StoriesResponsePositionEnum], StoriesResponse[]>(
    'GET',
    '/v1/stories',
    [query('filter[position]')],
    'secured',
  ),
  storyControllerSaveHistory: op<[id: string, saveHistoryStoryDto: SaveHistoryStoryDto]>(
    'POST',
    '/v1/stories/{id}',
    [json('saveHistoryStoryDto', 'required')],
    'secured',
  ),
  storyControllerSaveComment: op<
    [id: string, pageId: string, saveCommentStoryPageDto: SaveCommentStoryPageDto]
  >(
    'POST',
    '/v1/stories/{id}/pages/{pageId}/comments',
    [json('saveCommentStoryPageDto', 'required')],
    'secured',
  ),
  storyControllerSaveReaction: op<
    [id: string, pageId: string, saveReactionStoryPageDto: SaveReactionStoryPageDto]
  >(
    'POST',
    '/v1/stories/{id}/pages/{pageId}/reactions',
    [json('saveReactionStoryPageDto', 'required')],
    'secured',
  ),
}) {}
