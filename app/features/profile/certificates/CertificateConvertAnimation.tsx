import { useState, useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import envelope from '@/assets/animations/envelope.json';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import {
  type CardSize,
  CertificateCarouselItem,
  LARGE_NOMINAL,
  SMALL_NOMINAL,
} from './CertificateCarouselItem';

const CONVERT_WIDTH = 172;
const CONVERT_HEIGHT = 253;
const DURATION_MS = 3700;

/** Progress between two points in time, from 0 to 1, with easing. */
function getProgress(clock: SharedValue<number>, start: number, end: number): number {
  'worklet';
  const share = Math.min(1, Math.max(0, (clock.get() - start) / (end - start)));
  return share < 0.5 ? 2 * share ** 2 : 1 - 2 * (1 - share) ** 2;
}

interface CertificateConvertAnimationProps extends CardSize {
  mainNominal: number;
  /** Called when the animation starts, so that an interrupted animation does not play again. */
  onFinishAnimation: () => void;
}

/** Plays once over the screen, then unmounts. */
export function CertificateConvertAnimation({
  mainNominal,
  onFinishAnimation,
  ...size
}: CertificateConvertAnimationProps) {
  const { commonBackground } = useThemedStyles();
  const { height } = useWindowDimensions();
  const [isOver, setIsOver] = useState(false);
  const clock = useSharedValue(0);
  const lift = 2 * size.cardHeight;

  const reportStart = useEffectEvent(onFinishAnimation);
  useEffect(() => {
    clock.set(
      withTiming(DURATION_MS, { duration: DURATION_MS, easing: Easing.linear }, (hasEnded) => {
        if (hasEnded) scheduleOnRN(setIsOver, true);
      }),
    );
    reportStart();
  }, [clock]);

  const overlayStyle = useAnimatedStyle(() => ({ opacity: 1 - getProgress(clock, 2700, DURATION_MS) }));
  const envelopeStyle = useAnimatedStyle(() => {
    const raised = getProgress(clock, 0, 800) - getProgress(clock, 1600, 2200);
    return { transform: [{ translateY: height - raised * (height / 2 + CONVERT_HEIGHT) }] };
  });
  const cardsStyle = useAnimatedStyle(() => ({ opacity: getProgress(clock, 1700, 2200) }));
  const secondCardStyle = useAnimatedStyle(() => ({ opacity: 1 - getProgress(clock, 2200, 2700) }));
  const mainCardStyle = useAnimatedStyle(() => {
    const placed = getProgress(clock, 2200, 2700);
    return {
      transform: [
        { translateY: -lift * placed },
        { rotate: `${22 * (1 - placed)}deg` },
        { scale: 0.5 + placed / 2 },
      ],
    };
  });

  if (isOver) return null;
  return (
    <Animated.View
      testID="CERTIFICATE_OVERLAY"
      aria-hidden
      style={[styles.overlay, commonBackground, overlayStyle]}
    >
      <Animated.View style={[styles.envelope, envelopeStyle]}>
        <VectorAnimation
          source={envelope}
          isLooping={false}
          speed={1.2}
          resizeMode="cover"
          style={styles.envelope}
        />
      </Animated.View>
      <Animated.View style={[sharedLayoutStyles.center, cardsStyle]}>
        <Animated.View style={[styles.holder, secondCardStyle]}>
          <CertificateCarouselItem
            {...size}
            amount={mainNominal <= SMALL_NOMINAL ? LARGE_NOMINAL : SMALL_NOMINAL}
            style={styles.secondCard}
          />
        </Animated.View>
        <Animated.View style={mainCardStyle}>
          <CertificateCarouselItem {...size} amount={mainNominal} />
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 10, alignItems: 'center', overflow: 'hidden' },
  envelope: { width: CONVERT_WIDTH, height: CONVERT_HEIGHT, zIndex: 1 },
  holder: { transform: [{ scale: 0.5 }] },
  secondCard: { position: 'absolute', top: 0, left: -90, transform: [{ rotate: '39deg' }] },
});
