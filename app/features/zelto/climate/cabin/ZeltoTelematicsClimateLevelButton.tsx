/*
 * Shows a seat function as one button whose levels open in the screen's shared popup. A tap hands
 * the button's view to the popup provider; when the provider reports this field's name, the three
 * options are rendered into the popup through a portal. Picking one writes the form, slides the
 * popup so that the level lies over the button, and closes it.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { ClimateLevelEnum } from '@/platform/telematicsSdk/enums';
import { useLocale } from '@/services/locale/useLocale';
import { Portal } from '@/ui/kit/portal/Portal';
import type { IconGlyph } from '@/ui/theme/icons';

import { ClimateCarButton } from './ClimateCarButton';
import { type ClimateFieldProps, useClimateField } from './useClimateField';
import {
  useZeltoTelematicsClimateButtonModal,
  ZAV_CLIMATE_PORTAL_HOST,
} from './ZeltoTelematicsButtonModalProvider';

const { Off, Low, Common, High } = ClimateLevelEnum;
/**
 * In the order of `levelIcons`, which is read by index, and of the popup's row from left to right.
 * `getShift` relies on the highest level being last.
 */
const levels = [Low, Common, High] as const;

interface LevelButtonProps extends ClimateFieldProps<ClimateLevelEnum> {
  levelIcons?: readonly [low: IconGlyph, common: IconGlyph, high: IconGlyph];
}

/** The heating or ventilation of a seat. A tap shows three levels; a tap on the selected one switches it off. */
export function ZeltoTelematicsClimateLevelButton({ levelIcons, ...fieldProps }: LevelButtonProps) {
  const { name, icon, ignoreVehicleState } = fieldProps;
  const levelNames = useLocale().translations.telematics.climate.levels;
  const modal = useZeltoTelematicsClimateButtonModal();
  const { isPermitted, value, carValue, buttonProps, change } = useClimateField(fieldProps);
  // The popup is placed by measuring this wrapper, not the button inside it.
  const anchor = useRef<View>(null);
  // Must stay below all the hooks, as React needs the same hooks in each render even if the
  // permission changes.
  if (!isPermitted) return null;

  const pick = (level: ClimateLevelEnum) => {
    // With High selected, a tap on High gives Off and a tap on Low gives Low.
    const next = level === value ? Off : level;
    change(next);
    // After switching off there is no new level to slide to, so the one that the car still reports
    // is used. If the car reports none either, the popup fades where it is.
    const shownLevel = next || carValue;
    if (shownLevel) modal.animatePositionToValue(shownLevel);
    modal.hideModal();
  };

  // The name comparison matters because all the level buttons share one popup: only the one that
  // was pressed may fill it.
  return (
    <View ref={anchor} collapsable={false}>
      <ClimateCarButton
        {...buttonProps}
        icon={levelIcons ? levelIcons[value - 1] : icon}
        onPress={() => anchor.current && modal.showModal(name, anchor.current)}
      />
      {modal.shownModalName === name && (
        <Portal hostName={ZAV_CLIMATE_PORTAL_HOST}>
          {levels.map((level, index) => (
            <ClimateCarButton
              key={level}
              forceShowValue
              testID={`CLIMATE.LEVELS.${level}`}
              accessibilityLabel={levelNames[level]}
              icon={levelIcons?.[index] ?? icon}
              value={level}
              isActive={value === level}
              isRealActive={buttonProps.isRealActive}
              isEqualToReal={carValue === level}
              ignoreVehicleState={ignoreVehicleState}
              disabled={buttonProps.disabled}
              onPress={() => pick(level)}
            />
          ))}
        </Portal>
      )}
    </View>
  );
}
