import type { CommunityPostTagResponse } from '@/api/community/CommunityPostTagsV3Api';
import { convertArrayToRecord } from '@/services/utils/values';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

const brandTagNames: string[] = [BrandConfigEnum.Arvel, BrandConfigEnum.Lunaro];

/** Preselected tags: those of the post, and the tag of the user's brand, or of both brands if it is unknown. */
export function getCommunityRecordTags(
  mainBrand: BrandConfigEnum | null | undefined,
  tags: readonly CommunityPostTagResponse[] = [],
  postTagIds: readonly string[] = [],
): Record<string, boolean> {
  const isOfBrand = (name: string) => brandTagNames.includes(name) && (!mainBrand || name === mainBrand);
  return convertArrayToRecord({
    array: tags,
    keySelector: ({ id }) => id,
    valueSelector: ({ id, name }) => postTagIds.includes(id) || isOfBrand(String(name).toUpperCase()),
  });
}
