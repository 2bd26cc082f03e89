/*
 * Starts the bare app inside the gesture and keyboard providers, beside a small drawing that fades
 * in. Each library is really rendered or run, so its start-up work is part of the measurement and
 * not only its size.
 */
import { registerRootComponent } from 'expo';
import { useEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { BareApp } from './BareApp';

/** The bare app with a minimal use of the libraries that the start-up cover needs. */
function AppWithLibraries() {
  const opacity = useSharedValue(0);
  // The fade to 1 starts after the first render, which shows the drawing at opacity 0.
  useEffect(() => opacity.set(withTiming(1)), [opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <GestureHandlerRootView>
      <KeyboardProvider>
        <Animated.View style={fading}>
          <Svg width={24} height={24}>
            <Circle cx={12} cy={12} r={12} />
          </Svg>
        </Animated.View>
        <BareApp />
      </KeyboardProvider>
    </GestureHandlerRootView>
  );
}

registerRootComponent(AppWithLibraries);
