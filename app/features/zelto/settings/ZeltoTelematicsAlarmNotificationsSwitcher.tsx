import { ZAVTelematics } from '@/platform/telematicsSdk';
import { useLocale } from '@/services/locale/useLocale';
import { SwitcherWithIcon } from '@/ui/kit/choices/SwitcherWithIcon';
import { useSend } from '@/ui/kit/requests/useSend';
import { IconEnum } from '@/ui/theme/icons';

import { getAntiTheftQueryKey, useAntiTheftQuery } from './queries';
import { useCarCommand } from '../connection/useCarCommand';
import { isGranted } from '../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from '../permissions/ZeltoPermissionsEnum';
import { logZAVEventToTSP } from '../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '../reporting/ZeltoCommandCodeEnum';
import { useActiveCar } from '../vehicleState/useActiveCar';

const { TheftAlarmOn, TheftAlarmOff } = ZeltoCommandCodeEnum;

/** Switches the anti-theft mode. Always shows the state that the car reports. */
export function ZeltoTelematicsAlarmNotificationsSwitcher() {
  const { settings } = useLocale().translations.telematics;
  const { vin, permissions } = useActiveCar();
  const { data: isOn = false, isLoading } = useAntiTheftQuery(vin);
  const sendCommand = useCarCommand();

  const { send: change, isSending } = useSend(
    (turnsOn: boolean) =>
      sendCommand(() => {
        void logZAVEventToTSP(vin, turnsOn ? TheftAlarmOn : TheftAlarmOff);
        return turnsOn ? ZAVTelematics.enableAntiTheftMode() : ZAVTelematics.disableAntiTheftMode();
      }),
    { refreshes: [getAntiTheftQueryKey(vin)] },
  );

  return (
    <SwitcherWithIcon
      icon={IconEnum.Alarm}
      text={settings.burglaryNotifications}
      value={isOn}
      isLoading={isLoading || isSending}
      disabled={isSending || !isGranted(ZeltoPermissionsEnum.AntiTheftSetting, permissions)}
      onValueChange={(turnsOn) => void change(turnsOn)}
    />
  );
}
