/*
 * Stretches `PlainDivider` to the full width with 12 above and 20 below, unless the caller's style
 * overrides these values.
 */
import { StyleSheet, type ViewProps } from 'react-native';

import { PlainDivider } from './PlainDivider';

/** The line below a heading. */
export function Divider({ style, ...viewProps }: ViewProps) {
  return <PlainDivider {...viewProps} style={[styles.line, style]} />;
}

const styles = StyleSheet.create({ line: { width: '100%', marginTop: 12, marginBottom: 20 } });
