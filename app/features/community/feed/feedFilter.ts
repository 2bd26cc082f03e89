import type { CommunityPostTagResponse } from '@/api/community/CommunityPostTagsV3Api';

/** Value of the chip for the posts that the user has liked; the other chips' values are hashtags and tag ids. */
export const LIKED_CHIP = 'isLiked';

/** What the user has narrowed the feed to. */
export interface FeedChoice {
  tagIds: string[];
  isLiked: boolean;
  /** One at a time. */
  hashtag?: string;
}

export function pressChip(choice: FeedChoice, value: string, wasActive: boolean): FeedChoice {
  if (value === LIKED_CHIP) return { ...choice, isLiked: !wasActive };
  if (value === choice.hashtag) return { ...choice, hashtag: undefined };
  const others = choice.tagIds.filter((id) => id !== value);
  return { ...choice, tagIds: wasActive ? others : [...others, value] };
}

/** An owner first sees the posts about their own brand. */
export function addBrandTags(
  choice: FeedChoice,
  tags: readonly CommunityPostTagResponse[] | undefined,
  brand: string | null,
): FeedChoice {
  const brandTagIds = (tags ?? []).filter(({ name }) => name.toUpperCase() === brand).map(({ id }) => id);
  return { ...choice, tagIds: [...new Set([...choice.tagIds, ...brandTagIds])] };
}
