import { useLocale } from '@/services/locale/useLocale';
import { IconEnum } from '@/ui/theme/icons';

import { engineCommands } from './carCommands';
import { TelematicsButtonOrCard, type TelematicsModalButtonProps } from './TelematicsModalButton';
import { DEFAULT_ENGINE_MINUTES } from '../config/telematicsConfig';
import { isGranted } from '../permissions/getIsZAVCommandPermitted';
import type { ZeltoPermissions } from '../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from '../permissions/ZeltoPermissionsEnum';
import { useActiveCar } from '../vehicleState/useActiveCar';

export function ZeltoTelematicsEngineButton(props: TelematicsModalButtonProps) {
  const { commands } = useLocale().translations.telematics;
  const { config, vehicle } = useActiveCar();

  const chooseCommand = (isRunning: unknown, permissions: ZeltoPermissions) => {
    if (isRunning) return engineCommands.stop;
    const preferredMinutes = Math.min(
      config?.autorunDuration || DEFAULT_ENGINE_MINUTES,
      vehicle?.maxEngineDuration || Infinity,
    );
    const mayChooseMinutes = isGranted(ZeltoPermissionsEnum.EngineStart, permissions);
    return engineCommands.start(mayChooseMinutes ? preferredMinutes : DEFAULT_ENGINE_MINUTES);
  };

  return (
    <TelematicsButtonOrCard
      getCommand={chooseCommand}
      testID="ZELTO_ENGINE_BUTTON"
      activeKey="engineState"
      icon={IconEnum.TurnOn}
      activeIcon={IconEnum.TurnOff}
      defaultTranslations={commands.startEngine}
      activeTranslation={commands.stopEngine}
      {...props}
    />
  );
}
