import { useEffect, useEffectEvent, useId, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { Paragraph } from '@/ui/text/Paragraph';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { OptionListWindow } from './OptionList';

interface CommonProps<Option, ValueField extends keyof Option> {
  options?: readonly Option[];
  valueField: ValueField;
  labelField: keyof Option;
  /** The value of the selected option, whose label the field shows. */
  value?: unknown;
  /** The value of the entry "no selection". */
  placeholderValue?: unknown;
  /** Does not call `onChange` when the user selects no option. */
  doNotSetIfNothingFound?: boolean;
  noIcon?: boolean;
  isDisabled?: boolean;
  accessibilityLabelledBy?: string | string[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

// `onChange` is declared as a method for its looser type check: a form field may not accept null.
interface OptionReport<Option> {
  returnValue?: false;
  onChange?(option: NoInfer<Option> | null): void;
}

interface ValueReport<Value> {
  /** Calls `onChange` with the option's value instead of the whole option. */
  returnValue: true;
  onChange?(value: NoInfer<Value> | null): void;
}

/** Accepts the props that an `InputBase` passes to its control. */
export type DropdownProps<Option, ValueField extends keyof Option> = CommonProps<Option, ValueField> &
  (OptionReport<Option> | ValueReport<Option[ValueField]>);

/** A select field. A single option is selected automatically, also when it is already selected. */
export function Dropdown<Option, ValueField extends keyof Option>({
  options = [],
  valueField,
  labelField,
  value,
  onChange,
  returnValue = false,
  placeholderValue = null,
  doNotSetIfNothingFound = false,
  noIcon = false,
  isDisabled = false,
  accessibilityLabelledBy,
  style,
  testID,
}: DropdownProps<Option, ValueField>) {
  const { translations } = useLocale();
  const themedStyles = useThemedStyles();
  const textId = useId();
  const [isOpen, setIsOpen] = useState(false);

  const [selected, setSelected] = useState<unknown>(value ?? null);
  const [lastValue, setLastValue] = useState(value);
  if (lastValue !== value) {
    setLastValue(value);
    if (value !== undefined) setSelected(value);
  }

  const [lastCount, setLastCount] = useState(0);
  const soleOption = options.length === 1 ? options[0] : undefined;
  if (lastCount !== options.length) {
    setLastCount(options.length);
    if (soleOption) setSelected(soleOption[valueField]);
  }

  const report = (option: Option | null) =>
    (onChange as ((picked: unknown) => void) | undefined)?.(
      returnValue ? option && option[valueField] : option,
    );

  const reportSole = useEffectEvent(() => soleOption && report(soleOption));
  useEffect(() => void reportSole(), [options.length]);

  const pick = (picked: unknown) => {
    setIsOpen(false);
    const option = options.find((candidate) => String(candidate[valueField]) === String(picked)) ?? null;
    setSelected(option && option[valueField]);
    if (option || !doNotSetIfNothingFound) report(option);
  };

  const shown = options.find((option) => option[valueField] === value);
  const label = shown && String(shown[labelField] ?? '');
  const items = [
    { key: 'placeholder' as const, label: translations.common.selectItem, value: placeholderValue },
    ...options.map((option, key) => ({
      key,
      label: String(option[labelField] ?? ''),
      value: option[valueField],
    })),
  ];

  return (
    <>
      <StyledTouchableOpacity
        accessibilityLabelledBy={accessibilityLabelledBy && [accessibilityLabelledBy, textId].flat()}
        accessibilityLabel={label || translations.common.selectItem}
        aria-expanded={isOpen}
        activeOpacity={1}
        disabled={isDisabled}
        testID={testID}
        style={[styles.field, themedStyles.secondary300BC, style]}
        onPress={() => setIsOpen(true)}
      >
        {!!label && (
          <Paragraph nativeID={textId} size={14} color="black" numberOfLines={1} style={styles.label}>
            {label}
          </Paragraph>
        )}
        {!noIcon && (
          <Typography
            icon={IconEnum.ChevronDown}
            size={20}
            colorVariant={isDisabled ? 'secondary400' : undefined}
            style={styles.icon}
          />
        )}
      </StyledTouchableOpacity>
      <OptionListWindow
        isOpen={isOpen}
        items={items}
        selected={selected}
        onPick={pick}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // Fills the surrounding frame, so that a tap anywhere opens the list.
  field: { flexGrow: 1, justifyContent: 'flex-end', minHeight: 35, borderBottomWidth: 1 },
  label: { paddingVertical: 8, paddingRight: 48 },
  icon: { position: 'absolute', right: 12, bottom: 8 },
});
