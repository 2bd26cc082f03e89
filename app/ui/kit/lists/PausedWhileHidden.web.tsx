import { type ReactNode, Suspense, use, useLayoutEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { StyleSheet, View } from 'react-native';

import { pointerEventsStyles } from '../basics/pointerEventsStyles';

/**
 * A browser gives a list under another screen no size. It would measure its rows anew, as nothing, and lose its
 * place. So it stands still while it is hidden, with all that it knows.
 */
export function PausedWhileHidden({ children }: { children: ReactNode }) {
  const probe = useRef<View>(null);
  const [isPaused, setIsPaused] = useState(false);

  useLayoutEffect(() => {
    const element = probe.current as unknown as Element;
    const surroundings = element.parentElement!;
    const scrolled = new Set<EventTarget>();
    const noteScroll = ({ target }: Event) => void (target && scrolled.add(target));
    surroundings.addEventListener('scroll', noteScroll, true);

    let wasHidden = false;
    // Told before anything else can run. A report of sizes waits for the next frame, and a list that draws itself
    // until then has lost its place already.
    const observer = new MutationObserver(() => {
      const isHidden = element.getClientRects().length === 0;
      if (isHidden === wasHidden) return;
      wasHidden = isHidden;
      flushSync(() => setIsPaused(isHidden));
      if (isHidden) return;
      // A scroll is told a moment late. A list that was hidden by then has read its place as the top.
      scrolled.forEach((list) => list.dispatchEvent(new Event('scroll')));
      scrolled.clear();
    });
    for (let around: Element | null = surroundings; around; around = around.parentElement) {
      observer.observe(around, { attributeFilter: ['class', 'style'] });
    }
    return () => {
      observer.disconnect();
      surroundings.removeEventListener('scroll', noteScroll, true);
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
