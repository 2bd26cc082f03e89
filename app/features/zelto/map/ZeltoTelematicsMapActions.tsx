/*
 * Lays the floating buttons over the map: search in the visible area, center on the device and
 * center on the car. Finding the car runs `locateCar` through `useSend`; its outcome moves the map
 * and tells the parent whether the car's location is available. The buttons are positioned
 * absolutely, so the parent has to supply the area they are placed in.
 */
import { useQueryClient } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';

import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { Button } from '@/ui/kit/buttons/Button';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import { IconButton } from '@/ui/kit/buttons/IconButton';
import { useSend } from '@/ui/kit/requests/useSend';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { type CenterMap, centerOnDevice } from './useMapCamera';
import { useZeltoTelematicsErrorCodeHandler } from '../connection/useZeltoTelematicsErrorCodeHandler';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { locateCar } from '../location/locateCar';

/**
 * Also enters `MAP_ACTIONS_HEIGHT`, from which the car button's position is derived, so a change
 * here moves that button too.
 */
export const MAP_BUTTON_SIZE = 44;
/** The distance from the top of the map to the bottom of the last button. */
export const MAP_ACTIONS_HEIGHT = 2 * (layoutPadding + MAP_BUTTON_SIZE);

const { WhiteBlack } = ButtonStyleVariantEnum;

interface ZeltoTelematicsMapActionsProps {
  centerMap: CenterMap;
  isUpdateRegionShown?: boolean;
  /**
   * Pass it together with `isUpdateRegionShown`; without it the button appears but a press does
   * nothing.
   */
  updateVisibleRegion?: () => void;
  /**
   * Not called until a search for the car has ended, so the parent's value stays as it was before
   * the first press.
   */
  setIsCarLocationAvailable?: (isAvailable: boolean) => void;
}

export function ZeltoTelematicsMapActions({
  centerMap,
  isUpdateRegionShown = false,
  updateVisibleRegion,
  setIsCarLocationAvailable,
}: ZeltoTelematicsMapActionsProps) {
  const { common, telematics } = useLocale().translations;
  const { shadow } = useThemedStyles();
  const client = useQueryClient();
  const info = useZeltoTelematicsInfo();
  const showFailure = useZeltoTelematicsErrorCodeHandler();
  const { send: findCar, isSending: isFinding } = useSend(() => locateCar(client, info), {
    // A remembered position counts as success too, because `locateCar` returns it without its
    // `isOld` mark.
    onSuccess: (point) => {
      setIsCarLocationAvailable?.(true);
      centerMap(point);
    },
    // Any failure ends the availability, a declined access code as well as an unknown position.
    // The VIN tells the handler which car the failure belongs to.
    onFailure: (failure) => {
      setIsCarLocationAvailable?.(false);
      showFailure(failure, undefined, info.activeVIN);
    },
  });
  const appearance = { sizeVariant: ButtonIconSizeEnum.Medium, styleVariant: WhiteBlack };

  return (
    <>
      {isUpdateRegionShown && (
        <Button styleVariant={WhiteBlack} style={[shadow, styles.area]} onPress={updateVisibleRegion}>
          <ButtonText doNotFlex styleVariant={WhiteBlack} size={14} fontWeight={600}>
            {telematics.location.searchThisArea}
          </ButtonText>
        </Button>
      )}
      <IconButton
        {...appearance}
        accessibilityLabel={common.myLocation}
        icon={IconEnum.SmallLocation}
        iconSize={16}
        style={[shadow, styles.device]}
        onPress={() => void centerOnDevice(centerMap)}
      />
      <IconButton
        {...appearance}
        accessibilityLabel={telematics.remoteControl.findCar.onMap}
        disabled={isFinding}
        icon={IconEnum.CarLocation}
        isLoading={isFinding}
        style={[shadow, styles.car]}
        onPress={() => void findCar()}
      />
    </>
  );
}

/**
 * The car button's `top` equals two paddings plus one button. With a padding of 16 the device
 * button spans 16 to 60, `MAP_ACTIONS_HEIGHT` is 120, and the car button starts at 76, one padding
 * below.
 */
const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: layoutPadding,
    alignSelf: 'center',
    minHeight: MAP_BUTTON_SIZE,
    padding: 10,
    borderRadius: 16,
  },
  device: { position: 'absolute', top: layoutPadding, right: layoutPadding },
  car: { position: 'absolute', top: MAP_ACTIONS_HEIGHT - MAP_BUTTON_SIZE, right: layoutPadding },
});
