import { useEffect } from 'react';
import { useThrottledCallback } from 'use-debounce';

interface ThrottleSettings {
  /** Milliseconds between two calls. */
  wait?: number;
  /** Whether the first call of a burst runs at once and the last one at the end of the wait; both by default. */
  options?: { leading?: boolean; trailing?: boolean };
  /** A change of one of these drops the call that waits. */
  deps?: readonly unknown[];
}

/** The function, run at most once per `wait`. Nothing runs after the component has gone. */
export function useThrottle<Arguments extends unknown[]>(
  callback: (...args: Arguments) => void,
  { wait = 300, options, deps = [] }: ThrottleSettings = {},
) {
  const throttled = useThrottledCallback(callback, wait, options);
  // eslint-disable-next-line react-hooks/exhaustive-deps -- the list is the caller's
  useEffect(() => () => throttled.cancel(), [throttled, ...deps]);
  return throttled;
}
