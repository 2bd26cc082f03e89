import type { PropsWithChildren, ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { ErrorMessage } from '@/ui/kit/forms/ErrorMessage';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

type ElementWithLabelAndErrorProps = PropsWithChildren<{
  label?: string;
  /** Replaces `label`. */
  labelElement?: ReactElement;
  error?: string;
  errorElement?: ReactElement;
  /** By default, space is reserved for the error, so that it does not shift the layout. */
  doNotRenderErrorWhenEmpty?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}>;

/** For controls without a label and an error of their own, like a checkbox. */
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
