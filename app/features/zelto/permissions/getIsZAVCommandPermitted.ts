import type { ZeltoPermission } from '@/api/telematics/zeltoVehicleRecords';

import type { ZeltoPermissionsEnum } from './ZeltoPermissionsEnum';

export type ZeltoPermissions = Partial<Record<ZeltoPermissionsEnum, ZeltoPermission>>;

/** One permission, or several of which any will do. */
export type PermissionKey = ZeltoPermissionsEnum | readonly ZeltoPermissionsEnum[];

/** `permittedKey` is the first that is granted. What needs no permission is permitted. */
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
