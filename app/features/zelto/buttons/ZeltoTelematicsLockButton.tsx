import { useLocale } from '@/services/locale/useLocale';
import { IconEnum } from '@/ui/theme/icons';

import { lockCommands } from './carCommands';
import { TelematicsButtonOrCard, type TelematicsModalButtonProps } from './TelematicsModalButton';
import { useHoldCommand } from './useHoldCommand';
import { isGranted } from '../permissions/getIsZAVCommandPermitted';

const choose = (isUnlocked: unknown) => (isUnlocked ? lockCommands.lock : lockCommands.unlock);

export function ZeltoTelematicsLockButton(props: TelematicsModalButtonProps) {
  const { commands } = useLocale().translations.telematics;
  return (
    <TelematicsButtonOrCard
      {...useHoldCommand(choose)}
      testID="ZELTO_LOCK_BUTTON"
      activeKey="doorsUnlocked"
      icon={IconEnum.Lock2}
      activeIcon={IconEnum.OpenLock}
      defaultTranslations={commands.LOCK_OFF}
      activeTranslation={commands.LOCK_ON}
      getIsDisabledFromState={({ doorsUnlocked }, permissions) =>
        !isGranted(choose(doorsUnlocked).needs, permissions)
      }
      {...props}
    />
  );
}
