import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** A container with rounded upper corners for a map and its overlays; fills the rest of the screen. */
export function MapFrame({ children }: PropsWithChildren) {
  const { altBackground } = useThemedStyles();
  return <View style={[styles.frame, altBackground]}>{children}</View>;
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    alignSelf: 'stretch',
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
});
