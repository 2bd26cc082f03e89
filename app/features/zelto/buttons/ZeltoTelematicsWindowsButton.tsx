import { WindowStateEnum } from '@/platform/telematicsSdk/enums';
import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { useLocale } from '@/services/locale/useLocale';
import { IconEnum } from '@/ui/theme/icons';

import { windowCommands } from './carCommands';
import { CommandCard } from './CommandCard';
import { TelematicsButtonOrCard, type TelematicsModalButtonProps } from './TelematicsModalButton';
import { useOptionsModal } from './useOptionsModal';
import { isGranted } from '../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from '../permissions/ZeltoPermissionsEnum';

const { Closed, Open, Ventilation } = WindowStateEnum;

const listWindows = (state: ZAVVehicleState) =>
  [state.driverWindowState, state.passengerWindowState, state.leftWindowState, state.rightWindowState].map(
    (position) => position ?? Closed,
  );

/** The position of the window that is open the widest. */
const getPosition = (state: ZAVVehicleState) =>
  [Open, Ventilation].find((position) => listWindows(state).includes(position)) ?? Closed;

const icons = {
  [Closed]: IconEnum.WindowClosed,
  [Ventilation]: IconEnum.WindowVentilate,
  [Open]: IconEnum.WindowOpen,
};

const positions = [
  { position: Closed, command: windowCommands.close, texts: 'windowClose' },
  { position: Ventilation, command: windowCommands.ventilate, texts: 'windowVentilate' },
  { position: Open, command: windowCommands.open, texts: 'windowOpen' },
] as const;

/** A hold closes the windows or opens them slightly. A tap opens a dialog with all positions. */
export function ZeltoTelematicsWindowsButton(props: TelematicsModalButtonProps) {
  const { commands, mainControl } = useLocale().translations.telematics;
  const showOptions = useOptionsModal();

  const showPositions = () =>
    showOptions(mainControl.windows, (close) =>
      positions.map(({ position, command, texts }) => (
        <CommandCard
          key={position}
          part="windows"
          icon={icons[position]}
          command={command}
          texts={commands[texts]}
          isCurrent={(state) => getPosition(state) === position}
          close={close}
        />
      )),
    );

  return (
    <TelematicsButtonOrCard
      getCommand={(isOpen) => (isOpen ? windowCommands.close : windowCommands.ventilate)}
      testID="ZELTO_WINDOWS_BUTTON"
      part="windows"
      accessibilityLabel={mainControl.windows}
      icon={IconEnum.WindowClosed}
      getValueFromState={(state) => listWindows(state).reduce((sum, position) => sum + position, 0)}
      getIconFromState={(state) => icons[getPosition(state)]}
      getIsDisabledFromState={(_, permissions) => !isGranted(ZeltoPermissionsEnum.WindowControl, permissions)}
      onPress={showPositions}
      {...props}
    />
  );
}
