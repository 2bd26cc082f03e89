import { buildConfig } from '@/services/config/buildConfig';

export const profileStaticLinks = {
  manual: buildConfig.REACT_USER_MANUAL_URL,
  /** The partner whose gift cards the referral programme pays out. */
  zezGiftery: buildConfig.REACT_GIFT_CARDS_URL,
};
