import { buildConfig } from '@/services/config/buildConfig';

const { REACT_ONELINK_SUBDOMAIN, REACT_ONELINK_HOST, REACT_ONELINK_TEMPLATE } = buildConfig;

/** The start of every share link. */
export const SHARE_LINK_TEMPLATE = `https://${REACT_ONELINK_SUBDOMAIN}.${REACT_ONELINK_HOST}/${REACT_ONELINK_TEMPLATE}`;

/** A link of the app's own scheme that carries the parameters of a share link. */
export const SHARE_AF_INTERNAL_LINK = 'arvel://af-internal';

/**
 * The type of what is shared: the parameter `deep_link_value`. Old links stay in use, so never change these values.
 */
export enum ShareCampaignsEnum {
  Publications = 'publications',
  Posts = 'posts',
  Users = 'users',
  Store = 'store',
  Referral = 'referral',
  CarShare = 'car-share',
  Contest = 'contest',
}

export const ShareLinks = {
  Shop: buildConfig.REACT_ONELINK_SHOP_SLUG,
  Posts: buildConfig.REACT_ONELINK_POSTS_SLUG,
  Users: buildConfig.REACT_ONELINK_USERS_SLUG,
  Publications: buildConfig.REACT_ONELINK_PUBLICATIONS_SLUG,
  Car: buildConfig.REACT_ONELINK_CAR_SLUG,
  Contest: buildConfig.REACT_ONELINK_CONTEST_SLUG,
};

type LinkParameters = Record<string, string | number | null | undefined>;

export interface ShareLink {
  campaign: ShareCampaignsEnum;
  /** A value of `ShareLinks`. */
  template: string;
  additionalParams?: LinkParameters;
  /** Picture, title and text of the link's preview. The caller encodes them for the URL. */
  ogConfig?: LinkParameters;
}

export function getShareLink({ campaign, template, additionalParams, ogConfig }: ShareLink): string {
  const parameters = [...Object.entries(additionalParams ?? {}), ...Object.entries(ogConfig ?? {})]
    .filter(([, value]) => value != null && value !== '')
    .map(([name, value]) => `&${name}=${value}`);
  return `${SHARE_LINK_TEMPLATE}/${template}?deep_link_value=${campaign}${parameters.join('')}`;
}
