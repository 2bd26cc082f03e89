import type { PropsWithChildren, ReactNode } from 'react';

import { useLocale } from '@/services/locale/useLocale';
import { ButtonWithText, type ButtonWithTextProps } from '@/ui/kit/buttons/ButtonWithText';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { KeyboardAwareScrollView } from '@/ui/kit/keyboard/KeyboardAwareScrollView';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';

import { calculatorTOSharedStyles } from './calculatorTOSharedStyles';

type StepPageProps = PropsWithChildren<{
  /** Rendered at the bottom, above the button. */
  footer?: ReactNode;
  /** The default text is "Continue". */
  button: Partial<ButtonWithTextProps>;
  gap?: number;
  testID?: string;
}>;

export function StepPage({ footer, button, gap, testID, children }: StepPageProps) {
  const { common } = useLocale().translations;
  const { paddingBottom } = useSafeAreaStyles();
  return (
    <KeyboardAwareScrollView
      contentContainerStyle={[
        calculatorTOSharedStyles.contentContainer,
        sharedLayoutStyles.pt8,
        paddingBottom,
        { gap },
      ]}
      testID={testID}
    >
      {children}
      <Spacer />
      {footer}
      <ButtonWithText text={common.continue} {...button} />
    </KeyboardAwareScrollView>
  );
}
