import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** The rest of a screen, with round upper corners, for a map and what lies over it. */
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
