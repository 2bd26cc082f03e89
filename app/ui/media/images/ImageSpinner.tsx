/*
 * Lays a spinner over its whole parent and lets touches through, so a loading picture can still be
 * tapped.
 */
import { StyleSheet } from 'react-native';

import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export function ImageSpinner() {
  return <ActivityIndicator color={useAppTheme().primary400} size={24} style={styles.cover} />;
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
