import type { CommunityPostTagResponse } from '@/api/community/CommunityPostTagsV3Api';
import type { CommunityPostResponse } from '@/api/community/postRecords';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { getCommunityRecordTags } from '../getCommunityRecordTags';

export interface PostDraft {
  text: string;
  /** Tag id → whether the tag is selected. */
  tagIds: Record<string, boolean>;
  isAttached: boolean;
  isAdvertising: boolean;
}

export interface DraftSources {
  post?: Pick<CommunityPostResponse, 'text' | 'tags' | 'isAttached' | 'isAdvertising'>;
  tags?: readonly CommunityPostTagResponse[];
  mainBrand: BrandConfigEnum | null;
}

/** Ids of the brand tags, which the user cannot remove. */
export const getLockedTagIds = ({ mainBrand, tags }: DraftSources): string[] =>
  getCheckedIds(getCommunityRecordTags(mainBrand, tags));

export const getCheckedIds = (tagIds: PostDraft['tagIds']): string[] =>
  Object.keys(tagIds).filter((id) => tagIds[id]);

/**
 * Merges the user's changes into the loaded data. They are stored apart, so that a late response cannot overwrite
 * them.
 */
export function getPostDraft(sources: DraftSources, changes: Partial<PostDraft>): PostDraft {
  const { post, tags, mainBrand } = sources;
  const lockedIds = getLockedTagIds(sources);
  const presets = getCommunityRecordTags(
    mainBrand,
    tags,
    post?.tags?.map(({ id }) => id),
  );
  return {
    text: changes.text ?? post?.text ?? '',
    tagIds: Object.fromEntries(
      Object.entries(presets).map(([id, preset]) => [
        id,
        lockedIds.includes(id) || (changes.tagIds?.[id] ?? preset),
      ]),
    ),
    isAttached: changes.isAttached ?? post?.isAttached ?? false,
    isAdvertising: changes.isAdvertising ?? post?.isAdvertising ?? false,
  };
}
