/*
 * Tells the analytics services who the user is. The profile is built from the token's claims,
 * completed with the notification permission and kept in a module variable; sign-in, sign-out and
 * permission changes update that variable and then report it.
 */
import { reportAnalyticsProfile, setAnalyticsUser } from '@/platform/analytics';
import type { AnalyticsProfile } from '@/platform/analytics/types';
import { setAttributionUser } from '@/platform/attribution';
import {
  type DealerSystemClaims,
  getTokenClaims,
  type TokenClaims,
} from '@/services/auth/tokens/tokenClaims';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

// Stored here, because every change sends the whole profile.
let profile: AnalyticsProfile = {};

/** The user's id. For a guest, the id of the device. */
export function setAnalyticsUserId(userId: string): void {
  setAnalyticsUser(userId);
  setAttributionUser(userId);
}

function describeUser({ ext }: TokenClaims): AnalyticsProfile {
  // `ls` holds a second token, which is decoded separately to get the brand.
  const brand = ext?.ls ? getTokenClaims<DealerSystemClaims>(ext.ls)?.CarTypeId : undefined;
  // Missing values are left out instead of being sent as undefined. The brand is compared with
  // null, so that 0 would still be sent.
  return {
    ...(ext?.username && { userName: ext.username }),
    ...(ext?.phone && { customUnlessSet: { phone: ext.phone } }),
    custom: {
      hasLsLinkage: Boolean(ext?.ls),
      ...(brand != null && { lsTokenBrand: String(brand) }),
    },
  };
}

export function setAnalyticsUserProfile(claims?: TokenClaims): void {
  // Without claims the current profile stays, and only the stored permission is added. If none is
  // stored, the field is not touched.
  if (claims) profile = describeUser(claims);
  const isPermitted = storage.general.getBoolean(GeneralStorageKeysEnum.HAS_NOTIFICATION_PERMISSION);
  if (isPermitted !== undefined) profile = { ...profile, areNotificationsEnabled: isPermitted };
  reportAnalyticsProfile(profile);
}

export function resetAnalyticsUserProfile(): void {
  // Emptied first, because the call without claims would otherwise report the previous user again.
  // A stored notification permission is still sent.
  profile = {};
  setAnalyticsUserProfile();
}

export function setAnalyticsUserProfilePushState(areNotificationsEnabled: boolean): void {
  profile = { ...profile, areNotificationsEnabled };
  reportAnalyticsProfile(profile);
}
