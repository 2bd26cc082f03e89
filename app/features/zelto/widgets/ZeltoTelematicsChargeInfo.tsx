import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { useLocale } from '@/services/locale/useLocale';
import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { textColorSharedStyles } from '@/ui/theme/sharedStyles';

export interface ZeltoTelematicsChargeInfoProps extends Pick<ZAVVehicleState, 'chargeGun' | 'chargeState'> {
  fontSize?: TextSize;
}

export function ZeltoTelematicsChargeInfo({
  chargeGun,
  chargeState,
  fontSize = 14,
}: ZeltoTelematicsChargeInfoProps) {
  const { charge } = useLocale().translations.telematics.remoteControl;
  const progress = chargeState ? charge[chargeState] : undefined;
  if (!progress && !chargeGun) return null;
  return (
    <Typography
      size={fontSize}
      style={progress ? textColorSharedStyles.green200 : textColorSharedStyles.primary400}
    >
      {progress || charge.pluggedId}
    </Typography>
  );
}
