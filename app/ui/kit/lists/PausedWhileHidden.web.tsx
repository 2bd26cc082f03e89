import { type ReactNode, Suspense, use, useLayoutEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { StyleSheet, View } from 'react-native';

import { pointerEventsStyles } from '../basics/pointerEventsStyles';

/**
 * In a browser, a list below another screen has the size 0. It would measure its rows as 0 and lose its scroll
 * position, so this suspends it while it is hidden.
 */
export function PausedWhileHidden({ children }: { children: ReactNode }) {
  const probe = useRef<View>(null);
  const [isPaused, setIsPaused] = useState(false);

  useLayoutEffect(() => {
    const element = probe.current as unknown as Element;
    const surroundings = element.parentElement!;
    const scrolled = new Set<EventTarget>();
    const recordScroll = ({ target }: Event) => void (target && scrolled.add(target));
    surroundings.addEventListener('scroll', recordScroll, true);

    let wasHidden = false;
    // A MutationObserver runs before the next frame. A ResizeObserver would be too late: the list may have rendered
    // with the size 0 and lost its position by then.
    const observer = new MutationObserver(() => {
      const isHidden = element.getClientRects().length === 0;
      if (isHidden === wasHidden) return;
      wasHidden = isHidden;
      flushSync(() => setIsPaused(isHidden));
      if (isHidden) return;
      // Scroll events are delayed. A list that was hidden by then has read its position as 0, so send them again.
      scrolled.forEach((list) => list.dispatchEvent(new Event('scroll')));
      scrolled.clear();
    });
    for (let around: Element | null = surroundings; around; around = around.parentElement) {
      observer.observe(around, { attributeFilter: ['class', 'style'] });
    }
    return () => {
      observer.disconnect();
      surroundings.removeEventListener('scroll', recordScroll, true);
    };
  }, []);

  return (
    <>
      <View ref={probe} style={[StyleSheet.absoluteFill, pointerEventsStyles.none]} />
      <Suspense fallback={null}>
        <Pause isOn={isPaused}>{children}</Pause>
      </Suspense>
    </>
  );
}

function Pause({ isOn, children }: { isOn: boolean; children: ReactNode }) {
  const [end] = useState(() => new Promise<never>(() => undefined));
  if (isOn) use(end);
  return children;
}
