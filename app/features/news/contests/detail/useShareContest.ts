/*
 * Provides a function that shares a contest as a link with a title, text and picture for its
 * preview.
 */
import type { ContestResponse } from '@/api/users/contestRecords';
import { ShareCampaignsEnum, ShareLinks } from '@/navigation/shareLinks';
import { useShareLink } from '@/navigation/useShareLink';
import { getImageUri } from '@/services/utils/images';

export function useShareContest() {
  const shareLink = useShareLink();
  // The preview picture is preferred to the detail picture. The `ogConfig` values are encoded, so
  // that an `&` in a title cannot split the link's parameters.
  return ({ id, title, subTitle, previewImage, detailImage }: ContestResponse) =>
    shareLink({
      title,
      campaign: ShareCampaignsEnum.Contest,
      template: ShareLinks.Contest,
      additionalParams: { deep_link_sub1: id },
      ogConfig: {
        af_og_image: encodeURIComponent(getImageUri(previewImage) ?? getImageUri(detailImage) ?? ''),
        af_og_title: encodeURIComponent(title ?? ''),
        af_og_description: encodeURIComponent(subTitle ?? ''),
      },
    });
}
