import { ZAVTelematics } from '@/platform/telematicsSdk';
import type { SunroofTypeEnum } from '@/platform/telematicsSdk/enums';
import type { ZAVCommandResult } from '@/platform/telematicsSdk/types';

import type { PermissionKey } from '../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum as Permission } from '../permissions/ZeltoPermissionsEnum';
import { ZeltoCommandCodeEnum as Code } from '../reporting/ZeltoCommandCodeEnum';

/** A command to the car, with the permission that it needs and its event code for analytics. */
export interface CarCommand {
  needs: PermissionKey;
  event: Code;
  send: () => Promise<ZAVCommandResult>;
}

const command = (needs: PermissionKey, event: Code, send: CarCommand['send']): CarCommand => ({
  needs,
  event,
  send,
});

export const engineCommands = {
  start: (minutes: number) =>
    command([Permission.EngineStart, Permission.EngineStartDefault], Code.EngineStart, () =>
      ZAVTelematics.startEngine(minutes),
    ),
  stop: command(Permission.EngineStop, Code.EngineStop, () => ZAVTelematics.stopEngine()),
};

export const lockCommands = {
  lock: command(Permission.LockDoors, Code.LockVehicle, () => ZAVTelematics.lockDoors()),
  unlock: command(Permission.UnlockDoors, Code.UnlockVehicle, () => ZAVTelematics.unlockDoors()),
};

export const hornCommand = command(Permission.HornAndBlinkFlashlights, Code.HornAndBlink, () =>
  ZAVTelematics.hornAndBlinkFlashlights(),
);

export const windowCommands = {
  close: command(Permission.WindowsClose, Code.WindowClose, () => ZAVTelematics.closeWindows()),
  ventilate: command(Permission.WindowsVentilate, Code.WindowVentilation, () =>
    ZAVTelematics.ventilateWindows(),
  ),
  open: command(Permission.WindowsOpen, Code.WindowOpen, () => ZAVTelematics.openWindows()),
};

export const trunkCommands = {
  close: command(Permission.PowerTrunkDoorClose, Code.PowerTailgateClose, () =>
    ZAVTelematics.closePowerTrunkDoor(),
  ),
  open: command(Permission.PowerTrunkDoorOpen, Code.PowerTailgateOpen, () =>
    ZAVTelematics.openPowerTrunkDoor(),
  ),
  unlock: command(Permission.UnlockTrunkDoor, Code.UnlockTrunkDoor, () => ZAVTelematics.unlockTrunkDoor()),
};

export const getSunroofCommands = (type: SunroofTypeEnum) => ({
  close: command(Permission.SunroofClose, Code.SunroofClose, () => ZAVTelematics.closeSunroof(type)),
  tilt: command(Permission.SunroofTilt, Code.SunroofTilt, () => ZAVTelematics.tiltSunroof(type)),
  open: command(Permission.SunroofOpen, Code.SunroofOpen, () => ZAVTelematics.openSunroof(type)),
});
