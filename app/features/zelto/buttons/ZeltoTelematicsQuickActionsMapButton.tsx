import { useQueryClient } from '@tanstack/react-query';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { useSend } from '@/ui/kit/requests/useSend';
import { IconEnum } from '@/ui/theme/icons';

import { hornCommand } from './carCommands';
import { CommandCard } from './CommandCard';
import { TelematicsButton } from './TelematicsButton';
import { SiblingsCountEnum, TelematicsModalButton } from './TelematicsModalButton';
import { useOptionsModal } from './useOptionsModal';
import { useZeltoTelematicsErrorCodeHandler } from '../connection/useZeltoTelematicsErrorCodeHandler';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { locateCar } from '../location/locateCar';

/** A hold sounds the horn and flashes the lights. A tap opens a dialog that can also show the car on the map. */
export function ZeltoTelematicsQuickActionsMapButton({ isDisabled = false }: { isDisabled?: boolean }) {
  const { commands, remoteControl } = useLocale().translations.telematics;
  const navigation = useAppNavigation();
  const client = useQueryClient();
  const info = useZeltoTelematicsInfo();
  const showFailure = useZeltoTelematicsErrorCodeHandler();
  const showOptions = useOptionsModal();

  const { send: showOnMap, isSending: isLocating } = useSend(() => locateCar(client, info), {
    onSuccess: () => navigation.isFocused() && navigation.navigate('ZeltoTelematicsMap', { pointOn: 'car' }),
    onFailure: (failure) => showFailure(failure, undefined, info.activeVIN),
  });

  const showFindOptions = () =>
    showOptions(remoteControl.findCar.title, (close) => (
      <>
        <TelematicsModalButton
          siblingButtonsCount={SiblingsCountEnum.Flex}
          icon={IconEnum.CarLocation}
          text={remoteControl.findCar.onMap}
          onPress={() => {
            // Close first: the dialog would cover the access code screen.
            close();
            void showOnMap();
          }}
        />
        <CommandCard
          siblingButtonsCount={SiblingsCountEnum.Flex}
          icon={IconEnum.CarSignal}
          command={hornCommand}
          texts={commands.hornAndBlink}
          close={close}
        />
      </>
    ));

  return (
    <TelematicsButton
      getCommand={() => hornCommand}
      testID="ZELTO_FIND_CAR_BUTTON"
      accessibilityLabel={remoteControl.findCar.title}
      icon={IconEnum.CarSignal}
      styleVariant={ButtonStyleVariantEnum.WhiteBlack}
      enabled={!isDisabled}
      isLoading={isLocating || undefined}
      onPress={showFindOptions}
    />
  );
}
