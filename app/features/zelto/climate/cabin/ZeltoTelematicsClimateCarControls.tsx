/*
 * Places the climate buttons on a picture of the cabin and translates each tap into form changes
 * and a command mode. `describe` collects the props that the buttons have in common; the button
 * itself checks the permission and writes its field. Its `onChange` here then adjusts dependent
 * fields and finally calls `applyChanges` with the mode, so the form is complete by then. Without
 * `applyChanges` a tap changes only the form.
 */
import type { PropsWithChildren } from 'react';
import { useFormContext } from 'react-hook-form';
import { View } from 'react-native';

import { ClimateLevelEnum } from '@/platform/telematicsSdk/enums';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { carClimateControlStyles as styles } from './carClimateControlStyles';
import { ClimateCarControlButton } from './ClimateCarControlButton';
import type { ClimateButtonName } from './useClimateField';
import { ZeltoTelematicsClimateLevelButton } from './ZeltoTelematicsClimateLevelButton';
import { CabinPicture } from '../../carPictures/CabinPicture';
import {
  isGranted,
  type PermissionKey,
  type ZeltoPermissions,
} from '../../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum as Permission } from '../../permissions/ZeltoPermissionsEnum';
import {
  type ClimateControlProps,
  type ClimateForm,
  ZeltoTelematicsApplyClimateMode as Mode,
} from '../form/ClimateForm';
import { type SeatFunction, seatHeatings, seatVentilations } from '../form/seats';

/**
 * `seat` is the index into both `seatHeatings` and `seatVentilations`. Even numbers are on the
 * left and odd ones on the right; 0 and 1 are the front row.
 */
const seatPlaces = [
  { seat: 0, style: [styles.leftButton, styles.midTop] },
  { seat: 2, style: [styles.leftButton, styles.midBottom] },
  { seat: 1, style: [styles.rightButton, styles.midTop] },
  { seat: 3, style: [styles.rightButton, styles.midBottom] },
] as const;

/** Switching on and switching off have separate permissions. */
const lacksPermissionTo =
  (enable: PermissionKey, disable: PermissionKey) =>
  (isOn: boolean, isOnInCar?: boolean, permissions?: ZeltoPermissions) =>
    !isGranted(isOn && isOnInCar ? disable : enable, permissions);

/**
 * True disables the button. The permission to disable counts only if the heating is on in both the
 * form and the car. If it is on in the form but the car reports it as off, the permission to
 * enable is checked instead.
 */
const isSteeringWheelForbidden = lacksPermissionTo(
  Permission.SteeringWheelEnable,
  Permission.SteeringWheelDisable,
);
/**
 * The climate permission is in both lists, so switching on and switching off differ only in the
 * first key.
 */
const isWindshieldForbidden = lacksPermissionTo(
  [Permission.WindshieldHeatingEnable, Permission.WindshieldHeatingClimate],
  [Permission.WindshieldHeatingDisable, Permission.WindshieldHeatingClimate],
);

interface CarControlsProps extends PropsWithChildren<ClimateControlProps> {
  /** Overrides the permissions of single buttons. */
  permissions?: Partial<Record<ClimateButtonName, Permission>>;
  /** For plans: the buttons show only the form, not the state of the car. */
  ignoreVehicleState?: boolean;
}

/** The cabin with a button on each part that heats or cools. `children` are placed on it too. */
export function ZeltoTelematicsClimateCarControls({
  applyChanges,
  isApplying,
  permissions,
  ignoreVehicleState,
  children,
}: CarControlsProps) {
  const { shadow } = useThemedStyles();
  // Needs a form provider above it, with the fields of `ClimateForm`.
  const { setValue } = useFormContext<ClimateForm>();

  // An entry in `permissions` replaces the button's own key completely; the two are not combined.
  // While a command is being applied, all the buttons are disabled together.
  const describe = (name: ClimateButtonName, icon: IconGlyph, ownKey: PermissionKey) => ({
    name,
    icon,
    permissionKey: permissions?.[name] ?? ownKey,
    ignoreVehicleState,
    disabled: isApplying,
    style: [styles.baseButton, shadow],
  });

  // Marks the field as dirty, as a change by the user would.
  const switchClimateOn = () => setValue('isClimateControlEnabled', true, { shouldDirty: true });
  // Returns the handler for `onChange`. It ignores the new value, so the climate is switched on
  // and the mode applied after each tap on the button, whichever way it was switched.
  const defrost = (mode: Mode) => () => {
    switchClimateOn();
    applyChanges?.(mode);
  };

  // Both functions of a seat share this code. Two permissions can allow a change, and the one that
  // was granted decides which command is sent.
  const renderSeat = ({ field, opposite, plain, climate }: SeatFunction, icon: IconGlyph) => (
    <ZeltoTelematicsClimateLevelButton
      showValue
      {...describe(field, icon, [plain, climate])}
      onChange={(level, permittedKey) => {
        // `permittedKey` is the result of checking `[plain, climate]`. The plain key means that
        // the seat can be controlled without the climate.
        const isPlain = permittedKey === plain;
        // Heating and ventilation of one seat exclude each other: picking a level for one switches
        // the other off. Switching off leaves the other as it is.
        if (level) setValue(opposite, ClimateLevelEnum.Off, { shouldDirty: true });
        // Only the climate variant needs the climate to run, and only when a level is switched on.
        // With the plain key, or when switching off, the climate setting stays untouched.
        if (level && !isPlain) switchClimateOn();
        applyChanges?.(isPlain ? Mode.seatsControl : Mode.climateSeatsControl);
      }}
    />
  );

  // The picture comes first, then `children`, then the buttons, so the buttons lie on top. For the
  // windshield heating and the steering wheel, an entry in `permissions` also removes the separate
  // check for switching on and off, as that check knows only the default keys.
  return (
    <View style={styles.image}>
      <CabinPicture />
      {children}
      <View style={styles.topButton}>
        <ClimateCarControlButton
          {...describe('windshieldAirDefrost', IconEnum.WindowDefrosting24, Permission.WindshieldDefrosting)}
          onChange={defrost(Mode.windshieldDefrost)}
        />
        <ClimateCarControlButton
          {...describe('windshieldHeating', IconEnum.WindowHeating24, [
            Permission.WindshieldHeatingControl,
            Permission.WindshieldHeatingClimate,
          ])}
          getIsDisabled={permissions?.windshieldHeating ? undefined : isWindshieldForbidden}
          onChange={(_, key) =>
            applyChanges?.(
              key === Permission.WindshieldHeatingControl
                ? Mode.windshieldHeating
                : Mode.climateWindshieldHeating,
            )
          }
        />
      </View>
      <View style={[styles.leftButton, styles.steeringWheel]}>
        <ClimateCarControlButton
          {...describe(
            'steeringWheelHeating',
            IconEnum.SteeringWheelHeating24,
            Permission.SteeringWheelHeatingControl,
          )}
          getIsDisabled={permissions?.steeringWheelHeating ? undefined : isSteeringWheelForbidden}
          onChange={() => applyChanges?.(Mode.steeringWheelHeating)}
        />
      </View>
      {seatPlaces.map(({ seat, style }) => (
        <View key={seat} style={[...style]}>
          {renderSeat(seatHeatings[seat], IconEnum.SeatHeating24)}
          {renderSeat(seatVentilations[seat], IconEnum.Ventilation24)}
        </View>
      ))}
      <View style={styles.bottomButton}>
        <ClimateCarControlButton
          {...describe(
            'rearWindowAirDefrost',
            IconEnum.RearWindowDefrosting,
            Permission.RearWindowDefrosting,
          )}
          onChange={defrost(Mode.rearWindowDefrost)}
        />
      </View>
    </View>
  );
}
