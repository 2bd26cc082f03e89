import { PowerTrunkDoorStateEnum } from '@/platform/telematicsSdk/enums';
import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { useLocale } from '@/services/locale/useLocale';
import { IconEnum } from '@/ui/theme/icons';

import { trunkCommands } from './carCommands';
import { TelematicsButton } from './TelematicsButton';
import type { TelematicsButtonProps } from './telematicsButtonTypes';
import { isGranted } from '../permissions/getIsZAVCommandPermitted';
import type { ZeltoPermissions } from '../permissions/getIsZAVCommandPermitted';
import { getIsTrunkOpen } from '../vehicleState/vehicleAbilities';

const { Closed, Open } = PowerTrunkDoorStateEnum;

const getPosition = (state: ZAVVehicleState) => (getIsTrunkOpen(state) ? Open : Closed);

/** Without a powered tailgate, the trunk can only be unlocked. */
function chooseCommand(isOpen: unknown, permissions: ZeltoPermissions) {
  if (isOpen) return trunkCommands.close;
  return isGranted(trunkCommands.open.needs, permissions) ? trunkCommands.open : trunkCommands.unlock;
}

export function ZeltoTelematicsTrunkButton(props: TelematicsButtonProps) {
  const { commands } = useLocale().translations.telematics;
  return (
    <TelematicsButton
      getCommand={chooseCommand}
      testID="ZELTO_TRUNK_BUTTON"
      icon={IconEnum.Trunk}
      defaultTranslations={commands.openTrunkDoor}
      activeTranslation={commands.closeTrunkDoor}
      getValueFromState={getPosition}
      getIsDisabledFromState={({ trunkDoor }, permissions) =>
        !isGranted(chooseCommand(trunkDoor, permissions).needs, permissions)
      }
      {...props}
    />
  );
}
