import { StyleSheet } from 'react-native';
import {
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedProps,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

import { triggerWithDefaultHapticFeedback } from '@/services/utils/haptics';
import { AnimatedPath } from '@/ui/kit/vectors/animatedVectors';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { useZavozTelematicsCoverage } from './safePressCoverage';

const STROKE_WIDTH = 3;
/** The ring is the clock of the hold, so it takes its time also where motion is reduced. */
const FILLING = { duration: 1500, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
const EMPTYING = { duration: 250 };

interface ZavozTelematicsSafePressProgressProps {
  /** 1 while the finger is down. */
  isPressed: SharedValue<number>;
  /** Diameter of the face. */
  size: number;
  /** Set when the ring closes. */
  isAllowedToRun: SharedValue<boolean>;
  /** From the top of the button to that of the face. */
  topOffset: number;
}

/** The ring that closes around a face while it is held. */
export function ZavozTelematicsSafePressProgress({
  isPressed,
  size,
  isAllowedToRun,
  topOffset,
}: ZavozTelematicsSafePressProgressProps) {
  const { primary400 } = useAppTheme();
  const { ready } = useZavozTelematicsCoverage();
  const share = useSharedValue(0);
  const opacity = useSharedValue(0);

  const side = size + 2 * STROKE_WIDTH;
  const radius = (size + STROKE_WIDTH) / 2;
  const length = 2 * Math.PI * radius;
  const halfTurn = `a ${radius} ${radius} 0 0 1 0`;

  useAnimatedReaction(
    () => isPressed.get(),
    (pressed, before) => {
      if (pressed === before) return;
      opacity.set(withTiming(pressed, EMPTYING));
      if (!pressed) return share.set(withTiming(0, EMPTYING));
      return share.set(
        withTiming(1, FILLING, (isClosed) => {
          if (!isClosed || !isPressed.get()) return;
          isAllowedToRun.set(true);
          ready.set(1);
          scheduleOnRN(triggerWithDefaultHapticFeedback);
        }),
      );
    },
  );
  const animatedProps = useAnimatedProps(() => ({
    strokeDashoffset: length * (1 - share.get()),
    strokeOpacity: opacity.get(),
  }));

  return (
    <Svg width={side} height={side} style={[styles.ring, { top: topOffset - STROKE_WIDTH }]}>
      <AnimatedPath
        d={`M ${side / 2} ${STROKE_WIDTH / 2} ${halfTurn} ${2 * radius} ${halfTurn} ${-2 * radius}`}
        fill="none"
        stroke={primary400}
        strokeWidth={STROKE_WIDTH}
        strokeLinecap="round"
        strokeDasharray={[length, length]}
        animatedProps={animatedProps}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({ ring: { position: 'absolute', pointerEvents: 'none' } });
