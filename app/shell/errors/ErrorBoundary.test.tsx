import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { setPinExpiration } from '@/services/auth/pinUnlock';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';

import { ErrorBoundary } from './ErrorBoundary';

const mockSend = jest.fn();
const mockRestart = jest.fn();
const mockShowActionModal = jest.fn();
jest.mock('@/platform/crashReports', () => ({ sendCrashFeedback: (feedback: object) => mockSend(feedback) }));
jest.mock('@/platform/restart', () => ({ restartApp: () => mockRestart() }));
jest.mock('@/ui/kit/actionModal/useActionCallback', () => ({
  useActionCallback: () => ({ showActionModal: mockShowActionModal }),
}));
const mockUser = { sub: '1', ext: { last_name: 'Roads', first_name: 'Vera', email: 'vera@example.com' } };
let mockIsPinAuth: boolean;
jest.mock('@/services/auth/useAuth', () => ({
  useAuth: () => ({ isAuth: true, isPinAuth: mockIsPinAuth, userData: mockUser }),
}));

const { about, errorBoundary } = localizedStrings;
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
const fail = (failure: unknown) => {
  const Broken = () => {
    throw failure;
  };
  render(
    <ErrorBoundary>
      <Broken />
    </ErrorBoundary>,
  );
};

beforeEach(() => {
  jest.useFakeTimers();
  mockSend.mockClear();
  mockIsPinAuth = true;
  setPinExpiration();
  // React logs every caught error.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.spyOn(aLogger, 'error').mockReturnValue('report-1');
});
afterEach(() => jest.useRealTimers());

it('accepts feedback on the crash report once, then restarts the app', async () => {
  fail(new Error('The screen broke'));
  expect(screen.getByText('The screen broke')).toBeTruthy();
  await press(errorBoundary.feedbackButton);

  await press(about.send);
  expect(mockSend).not.toHaveBeenCalled();
  const comment = screen.getByLabelText(`${about.comment}*`);
  await act(async () => fireEvent.changeText(comment, 'I only looked'));
  await press(about.send);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(mockSend.mock.calls).toEqual([
    [{ reportId: 'report-1', name: 'Roads Vera', email: 'vera@example.com', message: 'I only looked' }],
  ]);
  expect(screen.queryByRole('button', { name: about.send })).toBeNull();
  expect(screen.queryByRole('button', { name: errorBoundary.feedbackButton })).toBeNull();

  mockShowActionModal.mock.lastCall[0].onClose();
  await press(errorBoundary.reloadButton);
  expect(mockRestart).toHaveBeenCalledTimes(2);
});

it.each([
  ['the PIN was not entered', () => (mockIsPinAuth = false)],
  ['the unlock has run out', () => setPinExpiration(-1)],
])('shows and sends no personal data while %s', async (_, lock) => {
  lock();
  fail(new Error('No car for vera@example.com'));
  await press(errorBoundary.feedbackButton);
  expect(screen.queryByText(/vera/i)).toBeNull();

  await act(async () =>
    fireEvent.changeText(screen.getByLabelText(`${about.comment}*`), 'I found this phone'),
  );
  await press(about.send);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(mockSend.mock.calls).toEqual([
    [{ reportId: 'report-1', name: '', email: '', message: 'I found this phone' }],
  ]);
});

it.each([
  [new RangeError(), 'RangeError'],
  ['no error at all', errorBoundary.title],
  [null, errorBoundary.title],
])('gives %p the title "%s"', (failure, title) => {
  fail(failure);
  expect(screen.getByText(title)).toBeTruthy();
});
