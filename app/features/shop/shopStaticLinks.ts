/*
 * Builds page addresses from the site roots in the build configuration. The paths begin with a
 * slash, so the roots should not end with one.
 */
import { buildConfig } from '@/services/config/buildConfig';

const shopTerms = `${buildConfig.REACT_SHOP_SITE_URL}/about/terms-conditions`;

export const shopStaticLinks = {
  offer: `${shopTerms}/publichnaya-oferta/`,
  policy: `${shopTerms}/policy-personal-data/`,
  bonuses: `${shopTerms}/bonus/?clear_cache=Y`,
  termsBonuses: `${buildConfig.REACT_SALES_SITE_URL}/about/terms-conditions/loyalty-program/`,
};
