import type { SettingField } from './settingsForm';

type Range = Pick<SettingField, 'min' | 'max' | 'supportedValues'>;

/** Selected when the stored value is not in the list. */
const FALLBACK_INDEX = 2;

/** Rounded to one decimal, because floating-point errors would keep the stored value from being found. */
function listSteps(min: number, max: number, step: number): number[] {
  const entries: number[] = [];
  for (let entry = min; entry <= max; entry = Math.round((entry + step) * 10) / 10) entries.push(entry);
  return entries;
}

export const listMinutes = ({ min, max }: Range) => listSteps(min ?? 5, max ?? 720, 5);

export const listVolts = ({ min, max }: Range) => listSteps(min ?? 9, max ?? 12, 0.1);

export const listDegrees = ({ supportedValues }: Range) => supportedValues ?? [];

export const getShownEntry = (entries: readonly number[], stored: number | null | undefined) =>
  entries.find((entry) => entry === stored) ?? entries[FALLBACK_INDEX] ?? entries.at(-1);
