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
  /** In the form of the phone mask. */
  phone: string;
  startDate: Date;
  endDate: Date;
  user: IdentityUser | null;
  /** By the id of a remote function. */
  features: Record<number, boolean>;
}

/** The filled form on its way to the access code. Route parameters are saved as text, so dates are milliseconds. */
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
    // To the millisecond: whoever changes only the functions must not take the last day away.
    endDate: access?.endTime ? new Date(access.endTime) : addMonths(endOfDay(now), 1),
    user: user ?? null,
    features: Object.fromEntries(features.map((feature) => [feature.id, isOn(feature)])),
  };
}

/** Every function goes along, also one that is switched off. */
export const getSharedPermissionsFromForm = (
  features: ShareAccessForm['features'],
): ZeltoSharedPermission[] =>
  Object.entries(features)
    .map(([id, isOn]) => ({ id: Number(id), state: isOn ? On : Off }))
    .sort((a, b) => a.id - b.id);
