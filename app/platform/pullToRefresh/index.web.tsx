import { type TouchEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { PullToRefreshProps } from './types';

/** How far the spinner must come down for a refresh, and where it stays meanwhile. */
const THRESHOLD = 64;
const MAX_PULL = 96;
/** The spinner follows a finger at half its speed. */
const RESISTANCE = 0.5;

/** Browsers have no control of this kind: a finger that pulls the top of the content down makes one. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor,
  spinnerLabel,
  style,
  children,
}: PullToRefreshProps) {
  const wrapper = useRef<View>(null);
  const startY = useRef<number | null>(null);
  const [pull, setPull] = useState(0);

  const getScrollTop = () => (wrapper.current as unknown as HTMLElement).firstElementChild?.scrollTop ?? 0;

  const touchHandlers = {
    onTouchStart: ({ touches }: TouchEvent) => {
      const isAtTop = touches.length === 1 && getScrollTop() <= 0;
      startY.current = enabled && !refreshing && isAtTop ? (touches[0]?.clientY ?? null) : null;
    },
    onTouchMove: ({ touches }: TouchEvent) => {
      if (startY.current === null || !touches[0]) return;
      if (getScrollTop() > 0) startY.current = null;
      const way = startY.current === null ? 0 : (touches[0].clientY - startY.current) * RESISTANCE;
      setPull(Math.min(Math.max(way, 0), MAX_PULL));
    },
    onTouchEnd: () => {
      startY.current = null;
      setPull(0);
      if (pull >= THRESHOLD) onRefresh?.();
    },
    onTouchCancel: () => {
      startY.current = null;
      setPull(0);
    },
  };
  const distance = refreshing ? THRESHOLD : pull;

  return (
    <View ref={wrapper} {...(touchHandlers as object)} style={[style, styles.wrapper]}>
      {children}
      {distance > 0 && (
        <View
          accessibilityRole="progressbar"
          aria-label={spinnerLabel}
          style={[
            styles.spinner,
            { opacity: distance / THRESHOLD, transform: [{ translateY: distance - THRESHOLD }] },
          ]}
        >
          <ActivityIndicator
            aria-hidden
            animating={refreshing}
            hidesWhenStopped={false}
            color={tintColor ?? undefined}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Else the browser answers the same pull by loading the whole page anew.
  wrapper: { overflow: 'hidden', overscrollBehaviorY: 'contain' } as object,
  spinner: { position: 'absolute', top: 16, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
});
