/*
 * Renders a button for a boolean form field: `useClimateField` supplies its state and permission,
 * and a tap passes the next value to `change`.
 */
import { ClimateCarButton } from './ClimateCarButton';
import { type ClimateFieldProps, useClimateField } from './useClimateField';

export interface ClimateCarControlButtonProps extends ClimateFieldProps<boolean> {
  /**
   * Gets the form's value, not the car's; by default it is inverted.
   */
  getNextState?: (value: boolean) => boolean;
}

export function ClimateCarControlButton({
  getNextState = (isOn) => !isOn,
  ...fieldProps
}: ClimateCarControlButtonProps) {
  const { isPermitted, value, buttonProps, change } = useClimateField(fieldProps);
  return isPermitted && <ClimateCarButton {...buttonProps} onPress={() => change(getNextState(value))} />;
}
