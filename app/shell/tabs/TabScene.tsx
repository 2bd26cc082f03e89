import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';

import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

// The phone takes the other tabs off the screen. A browser only lays them below, within reach of the keyboard.
const outOfReach = Platform.OS === 'web' && ({ visibility: 'hidden' } as ViewStyle);

export function TabScene({ children }: { children: ReactNode }) {
  return <View style={[sharedLayoutStyles.flex, !useIsFocused() && outOfReach]}>{children}</View>;
}
