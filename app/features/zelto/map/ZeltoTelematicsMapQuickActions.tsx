/*
 * Offers a route to the car and a horn command below the search field, with the time of the last
 * sighting if the position is old. Both the route button and that time depend on `useCarPosition`,
 * while the horn works without a position.
 */
import { format } from 'date-fns/format';
import { View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { openLocationInMaps } from '@/ui/map/openLocationInMaps';
import { IconEnum } from '@/ui/theme/icons';

import { useCarPosition } from './useCarPosition';
import { hornCommand } from '../buttons/carCommands';
import { CommandCard } from '../buttons/CommandCard';
import { SiblingsCountEnum, TelematicsModalButton } from '../buttons/TelematicsModalButton';
import { ZeltoCommandCodeEnum } from '../reporting/ZeltoCommandCodeEnum';

/**
 * A copy of the shared command with its own event, so that use from the map is reported separately
 * and `hornCommand` stays unchanged.
 */
const hornFromMap = { ...hornCommand, event: ZeltoCommandCodeEnum.HornAndBlinkFromMap };

interface ZeltoTelematicsMapQuickActionsProps {
  isHidden: boolean;
  /**
   * Controls polling, not visibility: if it is false or undefined, a remembered position still
   * brings up the route button.
   */
  isCarLocationAvailable: boolean | undefined;
}

/** Buttons to find the car. They stay mounted while hidden, to keep the progress of a running command. */
export function ZeltoTelematicsMapQuickActions({
  isHidden,
  isCarLocationAvailable,
}: ZeltoTelematicsMapQuickActionsProps) {
  const { translations, dateLocale } = useLocale();
  const { commands, location, remoteControl } = translations.telematics;
  const position = useCarPosition(isCarLocationAvailable);
  // A failure to open the maps app is deliberately ignored here, so the button just stops loading.
  // `openLocationInMaps` expects `latitude` and `longitude`, which is why the point's fields are
  // renamed in the call.
  const { send: showWay, isSending: isOpening } = useSend(openLocationInMaps, { onFailure: () => undefined });

  return (
    <View
      style={[sharedLayoutStyles.gap8, sharedLayoutStyles.paddingHorizontal, isHidden && { display: 'none' }]}
    >
      {position?.isOld && (
        <Typography size={14} textAlign="center" colorVariant="SecondaryText">
          {`${location.lastUpdated}: ${format(position.seenAt, 'PPp', { locale: dateLocale })}`}
        </Typography>
      )}
      <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap8]}>
        {position && (
          <TelematicsModalButton
            siblingButtonsCount={SiblingsCountEnum.Flex}
            icon={IconEnum.PathNew}
            isLoading={isOpening}
            text={remoteControl.findCar.makeRoute}
            onPress={() => void showWay({ latitude: position.point.lat, longitude: position.point.lon })}
          />
        )}
        <CommandCard
          siblingButtonsCount={SiblingsCountEnum.Flex}
          icon={IconEnum.CarSignal}
          command={hornFromMap}
          texts={commands.hornAndBlink}
        />
      </View>
    </View>
  );
}
