import type { PropsWithChildren } from 'react';

import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout, type FullScreenBackLayoutProps } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';

import { authSharedStyles } from './authSharedStyles';

type SignInLayoutProps = PropsWithChildren<
  { heading: string } & Pick<
    FullScreenBackLayoutProps,
    'contentContainerStyle' | 'isBackHidden' | 'renderTopBar' | 'testID'
  >
>;

/** Layout of the account forms. Scrolls above the keyboard. */
export function SignInLayout({
  heading,
  contentContainerStyle,
  children,
  ...layoutProps
}: SignInLayoutProps) {
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  return (
    <FullScreenBackLayout
      useEffectsTheme={false}
      useKeyboardAwareScrollView
      contentContainerStyle={[paddingBottomHorizontalGrow, sharedLayoutStyles.gap8, contentContainerStyle]}
      {...layoutProps}
    >
      <Typography size={null} accessibilityRole="header" style={authSharedStyles.title}>
        {heading}
      </Typography>
      {children}
    </FullScreenBackLayout>
  );
}
