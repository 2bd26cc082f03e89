import { useLocale } from '@/services/locale/useLocale';
import { IconEnum } from '@/ui/theme/icons';

import { lockCommands } from './carCommands';
import { TelematicsButtonOrCard, type TelematicsModalButtonProps } from './TelematicsModalButton';

export function ZeltoTelematicsLockButton(props: TelematicsModalButtonProps) {
  const { commands } = useLocale().translations.telematics;
  return (
    <TelematicsButtonOrCard
      getCommand={(isUnlocked) => (isUnlocked ? lockCommands.lock : lockCommands.unlock)}
      testID="ZELTO_LOCK_BUTTON"
      activeKey="doorsUnlocked"
      icon={IconEnum.Lock2}
      activeIcon={IconEnum.OpenLock}
      defaultTranslations={commands.LOCK_OFF}
      activeTranslation={commands.LOCK_ON}
      {...props}
    />
  );
}
