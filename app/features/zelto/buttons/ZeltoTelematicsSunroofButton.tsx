import { VehicleBodySkylightTypeEnum } from '@/api/telematics/enumerations';
import { SunroofStateEnum, SunroofTypeEnum } from '@/platform/telematicsSdk/enums';
import { useLocale } from '@/services/locale/useLocale';
import { IconEnum } from '@/ui/theme/icons';

import { getSunroofCommands } from './carCommands';
import { CommandCard } from './CommandCard';
import { TelematicsButton } from './TelematicsButton';
import type { TelematicsButtonProps } from './telematicsButtonTypes';
import { useOptionsModal } from './useOptionsModal';
import { isGranted } from '../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from '../permissions/ZeltoPermissionsEnum';
import { useActiveCar } from '../vehicleState/useActiveCar';

const { Closed, Open, Tilted, Ventilation } = SunroofStateEnum;

const icons = {
  [Closed]: IconEnum.SunroofClosed,
  [Ventilation]: IconEnum.SunroofVentilate,
  [Tilted]: IconEnum.SunroofTilted,
  [Open]: IconEnum.SunroofOpen,
};

const positions = [
  { position: Closed, move: 'close', texts: 'sunroofClose' },
  { position: Tilted, move: 'tilt', texts: 'sunroofTilt' },
  { position: Open, move: 'open', texts: 'sunroofOpen' },
] as const;

/** A hold closes or tilts the sunroof. A tap opens a dialog with all positions. */
export function ZeltoTelematicsSunroofButton(props: TelematicsButtonProps) {
  const { commands, mainControl } = useLocale().translations.telematics;
  const { vehicle } = useActiveCar();
  const showOptions = useOptionsModal();
  const isPanoramic = vehicle?.skylightType === VehicleBodySkylightTypeEnum.PanoramicSkylight;
  const moves = getSunroofCommands(isPanoramic ? SunroofTypeEnum.Panoramic : SunroofTypeEnum.Electric);
  if (!vehicle) return null;

  const showPositions = () =>
    showOptions(mainControl.sunroof, (close) =>
      positions.map(({ position, move, texts }) => (
        <CommandCard
          key={position}
          part="sunroof"
          icon={icons[position]}
          command={moves[move]}
          texts={commands[texts]}
          isCurrent={({ sunroofState }) => sunroofState === position}
          close={close}
        />
      )),
    );

  return (
    <TelematicsButton
      getCommand={(isOpen) => (isOpen ? moves.close : moves.tilt)}
      testID="ZELTO_SUNROOF_BUTTON"
      part="sunroof"
      activeKey="sunroofState"
      icon={IconEnum.SunroofClosed}
      text={mainControl.sunroof}
      getIconFromState={({ sunroofState }) => icons[sunroofState ?? Closed]}
      getIsDisabledFromState={(_, permissions) =>
        !isGranted(ZeltoPermissionsEnum.SunroofControl, permissions)
      }
      onPress={showPositions}
      {...props}
    />
  );
}
