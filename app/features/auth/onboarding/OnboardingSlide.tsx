import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface OnboardingSlideProps {
  title: string;
  text: string;
  /** Fills its parent and keeps its shape. */
  picture: ReactElement;
}

export function OnboardingSlide({ title, text, picture }: OnboardingSlideProps) {
  const { commonBackground, primary400BG } = useThemedStyles();
  return (
    <View style={sharedLayoutStyles.flex}>
      <View style={[sharedLayoutStyles.flex, styles.picture, primary400BG]}>{picture}</View>
      <View style={[sharedLayoutStyles.paddingHorizontal, styles.texts, commonBackground]}>
        <Typography size={20} fontWeight={600} textAlign="center" accessibilityRole="header">
          {title}
        </Typography>
        <Typography size={14} textAlign="center" colorVariant="SecondaryText">
          {text}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ picture: { zIndex: 1 }, texts: { paddingVertical: 24, gap: 12 } });
