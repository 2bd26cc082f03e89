import { buildConfig } from '@/services/config/buildConfig';

export const profileStaticLinks = {
  manual: buildConfig.REACT_USER_MANUAL_URL,
  /** Gift cards are the reward of the referral programme. */
  zezGiftery: buildConfig.REACT_GIFT_CARDS_URL,
};
