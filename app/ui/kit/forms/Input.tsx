import { createMask, createMoneyFormat, type MaskOptions, type MoneyOptions } from './formats/textFormats';
import { useTypedText } from './formats/useTypedText';
import { FormattedField } from './FormattedField';
import { TextField, type TextFieldProps } from './TextField';

// `onChange` is declared as a method for its looser type check: a form field may have a narrower type than the
// control.
interface TextSettings {
  type?: 'custom';
  /** In the mask, 9 is a digit and A a letter. The value is the formatted text. */
  mask?: string;
  options?: MaskOptions;
  value?: string | null;
  onChange?(value: string): void;
}

interface MoneySettings {
  type: 'money';
  mask?: string;
  options?: MoneyOptions;
  /** A whole number; the field is empty for null, undefined and 0. */
  value?: number | null;
  /** Null when the field was cleared. */
  onChange?(value: number | null): void;
}

type CommonProps = Omit<TextFieldProps, 'value' | 'defaultValue' | 'selection' | 'onChange'>;

export type TextInputProps = CommonProps & TextSettings;
export type InputProps = TextInputProps | (CommonProps & MoneySettings);

/** A single-line text field. Formats while the user types if it has a `mask` or the type "money". */
export function Input(props: InputProps) {
  if (props.type === 'money') return <MoneyField {...props} />;

  const { type: _type, mask, options, value, onChange, ...fieldProps } = props;
  const textProps = { onChangeText: (text: string) => onChange?.(text), ...fieldProps, value: value ?? '' };
  return !mask ? (
    <TextField autoCapitalize="none" {...textProps} />
  ) : (
    <FormattedField {...textProps} format={createMask(mask, options)} />
  );
}

function MoneyField({
  type: _type,
  mask: _mask,
  options,
  value,
  onChange,
  onBlur,
  ...fieldProps
}: CommonProps & MoneySettings) {
  const format = createMoneyFormat(options);
  const toAmount = (text: string) => Number.parseInt(format.read(text), 10) || null;
  const { text: amount, setTyped } = useTypedText(value || null, toAmount);
  return (
    <FormattedField
      onChangeText={(text) => {
        setTyped(text);
        onChange?.(toAmount(text));
      }}
      onBlur={() => {
        setTyped('');
        onBlur?.();
      }}
      {...fieldProps}
      format={format}
      value={amount}
    />
  );
}
