import { StyleSheet, View, type ViewProps } from 'react-native';

import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** A line without margins. */
export function PlainDivider({ style, ...viewProps }: ViewProps) {
  const { secondary300BG } = useThemedStyles();
  return <View {...viewProps} style={[styles.line, secondary300BG, style]} />;
}

const styles = StyleSheet.create({ line: { height: 1 } });
