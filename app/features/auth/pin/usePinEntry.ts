import { useRef, useState } from 'react';

import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

import { checkPin, PIN_LENGTH, type PinStep } from './checkPin';

const start = { stepIndex: 0, digits: '', chosen: '' };

/**
 * Each step takes one complete PIN; `onFinish` is called after the last step. Keys are ignored while a PIN is being
 * checked.
 */
export function usePinEntry(
  steps: readonly PinStep[],
  onFinish: () => void | Promise<void>,
  { isAboveLock = false } = {},
) {
  const { lock } = useLocale().translations;
  const { showActionModal } = useActionCallback();
  const [entry, setEntry] = useState(start);
  // Keys can be faster than the renders, so the current entry is in a ref. The state is for rendering only.
  const latest = useRef(start);
  const isChecking = useRef(false);

  const change = (changes: Partial<typeof start>) => {
    latest.current = { ...latest.current, ...changes };
    setEntry(latest.current);
  };

  const reportWrong = (title: string) =>
    // Resolves when the dialog starts to close, so that the keyboard works at once.
    new Promise<void>((resolve) => {
      const onResolve = () => resolve();
      const { repeat: buttonText } = lock.buttons;
      void showActionModal({ variant: 'error', title, buttonText, isAboveLock, onClose: resolve, onResolve });
    });

  const check = async () => {
    const { stepIndex, digits, chosen } = latest.current;
    const step = steps[stepIndex] ?? 'enter';
    const isGood = await checkPin(step, digits, chosen);
    if (!isGood) {
      await reportWrong(step === 'repeat' ? lock.errors.match : lock.errors.pin);
      change({ ...start, stepIndex: step === 'repeat' ? stepIndex - 1 : stepIndex });
    } else if (stepIndex < steps.length - 1) {
      change({ stepIndex: stepIndex + 1, digits: '', chosen: digits });
    } else {
      // `isChecking` stays true: ignore all further keys.
      await onFinish();
      return;
    }
    isChecking.current = false;
  };

  return {
    step: steps[entry.stepIndex] ?? 'enter',
    digitCount: entry.digits.length,
    addDigit: (digit: string) => {
      if (isChecking.current) return;
      // If the check of a complete PIN has thrown, any further digit repeats it.
      const digits = (latest.current.digits + digit).slice(0, PIN_LENGTH);
      change({ digits });
      if (digits.length < PIN_LENGTH) return;
      isChecking.current = true;
      check().catch((failure) => {
        aLogger.error(failure);
        isChecking.current = false;
      });
    },
    deleteDigit: () => {
      if (!isChecking.current) change({ digits: latest.current.digits.slice(0, -1) });
    },
  };
}
