import type { PickedMedia } from '@/platform/photoPicker/types';
import { KILOBYTE } from '@/services/constants/limits';

type Measured = Pick<PickedMedia, 'fileSize' | 'duration'>;

/** Sizes are in kilobytes and must not equal the limit; durations are in seconds and may equal it. */
const tests = {
  minSize: ({ fileSize }: Measured, value: number) => fileSize / KILOBYTE > value,
  maxSize: ({ fileSize }: Measured, value: number) => fileSize / KILOBYTE < value,
  minDuration: ({ duration }: Measured, value: number) => duration >= value,
  maxDuration: ({ duration }: Measured, value: number) => duration <= value,
};

export interface MediaValidator {
  type: keyof typeof tests;
  value: number;
  /** Shown to the user when a file is refused. */
  title: string;
}

/** The titles of all validators that refuse the file. */
export const getFailures = (media: Measured, validators: readonly MediaValidator[]): string[] =>
  validators.filter(({ type, value }) => !tests[type](media, value)).map(({ title }) => title);
