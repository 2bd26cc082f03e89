import { useZeltoTelematicsInfo } from '@/features/zelto/connection/useZeltoTelematicsInfo';
import { useTelematicsStateQuery } from '@/features/zelto/vehicleState/useTelematicsStateQuery';
import { useLocale } from '@/services/locale/useLocale';
import { useNetworkState } from '@/services/utils/useNetworkState';
import { Tag, type TagProps } from '@/ui/kit/cards/Tag';

/** Only the status of the active car is updated. With `isEnabled={false}`, shows `text` instead. */
export function TelematicsOnlineStatusTag({
  vin,
  text,
  isEnabled = true,
  ...tagProps
}: TagProps & { vin: string }) {
  const { myGarage } = useLocale().translations;
  const { activeVIN } = useZeltoTelematicsInfo();
  const state = useTelematicsStateQuery(vin, { enabled: vin === activeVIN }).data;
  // If the phone is offline, the cached status may be wrong.
  const isOnline = useNetworkState().isConnected !== false && !!state?.isOnline;
  const status = isOnline ? myGarage.online : myGarage.offline;

  return (
    <Tag
      {...tagProps}
      text={isEnabled || !text ? status : text}
      isEnabled={isEnabled}
      dotBackgroundVariant={isOnline ? 'green200BG' : 'secondary500BG'}
    />
  );
}
