/*
 * The Russian label for booking a test drive.
 */
import type { scheduleTestDrive as english } from '../en/scheduleTestDrive';
import type { TextsLike } from '../shape';

export const scheduleTestDrive: TextsLike<typeof english> = {
  book: 'Записаться на тест-драйв',
};
