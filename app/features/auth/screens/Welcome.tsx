import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties, type CSSAnimationSettings } from 'react-native-reanimated';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useNavigationPersistence } from '@/navigation/useNavigationPersistence';
import { useAuth } from '@/services/auth/useAuth';
import { entireScreenHeight as height, screenWidth as width } from '@/services/constants/layout';
import { Typography } from '@/ui/kit/basics/Typography';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { COLORS } from '@/ui/theme/palettes';

import { bootstrapStyles } from '../lock/bootstrapStyles';
import { getGreeting } from '../lock/getGreeting';
import { LightSpot } from '../lock/LightSpot';
import { usePreventClosing } from '../usePreventClosing';

/** Wait for the screen transition. */
const OPENING_MS = 300;
const GREETING_MS = 3000;

/** A greeting after the lock screen. Then restores the previous screens. */
export function Welcome() {
  const { userData } = useAuth();
  const { paddingTop } = useSafeAreaStyles();
  const { restoreStateIfExists } = useNavigationPersistence();
  const navigation = useAppNavigation();
  // If the lock screen covers this screen, it opens a new greeting, which then removes this one.
  const isFocused = useIsFocused();
  const release = usePreventClosing(isFocused);
  const [greeting] = useState(() => getGreeting(new Date().getHours()));

  const enterApp = useEffectEvent(() => {
    release();
    if (!restoreStateIfExists()) navigation.popToTop();
  });

  // Not at the end of the animation: it never comes in a hidden browser tab, and too early with reduced motion.
  useEffect(() => {
    if (!isFocused) return undefined;
    const timer = setTimeout(() => enterApp(), OPENING_MS + GREETING_MS);
    return () => clearTimeout(timer);
  }, [isFocused]);

  const firstName = userData?.ext?.first_name;
  return (
    <View style={[bootstrapStyles.container, styles.screen, paddingTop]} testID="WELCOME">
      <StatusBar style="light" />
      <Animated.View style={appearing}>
        <LightSpot {...light} motion={rising} />
      </Animated.View>
      <Typography
        size={null}
        fontWeight={700}
        textAlign="center"
        color={COLORS.secondary100}
        style={styles.text}
      >
        {firstName ? `${greeting},\n${firstName}` : greeting}
      </Typography>
    </View>
  );
}

const light = {
  from: { x: 0.5 * width, y: 1.05 * height, radiusX: 430, radiusY: 500 },
  to: { x: 0.5 * width, y: 1.05 * height - 200, radiusX: 530, radiusY: 600 },
};
const appearing = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 300,
  animationDelay: OPENING_MS,
  animationFillMode: 'backwards',
} satisfies CSSAnimationProperties;
const rising: CSSAnimationSettings = {
  animationDuration: GREETING_MS,
  animationDelay: OPENING_MS,
  animationFillMode: 'forwards',
  animationTimingFunction: 'ease-out',
};

const styles = StyleSheet.create({
  screen: { overflow: 'hidden' },
  text: { marginTop: 80, fontSize: 34 },
});
