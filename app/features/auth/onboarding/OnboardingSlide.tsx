import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface OnboardingSlideProps {
  title: string;
  text: string;
  /** Must fill its parent and keep its aspect ratio. */
  image: ReactElement;
  /** Style of the image's container, which fills the free height by default. */
  imageStyle?: StyleProp<ViewStyle>;
}

export function OnboardingSlide({ title, text, image, imageStyle }: OnboardingSlideProps) {
  const { commonBackground, primary400BG } = useThemedStyles();
  return (
    <View style={sharedLayoutStyles.flex}>
      <View style={[sharedLayoutStyles.flex, styles.picture, primary400BG]}>
        <View style={[sharedLayoutStyles.flex, imageStyle]}>{image}</View>
      </View>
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

const styles = StyleSheet.create({
  picture: { zIndex: 1 },
  // Enough for the longest text, so that the image has the same height on all slides.
  texts: { minHeight: 155, paddingTop: 24, paddingBottom: 12, gap: 12 },
});
