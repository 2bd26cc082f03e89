import type { QueryClient } from '@tanstack/react-query';

import { UnconfirmedRequestError } from '@/services/errors/UnconfirmedRequestError';
import { makeOnce } from '@/services/query/makeOnce';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { getPostsListQueryKey } from '../postQueries';

/**
 * Sends a new post or repost, then refreshes the feed. Also refreshes it without a response, as the post may have
 * been created.
 */
export function publishOnce(client: QueryClient, request: () => Promise<unknown>): Promise<void> {
  const refreshFeed = () => {
    storage.general.set(GeneralStorageKeysEnum.NEED_TO_REFRESH_FEED, true);
    void client.invalidateQueries({ queryKey: getPostsListQueryKey() });
  };
  return makeOnce(request).then(refreshFeed, (failure: unknown) => {
    if (failure instanceof UnconfirmedRequestError) refreshFeed();
    throw failure;
  });
}
