import type { QueryClient } from '@tanstack/react-query';

import { myCommunityProfileQuery } from '@/features/community/profileQueries';
import { navigateWhenUnblocked } from '@/navigation/navigateWhenUnblocked';
import { openTarget } from '@/navigation/openTarget';
import { ShareCampaignsEnum } from '@/navigation/shareLinks';
import { withTimeout } from '@/platform/withTimeout';
import { getTokenClaims } from '@/services/auth/tokens/tokenClaims';
import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { lookUp } from '@/services/utils/lookUp';

import { handleReferralCampaign } from './referralCampaign';

const OWN_PROFILE_TIMEOUT_MS = 10_000;

export type LinkParameters = Record<string, string | undefined>;

interface Campaign {
  /** What the id in `deep_link_sub1` refers to. Links without this id are logged. */
  target?: string;
  open: (id: string, parameters: LinkParameters, client: QueryClient) => Promise<void>;
}

async function openCommunityProfile(id: string, _: LinkParameters, client: QueryClient): Promise<void> {
  const query = client.ensureQueryData(myCommunityProfileQuery);
  // Guests and users outside the community have no profile. Offline, the query would never end without the timeout.
  const own = await withTimeout(query, OWN_PROFILE_TIMEOUT_MS, 'Own community profile').catch(
    () => undefined,
  );
  await navigateWhenUnblocked(() => {
    if (own?.id === id) openTarget('CommunityMyProfile');
    else openTarget('CommunityProfile', { id });
  });
}

async function openSharedCar(_: string, { deep_link_sub2: sharerId }: LinkParameters): Promise<void> {
  if (sharerId && sharerId !== getTokenClaims()?.sub) {
    storage.general.set(GeneralStorageKeysEnum.CAR_REFERRER, sharerId);
  }
  await navigateWhenUnblocked(() => openTarget('StockListModels'));
}

const campaigns: Record<ShareCampaignsEnum, Campaign> = {
  [ShareCampaignsEnum.Referral]: {
    target: 'referrer code',
    open: (code, { deep_link_sub2: userId, deep_link_sub3: profileId }, client) =>
      handleReferralCampaign(code, userId, profileId, client),
  },
  [ShareCampaignsEnum.Store]: {
    target: 'product id',
    open: (productId) => navigateWhenUnblocked(() => openTarget('ProductDetails', { productId })),
  },
  [ShareCampaignsEnum.Posts]: {
    target: 'post id',
    open: (id) => navigateWhenUnblocked(() => openTarget('CommunityPostDetail', { id })),
  },
  [ShareCampaignsEnum.Users]: { target: 'user id', open: openCommunityProfile },
  [ShareCampaignsEnum.Contest]: {
    target: 'contest id',
    open: (id) => navigateWhenUnblocked(() => openTarget('ContestDetail', { id })),
  },
  [ShareCampaignsEnum.Publications]: {
    target: 'publication id',
    open: (id) => navigateWhenUnblocked(() => openTarget('PublicationDetails', { id })),
  },
  [ShareCampaignsEnum.CarShare]: { open: openSharedCar },
};

/** Opens what a share link refers to. `payload` is the link as received, for the log. */
export async function handleAFDeepLinkPress(
  parameters: LinkParameters,
  payload: unknown,
  client: QueryClient,
): Promise<void> {
  const { deep_link_value: name, deep_link_sub1: id } = parameters;
  const campaign = lookUp(campaigns, name);
  if (!campaign) return;
  if (id) {
    await campaign.open(id, parameters, client);
  } else if (campaign.target) {
    const link = JSON.stringify(payload);
    aLogger.warn(new Error(`Warning: no ${campaign.target} provided for ${name} campaign. Payload: ${link}`));
  }
}
