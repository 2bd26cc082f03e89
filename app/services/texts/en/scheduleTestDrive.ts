/**
 * Keeps the label for booking a test drive.
 */
export const scheduleTestDrive = {
  book: 'Book a test drive',
};
