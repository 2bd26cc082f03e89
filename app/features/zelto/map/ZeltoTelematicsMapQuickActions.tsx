import { View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { openLocationInMaps } from '@/ui/map/openLocationInMaps';
import { IconEnum } from '@/ui/theme/icons';

import { useCarPoint } from './useCarPoint';
import { hornCommand } from '../buttons/carCommands';
import { CommandCard } from '../buttons/CommandCard';
import { SiblingsCountEnum, TelematicsModalButton } from '../buttons/TelematicsModalButton';
import { ZeltoCommandCodeEnum } from '../reporting/ZeltoCommandCodeEnum';

const hornFromMap = { ...hornCommand, event: ZeltoCommandCodeEnum.HornAndBlinkFromMap };

interface ZeltoTelematicsMapQuickActionsProps {
  isHidden: boolean;
  isCarLocationAvailable: boolean | undefined;
}

/** Two ways to find the car. Hidden, it stays mounted: a command on its way keeps its button busy. */
export function ZeltoTelematicsMapQuickActions({
  isHidden,
  isCarLocationAvailable,
}: ZeltoTelematicsMapQuickActionsProps) {
  const { commands, remoteControl } = useLocale().translations.telematics;
  const car = useCarPoint(isCarLocationAvailable);
  const { send: showWay, isSending: isOpening } = useSend(openLocationInMaps, { onFailure: () => undefined });

  return (
    <View
      style={[
        sharedLayoutStyles.row,
        sharedLayoutStyles.gap8,
        sharedLayoutStyles.paddingHorizontal,
        isHidden && { display: 'none' },
      ]}
    >
      {car && (
        <TelematicsModalButton
          siblingButtonsCount={SiblingsCountEnum.Flex}
          icon={IconEnum.PathNew}
          isLoading={isOpening}
          text={remoteControl.findCar.makeRoute}
          onPress={() => void showWay({ latitude: car.lat, longitude: car.lon })}
        />
      )}
      <CommandCard
        siblingButtonsCount={SiblingsCountEnum.Flex}
        icon={IconEnum.CarSignal}
        command={hornFromMap}
        texts={commands.hornAndBlink}
      />
    </View>
  );
}
