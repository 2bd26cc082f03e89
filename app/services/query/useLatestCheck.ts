import { useEffect, useRef, useState } from 'react';

import { aLogger } from '@/services/logger/aLogger';

export type Outcome<Result> = { status: 'checked'; result: Result } | { status: 'failed'; failure: unknown };

export type CheckState<Result> = Outcome<Result> | { status: 'checking' };

const DEBOUNCE_MS = 500;

interface LatestCheckOptions<Result> {
  /** Called for the latest text only, and not after unmounting. */
  onOutcome?: (outcome: Outcome<Result>, text: string) => void;
}

interface Check<Result> {
  text: string;
  /** Undefined before the request is sent and after it has failed. */
  outcome?: Promise<Outcome<Result>>;
}

/** Checks a text while it is typed. Responses may arrive in another order: only that for the latest text counts. */
export function useLatestCheck<Result>(
  check: (text: string) => Promise<Result>,
  { onOutcome }: LatestCheckOptions<Result> = {},
) {
  const [shown, setShown] = useState<{ text: string; state: CheckState<Result> }>();
  const latestCheck = useRef<Check<Result>>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const callbacks = useRef({ check, onOutcome });
  useEffect(() => {
    callbacks.current = { check, onOutcome };
  });
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      latestCheck.current = undefined;
    },
    [],
  );

  const replaceCheck = (next?: Check<Result>) => {
    clearTimeout(timer.current);
    latestCheck.current = next;
    setShown(next && { text: next.text, state: { status: 'checking' } });
  };

  const runCheck = async (text: string): Promise<Outcome<Result>> => {
    try {
      return { status: 'checked', result: await callbacks.current.check(text) };
    } catch (failure) {
      aLogger.debugError(failure);
      return { status: 'failed', failure };
    }
  };

  const checkNow = (text: string) => {
    const current: Check<Result> = { text };
    replaceCheck(current);
    current.outcome = runCheck(text).then((outcome) => {
      if (outcome.status === 'failed') current.outcome = undefined;
      if (latestCheck.current !== current) return outcome;
      setShown({ text, state: outcome });
      callbacks.current.onOutcome?.(outcome, text);
      return outcome;
    });
    return current.outcome;
  };

  return {
    /** Never rejects. */
    checkNow,
    /** For each keystroke: sends the request when the user stops typing. Discards earlier results at once. */
    checkDebounced: (text: string) => {
      replaceCheck({ text });
      timer.current = setTimeout(() => void checkNow(text), DEBOUNCE_MS);
    },
    /** For a submit button: returns the result of the finished or running check. Repeats a failed check. */
    getOutcome: (text: string) =>
      (latestCheck.current?.text === text && latestCheck.current.outcome) || checkNow(text),
    /** For a text that needs no check: discards earlier results. */
    discard: () => replaceCheck(undefined),
    /** Undefined unless `text` is the latest checked text. */
    getState: (text: string) => (shown?.text === text ? shown.state : undefined),
  };
}
