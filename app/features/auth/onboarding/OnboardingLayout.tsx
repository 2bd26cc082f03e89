/*
 * Splits an onboarding screen into a flexible upper area and a bottom panel as high as its
 * content. The upper area repeats the `primary400BG` colour of the surrounding layout, so the two
 * join without an edge, while the panel has the common background. Both parts come ready-made from
 * the caller; nothing here knows about slides or buttons.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { TopBar } from '@/ui/kit/layout/TopBar';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface OnboardingLayoutProps {
  /** Fills the free height. */
  content: ReactNode;
  bottomContent: ReactNode;
  testID?: string;
}

/** For slides with buttons below them. */
export function OnboardingLayout({ content, bottomContent, testID }: OnboardingLayoutProps) {
  const { commonBackground, primary400BG } = useThemedStyles();
  // Applied to the bottom panel only, because that is the part touching the lower screen edge.
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  return (
    <FullScreenBackLayout
      colorVariant="primary400BG"
      useEffectsTheme={false}
      renderTopBar={<TopBar iconColorVariant="white" />}
      testID={testID}
    >
      <View style={[sharedLayoutStyles.flex, styles.content, primary400BG]}>{content}</View>
      <View style={[commonBackground, paddingBottomLayoutTopHorizontal]}>{bottomContent}</View>
    </FullScreenBackLayout>
  );
}

/**
 * Content that does not fill the area itself sits at its lower end, directly above the panel.
 */
const styles = StyleSheet.create({ content: { justifyContent: 'flex-end' } });
