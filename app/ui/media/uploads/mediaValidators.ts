import type { PickedMedia } from '@/platform/photoPicker/types';
import { KILOBYTE } from '@/services/constants/limits';

type Measured = Pick<PickedMedia, 'fileSize' | 'duration'>;

/** Sizes are in kilobytes and must stay within the bound, durations in seconds may reach it. */
const tests = {
  minSize: ({ fileSize }: Measured, value: number) => fileSize / KILOBYTE > value,
  maxSize: ({ fileSize }: Measured, value: number) => fileSize / KILOBYTE < value,
  minDuration: ({ duration }: Measured, value: number) => duration >= value,
  maxDuration: ({ duration }: Measured, value: number) => duration <= value,
};

export interface MediaValidator {
  type: keyof typeof tests;
  value: number;
  /** What to tell the user when a file fails. */
  title: string;
}

/** The titles of the validators that a file fails. */
export const getFailures = (media: Measured, validators: readonly MediaValidator[]): string[] =>
  validators.filter(({ type, value }) => !tests[type](media, value)).map(({ title }) => title);
