/*
 * Shows a survey picture with a loader, at full container width and a fixed height of 200. A
 * `null` label becomes `undefined`, and `style` applies to the container, not the picture.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { ImageWithLoader } from '@/ui/media/images/ImageWithLoader';

interface SurveyImageProps {
  uri: string;
  label?: string | null;
  style?: StyleProp<ViewStyle>;
}

export function SurveyImage({ uri, label, style }: SurveyImageProps) {
  return (
    <ImageWithLoader
      source={{ uri }}
      accessibilityLabel={label ?? undefined}
      containerStyle={style}
      style={styles.image}
    />
  );
}

const styles = StyleSheet.create({ image: { width: '100%', height: 200, borderRadius: 20 } });
