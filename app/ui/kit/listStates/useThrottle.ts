import { useEffect } from 'react';
import { useThrottledCallback } from 'use-debounce';

interface ThrottleSettings {
  /** The minimum time between two calls in milliseconds. */
  wait?: number;
  /**
   * `leading`: the first call runs at once. `trailing`: the last one runs at the end of the wait. Both are true by
   * default.
   */
  options?: { leading?: boolean; trailing?: boolean };
  /** A change of one of these cancels a delayed call. */
  deps?: readonly unknown[];
}

/** Returns a function that runs at most once per `wait`. Delayed calls are cancelled on unmount. */
export function useThrottle<Arguments extends unknown[]>(
  callback: (...args: Arguments) => void,
  { wait = 300, options, deps = [] }: ThrottleSettings = {},
) {
  const throttled = useThrottledCallback(callback, wait, options);
  // eslint-disable-next-line react-hooks/exhaustive-deps -- the list is the caller's
  useEffect(() => () => throttled.cancel(), [throttled, ...deps]);
  return throttled;
}
