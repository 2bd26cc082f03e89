/*
 * Lets the user tick several options and keeps the list of their values in its own state. A press
 * goes through `toggle` into `choice`; the new list then both ticks the boxes and, in an effect
 * after the render, reaches `onChange`. `ChoiceGroup` does the layout.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { Checkbox } from './Checkbox';
import { ChoiceGroup } from './ChoiceGroup';
import { getOptionField, getOptionLabel } from './optionFields';

export interface CheckboxGroupProps<Option, Value> {
  options: readonly Option[];
  valueField?: string;
  /** May be a path such as "model.name". */
  labelField?: string;
  /** Only the first list given is used; after that the group keeps its own state. */
  value?: readonly Value[] | null;
  /** Called with all selected values, also with the initial ones. */
  onChange?(value: Value[]): void;
  label?: string;
  disabledFunc?: (option: Option) => boolean;
  isRow?: boolean;
  isReverse?: boolean;
  /** Rendered between the box and the label of the option. */
  renderChildren?: (option: Option) => ReactNode;
  /** Rendered below the checkbox of the option. */
  renderItem?: (option: Option) => ReactNode;
  error?: string;
}

export function CheckboxGroup<Option, Value>({
  options,
  valueField = 'value',
  labelField = 'label',
  value,
  onChange,
  label,
  disabledFunc,
  isRow,
  isReverse,
  renderChildren,
  renderItem,
  error,
}: CheckboxGroupProps<Option, Value>) {
  const [choice, setChoice] = useState<Value[]>([...(value ?? [])]);
  // An empty list is truthy and so counts as given: a list that follows it is ignored.
  const [isAdopted, setIsAdopted] = useState(Boolean(value));
  // Adopts a list that arrives after the first render, such as loaded data. Setting state during
  // the render makes React render again at once, and the flag stops this from repeating.
  if (!isAdopted && value) {
    setIsAdopted(true);
    setChoice([...value]);
  }

  // Reads the latest `onChange` without being a dependency, so a new inline handler does not cause
  // another report.
  const report = useEffectEvent((current: Value[]) => onChange?.(current));
  // `void` drops the handler's result: an effect may return only a cleanup function, not a
  // promise.
  useEffect(() => void report(choice), [choice]);

  // Builds a new array each time, so the effect sees a change. A new value goes to the end:
  // pressing 1, 0, 1 gives [1], [1, 0], [0].
  const toggle = (optionValue: Value) =>
    setChoice(
      choice.includes(optionValue)
        ? choice.filter((chosen) => chosen !== optionValue)
        : [...choice, optionValue],
    );

  const items = options.map((option, index) => {
    const optionValue = getOptionField(option, valueField) as Value;
    return {
      key: index,
      content: (
        <>
          <Checkbox
            isGroup
            value={choice.includes(optionValue)}
            label={getOptionLabel(option, labelField)}
            isReverse={isReverse}
            isDisabled={disabledFunc?.(option)}
            onChange={() => toggle(optionValue)}
          >
            {renderChildren?.(option)}
          </Checkbox>
          {renderItem?.(option)}
        </>
      ),
    };
  });

  return (
    <ChoiceGroup
      role="group"
      aria-label={label}
      title={
        !!label && (
          <Typography size={14} fontWeight={700} style={sharedLayoutStyles.mb16}>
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
