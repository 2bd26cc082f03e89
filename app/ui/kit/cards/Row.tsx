/*
 * Lays out its children with the shared row style, which the caller's style can override.
 */
import { View, type ViewProps } from 'react-native';

import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

export function Row({ style, ...viewProps }: ViewProps) {
  return <View {...viewProps} style={[sharedLayoutStyles.row, style]} />;
}
