import { storage } from '@/services/storage/storage';

import { hashPin, isPinRight } from './pinHash';

export const PIN_LENGTH = 4;

/** What a full entry is for: to prove the PIN in force, to choose a new one, or to repeat that choice. */
export type PinStep = 'prove' | 'create' | 'repeat';

/** Whether the digits are good for their step. A good repetition makes them the PIN. */
export async function checkPin(step: PinStep, digits: string, chosen: string): Promise<boolean> {
  if (step === 'create') return true;
  if (step === 'prove') {
    const record = storage.pincode.get();
    return !!record && isPinRight(digits, record);
  }
  if (digits !== chosen) return false;
  storage.pincode.set(await hashPin(digits));
  return true;
}
