import type { ZeltoPermission } from '@/api/telematics/zeltoVehicleRecords';

import type { ZeltoPermissionsEnum } from './ZeltoPermissionsEnum';

export type ZeltoPermissions = Partial<Record<ZeltoPermissionsEnum, ZeltoPermission>>;

/** One permission, or a list of which one is enough. */
export type PermissionKey = ZeltoPermissionsEnum | readonly ZeltoPermissionsEnum[];

/** `permittedKey` is the first granted permission. Without a `key`, no permission is needed. */
export function getIsZAVCommandPermitted(
  key: PermissionKey | null | undefined,
  permissions: ZeltoPermissions | null | undefined,
): { isPermitted: boolean; permittedKey?: ZeltoPermissionsEnum } {
  if (key == null) return { isPermitted: true };
  const permittedKey = [key].flat().find((id) => permissions?.[id]?.state);
  return { isPermitted: permittedKey !== undefined, permittedKey };
}

export const isGranted = (key: PermissionKey, permissions: ZeltoPermissions | null | undefined): boolean =>
  getIsZAVCommandPermitted(key, permissions).isPermitted;
