/*
 * Gives the tariff screens a common frame: the telematics layout, a header with a back button, and
 * spaced content with safe-area padding at the bottom and sides.
 */
import type { PropsWithChildren } from 'react';

import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';

import { TelematicsThemedLayout } from '../frame/TelematicsThemedLayout';

/**
 * Set `hasFields` on pages with text inputs: it switches the layout to a scroll view that takes
 * the keyboard into account.
 */
type TariffPageProps = PropsWithChildren<{ title?: string; hasFields?: boolean; testID: string }>;

export function TariffPage({ title, hasFields, testID, children }: TariffPageProps) {
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  return (
    <TelematicsThemedLayout
      testID={testID}
      renderTopBar={<HeaderWithBackButton text={title} />}
      useKeyboardAwareScrollView={hasFields}
      contentContainerStyle={[paddingBottomHorizontalGrow, sharedLayoutStyles.gap12]}
    >
      {children}
    </TelematicsThemedLayout>
  );
}
