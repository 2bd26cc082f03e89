import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';

import { TypographicButton, type TypographicButtonProps } from './TypographicButton';

/** A button at the bottom of a screen, above the system's navigation bar. */
export function ButtonWithSafeArea({ style, ...buttonProps }: TypographicButtonProps) {
  const { marginBottom } = useSafeAreaStyles();
  return <TypographicButton {...buttonProps} style={[marginBottom, style]} />;
}
