import { addMonths } from 'date-fns/addMonths';
import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';

import { AuthorityListDtoStateEnum, ListRemoteItemsBodyChooseTypeEnum } from '@/api/telematics/enumerations';
import type {
  AuthorityListDto,
  ZeltoShareableFeature,
  ZeltoSharedAccess,
} from '@/api/telematics/zeltoSharingRecords';
import type { IdentityUser } from '@/services/auth/identity/identityTypes';
import { prettifyPhone, toDigits } from '@/services/utils/phones';

const { On, Off } = AuthorityListDtoStateEnum;

export type ZeltoSharedPermission = AuthorityListDto;

export interface ShareAccessForm {
  /** Formatted with the phone mask. */
  phone: string;
  startDate: Date;
  endDate: Date;
  user: IdentityUser | null;
  /** By feature id. */
  features: Record<number, boolean>;
}

/** Form values as route params. These must be serializable, so dates are timestamps in milliseconds. */
export interface ShareAccessGrant extends Pick<ShareAccessForm, 'phone' | 'features'> {
  user: IdentityUser;
  startDate: number;
  endDate: number;
}

export function getShareAccessDefaultValues(
  features: readonly ZeltoShareableFeature[],
  access?: ZeltoSharedAccess,
  user?: IdentityUser,
  now = new Date(),
): ShareAccessForm {
  const isOn = ({ id, chooseType }: ZeltoShareableFeature) =>
    chooseType === ListRemoteItemsBodyChooseTypeEnum.On ||
    !!access?.authorityList?.some((entry) => entry.id === id && entry.state === On);
  return {
    phone: prettifyPhone(toDigits(access?.phone || user?.phone || '')),
    startDate: startOfDay(access?.startTime || now),
    // Keep the exact end time: rounding it would shorten the access when only the features are changed.
    endDate: access?.endTime ? new Date(access.endTime) : addMonths(endOfDay(now), 1),
    user: user ?? null,
    features: Object.fromEntries(features.map((feature) => [feature.id, isOn(feature)])),
  };
}

/** Contains all features, including disabled ones. */
export const getSharedPermissionsFromForm = (
  features: ShareAccessForm['features'],
): ZeltoSharedPermission[] =>
  Object.entries(features)
    .map(([id, isOn]) => ({ id: Number(id), state: isOn ? On : Off }))
    .sort((a, b) => a.id - b.id);
