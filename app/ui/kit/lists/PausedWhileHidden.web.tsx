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
    // Told before anything else can run. A report of sizes waits for the next frame, and a list that draws itself
    // until then has lost its place already.
    const observer = new MutationObserver(() =>
      flushSync(() => setIsPaused(element.getClientRects().length === 0)),
    );
    for (let around = element.parentElement; around; around = around.parentElement) {
      observer.observe(around, { attributeFilter: ['class', 'style'] });
    }
    return () => observer.disconnect();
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
