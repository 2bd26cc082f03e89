import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';

import { ScreenBoundary } from '@/navigation/ScreenBoundary';
import { useAuth } from '@/services/auth/useAuth';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

// The phone takes the other tabs off the screen. A browser only lays them below, within reach of the keyboard.
const outOfReach = Platform.OS === 'web' && ({ visibility: 'hidden' } as ViewStyle);

/** The tabs stay through a sign-out, but what a user has typed or chosen in them goes with that user. */
export function TabScene({ children }: { children: ReactNode }) {
  const userId = useAuth().userData?.sub;
  const [stay, setStay] = useState({ userId, count: 0 });
  // What a guest has chosen stays theirs when they sign in.
  if (stay.userId !== userId) setStay({ userId, count: stay.count + (stay.userId ? 1 : 0) });

  return (
    <View key={stay.count} style={[sharedLayoutStyles.flex, !useIsFocused() && outOfReach]}>
      <ScreenBoundary>{children}</ScreenBoundary>
    </View>
  );
}
