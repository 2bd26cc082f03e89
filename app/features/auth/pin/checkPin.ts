import { storage } from '@/services/storage/storage';

import { hashPin, isPinRight } from './pinHash';

export const PIN_LENGTH = 4;

/** Enter the current PIN, choose a new one, or repeat the new one. */
export type PinStep = 'enter' | 'create' | 'repeat';

/** True if the PIN is correct for the step. A correct repetition is stored as the new PIN. */
export async function checkPin(step: PinStep, digits: string, chosen: string): Promise<boolean> {
  if (step === 'create') return true;
  if (step === 'enter') {
    const record = storage.pincode.get();
    return !!record && isPinRight(digits, record);
  }
  if (digits !== chosen) return false;
  storage.pincode.set(await hashPin(digits));
  return true;
}
