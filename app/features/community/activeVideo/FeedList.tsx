import { type FlashListProps, type FlashListRef, type ViewToken } from '@shopify/flash-list';
import { type Ref, useCallback } from 'react';

import type { MediaFileResponse } from '@/api/community/mediaRecords';
import { RecyclingList } from '@/ui/kit/lists/RecyclingList';

import { useCommunityVideoControl } from './useCommunityVideo';

/** A post or, in search results, a member, who has no media. */
type FeedItem = { id: string; media?: MediaFileResponse[]; parent?: { media?: MediaFileResponse[] } };

export type FeedListProps<Item> = Omit<FlashListProps<Item>, 'onViewableItemsChanged'> & {
  ref?: Ref<FlashListRef<Item>>;
};

const showsVideo = (post: FeedItem | undefined, uri: string) =>
  [...(post?.media ?? []), ...(post?.parent?.media ?? [])].some(
    ({ video }) => video?.fullUrlOriginal === uri,
  );

/** Needs a `CommunityFeedVideoProvider` around it. Stops a video when its post scrolls out of view. */
export function FeedList<Item extends FeedItem>(props: FeedListProps<Item>) {
  const { activeVideoUriRef, setActiveVideoUri } = useCommunityVideoControl();

  const stopHiddenVideo = useCallback(
    ({ changed }: { changed: ViewToken<Item>[] }) => {
      const uri = activeVideoUriRef.current;
      if (uri && changed.some(({ isViewable, item }) => !isViewable && showsVideo(item, uri)))
        setActiveVideoUri();
    },
    [activeVideoUriRef, setActiveVideoUri],
  );

  return <RecyclingList {...props} onViewableItemsChanged={stopHiddenVideo} />;
}
