import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';

import { ScreenBoundary } from '@/navigation/ScreenBoundary';
import { useAuth } from '@/services/auth/useAuth';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

// The phone removes inactive tabs from the screen. In a browser they stay and would get the keyboard focus.
const hiddenInBrowser = Platform.OS === 'web' && ({ visibility: 'hidden' } as ViewStyle);

/** Remounts the tab after a sign-out, so that the next user does not see what the previous one typed or chose. */
export function TabScene({ children }: { children: ReactNode }) {
  const userId = useAuth().userData?.sub;
  const [stay, setStay] = useState({ userId, count: 0 });
  // A guest who signs in keeps what they have chosen.
  if (stay.userId !== userId) setStay({ userId, count: stay.count + (stay.userId ? 1 : 0) });

  return (
    <View key={stay.count} style={[sharedLayoutStyles.flex, !useIsFocused() && hiddenInBrowser]}>
      <ScreenBoundary>{children}</ScreenBoundary>
    </View>
  );
}
