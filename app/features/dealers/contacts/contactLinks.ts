import type { LSDealerContact } from '@/api/garage/dealerRecords';
import { toPhoneLink, tryToOpenLink } from '@/navigation/openLink';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { prettifyPhone } from '@/services/utils/phones';

export type DealerContactType = 'phone' | 'email' | 'website';

export enum ContactGroup {
  /** Shown as a phone number, but not a link. */
  OtherPhone = 1,
  Phone = 2,
  Email = 3,
  Website = 4,
}

const typesByGroup: Partial<Record<number, DealerContactType>> = {
  [ContactGroup.Phone]: 'phone',
  [ContactGroup.Email]: 'email',
  [ContactGroup.Website]: 'website',
};

const linkBuilders: Record<DealerContactType, (contact: string) => string> = {
  phone: (phone) => toPhoneLink(prettifyPhone(phone)),
  email: (address) => `mailto:${address}`,
  website: (address) => address,
};

export function handleDealerContactPress(contact: string, type: DealerContactType | undefined): void {
  void trackAnalyticsEvent('press_DealerDetailsContact');
  if (type) void tryToOpenLink(linkBuilders[type](contact));
}

export function handleDealerContactPressLegacy({ GroupId, Info }: LSDealerContact): void {
  if (Info) handleDealerContactPress(Info, typesByGroup[GroupId]);
}
