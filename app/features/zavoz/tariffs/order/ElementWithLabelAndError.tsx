import type { PropsWithChildren, ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { ErrorMessage } from '@/ui/kit/forms/ErrorMessage';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

type ElementWithLabelAndErrorProps = PropsWithChildren<{
  label?: string;
  /** Takes the place of the label. */
  labelElement?: ReactElement;
  error?: string;
  errorElement?: ReactElement;
  /** By default the line keeps its room, so that an error moves nothing. */
  doNotRenderErrorWhenEmpty?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}>;

/** Gives a control that is no text field a label above and an error below. */
export function ElementWithLabelAndError({
  label,
  labelElement,
  error,
  errorElement,
  doNotRenderErrorWhenEmpty = false,
  containerStyle,
  children,
}: ElementWithLabelAndErrorProps) {
  return (
    <View style={[sharedLayoutStyles.gap8, containerStyle]}>
      {labelElement ?? (!!label && <Typography size={12}>{label}</Typography>)}
      {children}
      {errorElement ?? <ErrorMessage size={12} message={error || (doNotRenderErrorWhenEmpty ? '' : ' ')} />}
    </View>
  );
}
