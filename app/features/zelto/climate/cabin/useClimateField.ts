import { useController } from 'react-hook-form';

import { type LocalizedStrings, localizedStrings } from '@/services/locale/localizedStrings';
import { lookUp } from '@/services/utils/lookUp';

import type { ClimateCarButtonProps } from './ClimateCarButton';
import {
  getIsZAVCommandPermitted,
  type PermissionKey,
  type ZeltoPermissions,
} from '../../permissions/getIsZAVCommandPermitted';
import type { ZeltoPermissionsEnum } from '../../permissions/ZeltoPermissionsEnum';
import { useActiveCar } from '../../vehicleState/useActiveCar';

/** The fields that have a button, and therefore a label for screen readers. */
export type ClimateButtonName = Exclude<
  keyof LocalizedStrings['screenReader']['climate'],
  'temperature' | 'duration'
>;

export interface ClimateFieldProps<Value> extends Omit<
  ClimateCarButtonProps,
  'accessibilityLabel' | 'value'
> {
  name: ClimateButtonName;
  /** The button is hidden without this permission. */
  permissionKey?: PermissionKey;
  getIsActive?: (value: Value) => boolean;
  getIsDisabled?: (value: Value, carValue: Value | undefined, permissions?: ZeltoPermissions) => boolean;
  /** Called after a tap has changed the field. */
  onChange?: (value: Value, permittedKey?: ZeltoPermissionsEnum) => void;
}

/** Connects a button to its form field, its permission and the state of the car. */
export function useClimateField<Value extends number | boolean>({
  name,
  permissionKey,
  getIsActive = Boolean,
  getIsDisabled,
  onChange,
  disabled,
  ...displayProps
}: ClimateFieldProps<Value>) {
  const { state, permissions } = useActiveCar();
  const { field, formState } = useController({ name });
  const { isPermitted, permittedKey } = getIsZAVCommandPermitted(permissionKey, permissions);
  const value = field.value as Value;
  const reported = lookUp(state ?? {}, name === 'isClimateControlEnabled' ? 'frontConditioner' : name);
  // Some cars report a switch as 1 or 0.
  const carValue = (typeof value === 'boolean' ? !!reported : reported) as Value | undefined;

  const buttonProps: ClimateCarButtonProps = {
    testID: `CLIMATE.${name}`,
    accessibilityLabel: localizedStrings.screenReader.climate[name],
    ...displayProps,
    value,
    isActive: getIsActive(value),
    isRealActive: !!carValue && getIsActive(carValue),
    isEqualToReal: value === carValue,
    disabled: !!(
      disabled ||
      field.disabled ||
      formState.isSubmitting ||
      getIsDisabled?.(value, carValue, permissions)
    ),
  };
  const change = (next: Value) => {
    field.onChange(next);
    onChange?.(next, permittedKey);
  };
  return { isPermitted, value, carValue, buttonProps, change };
}
