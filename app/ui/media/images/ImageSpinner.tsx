import { StyleSheet } from 'react-native';

import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Covers the box of a picture that is still loading. */
export function ImageSpinner() {
  return <ActivityIndicator color={useAppTheme().primary400} size={24} style={styles.cover} />;
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
