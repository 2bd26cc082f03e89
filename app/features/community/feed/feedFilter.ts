import type { CommunityPostTagResponse } from '@/api/community/CommunityPostTagsV3Api';

/** Chip value of "liked posts". The values of the other chips are hashtags and tag ids. */
export const LIKED_CHIP = 'isLiked';

export interface FeedFilter {
  tagIds: string[];
  isLiked: boolean;
  hashtag?: string;
}

export function pressChip(filter: FeedFilter, value: string, wasActive: boolean): FeedFilter {
  if (value === LIKED_CHIP) return { ...filter, isLiked: !wasActive };
  if (value === filter.hashtag) return { ...filter, hashtag: undefined };
  const others = filter.tagIds.filter((id) => id !== value);
  return { ...filter, tagIds: wasActive ? others : [...others, value] };
}

/** Selects the tag of the user's car brand. */
export function addBrandTags(
  filter: FeedFilter,
  tags: readonly CommunityPostTagResponse[] | undefined,
  brand: string | null,
): FeedFilter {
  const brandTagIds = (tags ?? []).filter(({ name }) => name.toUpperCase() === brand).map(({ id }) => id);
  return { ...filter, tagIds: [...new Set([...filter.tagIds, ...brandTagIds])] };
}
