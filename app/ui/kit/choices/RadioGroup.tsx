/*
 * Lets the user choose one of several options and keeps the chosen value in its own state. Each
 * option is turned into a value and a label, and a `Radio` compares that value with `choice`. A
 * press stores the value and reports it at once, so initial and adopted values are not reported.
 * `ChoiceGroup` does the layout, and `arrowKeyProps` on its outer view move the focus, not the
 * choice.
 */
import { type ReactNode, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { TextColorName } from '@/ui/theme/themedStyles';

import { arrowKeyProps } from './arrowKeys';
import { ChoiceGroup } from './ChoiceGroup';
import { getOptionField } from './optionFields';
import { Radio } from './Radio';

export interface RadioGroupProps<Option, Value> {
  options: readonly Option[];
  /** If null or empty, the whole option is the value. */
  valueField?: string | null;
  labelField?: string | null;
  /** Overrides `labelField`. */
  getOptionLabel?: (option: Option) => string;
  /** The initial value. While it is falsy, the first truthy value that follows is used too. */
  value?: Value | null;
  onChange?(value: Value): void;
  /** Whether an option is selected. If it returns undefined, the values are compared with `===`. */
  getIsActive?: (optionValue: Value, choice: Value | null | undefined) => boolean | undefined;
  label?: string;
  disabledFunc?: (option: Option) => boolean;
  isRow?: boolean;
  isReverse?: boolean;
  /** Rendered between the ring and the label of the option. */
  renderChildren?: (option: Option) => ReactNode;
  labelColorVariant?: TextColorName;
  labelStyles?: StyleProp<TextStyle>;
  error?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The default label is an empty string if `labelField` is null or the field has no value, so
 * `Radio` then shows no label.
 */
export function RadioGroup<Option, Value>({
  options,
  valueField = 'value',
  labelField = 'label',
  getOptionLabel = (option) => String((labelField && getOptionField(option, labelField)) ?? ''),
  value,
  onChange,
  getIsActive,
  label,
  disabledFunc,
  isRow,
  isReverse,
  renderChildren,
  labelColorVariant,
  labelStyles,
  error,
  containerStyle,
}: RadioGroupProps<Option, Value>) {
  const [choice, setChoice] = useState(value);
  // Kept apart from `choice` because a falsy value such as 0 may be a real option: it is selected
  // at first but can still be replaced. With 0, null, 2 in turn, the choice is 0, 0, 2.
  const [isAdopted, setIsAdopted] = useState(Boolean(value));
  // The flag lets this happen once; later values are ignored. A press does not set the flag, so
  // the first truthy value also replaces a choice made before it arrived.
  if (!isAdopted && value) {
    setIsAdopted(true);
    setChoice(value);
  }

  // If `getIsActive` returns false, the option is not selected; only undefined or null leads to
  // `===`. That compares objects by identity, so with whole options as values, a copy of an option
  // matches only through `getIsActive`.
  const items = options.map((option, index) => {
    const optionValue = (valueField ? getOptionField(option, valueField) : option) as Value;
    const choose = () => {
      setChoice(optionValue);
      onChange?.(optionValue);
    };
    return {
      key: index,
      content: (
        <Radio
          value={getIsActive?.(optionValue, choice) ?? optionValue === choice}
          label={getOptionLabel(option)}
          isReverse={isReverse}
          isDisabled={disabledFunc?.(option)}
          labelColorVariant={labelColorVariant}
          labelStyles={labelStyles}
          onClick={choose}
        >
          {renderChildren?.(option)}
        </Radio>
      ),
    };
  });

  return (
    <ChoiceGroup
      {...arrowKeyProps}
      role="radiogroup"
      aria-label={label}
      style={[sharedLayoutStyles.gap16, containerStyle]}
      title={
        !!label && (
          <Typography size={12} colorVariant="SecondaryText">
            {label}
          </Typography>
        )
      }
      items={items}
      isRow={isRow}
      error={error}
    />
  );
}
