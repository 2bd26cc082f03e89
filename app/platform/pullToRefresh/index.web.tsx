import { type TouchEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { PullToRefreshProps } from './types';

/** The distance (in pixels) that starts a refresh. The spinner stays there during the refresh. */
const THRESHOLD_PX = 64;
const MAX_PULL_PX = 96;
/** The spinner moves half as fast as the finger. */
const RESISTANCE = 0.5;

/** Browsers have no `RefreshControl`, so this component handles the touch events itself. */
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
      setPull(Math.min(Math.max(way, 0), MAX_PULL_PX));
    },
    onTouchEnd: () => {
      startY.current = null;
      setPull(0);
      if (pull >= THRESHOLD_PX) onRefresh?.();
    },
    onTouchCancel: () => {
      startY.current = null;
      setPull(0);
    },
  };
  const distance = refreshing ? THRESHOLD_PX : pull;

  return (
    <View ref={wrapper} {...(touchHandlers as object)} style={[style, styles.wrapper]}>
      {children}
      {distance > 0 && (
        <View
          accessibilityRole="progressbar"
          aria-label={spinnerLabel}
          style={[
            styles.spinner,
            { opacity: distance / THRESHOLD_PX, transform: [{ translateY: distance - THRESHOLD_PX }] },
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
  // Otherwise the same gesture makes the browser reload the page.
  wrapper: { overflow: 'hidden', overscrollBehaviorY: 'contain' } as object,
  spinner: { position: 'absolute', top: 16, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
});
