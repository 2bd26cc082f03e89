import { useRef, useState } from 'react';

import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

import { checkPin, PIN_LENGTH, type PinStep } from './checkPin';

const start = { stepIndex: 0, digits: '', chosen: '' };

/**
 * Leads through the steps, one full entry each; `onFinish` follows the last. Full entries are judged one at
 * a time, and keys pressed meanwhile are dropped.
 */
export function usePinEntry(
  steps: readonly PinStep[],
  onFinish: () => void | Promise<void>,
  { isAboveLock = false } = {},
) {
  const { lock } = useLocale().translations;
  const { showActionModal } = useActionCallback();
  const [entry, setEntry] = useState(start);
  // Keys come faster than the screen is drawn: what counts is here, the state only shows it.
  const latest = useRef(start);
  const isJudging = useRef(false);

  const change = (changes: Partial<typeof start>) => {
    latest.current = { ...latest.current, ...changes };
    setEntry(latest.current);
  };

  const reportWrong = (title: string) =>
    // The pad is free again as soon as the dialog begins to close.
    new Promise<void>((resolve) => {
      const onResolve = () => resolve();
      const { repeat: buttonText } = lock.buttons;
      void showActionModal({ variant: 'error', title, buttonText, isAboveLock, onClose: resolve, onResolve });
    });

  const judge = async () => {
    const { stepIndex, digits, chosen } = latest.current;
    const step = steps[stepIndex] ?? 'prove';
    const isGood = await checkPin(step, digits, chosen);
    if (!isGood) {
      await reportWrong(step === 'repeat' ? lock.errors.match : lock.errors.pin);
      change({ ...start, stepIndex: step === 'repeat' ? stepIndex - 1 : stepIndex });
    } else if (stepIndex < steps.length - 1) {
      change({ stepIndex: stepIndex + 1, digits: '', chosen: digits });
    } else {
      // The pad has done its work and takes no more keys.
      await onFinish();
      return;
    }
    isJudging.current = false;
  };

  return {
    step: steps[entry.stepIndex] ?? 'prove',
    digitCount: entry.digits.length,
    addDigit: (digit: string) => {
      if (isJudging.current) return;
      // A full entry that could not be judged is tried again by any further digit.
      const digits = (latest.current.digits + digit).slice(0, PIN_LENGTH);
      change({ digits });
      if (digits.length < PIN_LENGTH) return;
      isJudging.current = true;
      judge().catch((failure) => {
        aLogger.error(failure);
        isJudging.current = false;
      });
    },
    deleteDigit: () => {
      if (!isJudging.current) change({ digits: latest.current.digits.slice(0, -1) });
    },
  };
}
