/*
 * Plays short sequences of asking, pressing, locking and signing out against a mounted
 * `AlertHost`, then checks which answer the promise gave and that the alert has gone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AlertHost, showAlert } from '.';
import { dismissOverlays } from '../overlayRegistry';
import { block, unblock } from '../uiBlockers';
import { NO_BUTTON } from './types';

const answered = jest.fn();
const ask = () =>
  act(() => void showAlert({ title: 'Delete?', buttons: [{ text: 'No' }, { text: 'Yes' }] }).then(answered));
const lock = () => block('lock');
const unlock = () => unblock('lock');
const pressYes = () => fireEvent.press(screen.getByRole('button', { name: 'Yes' }));

beforeEach(() => {
  answered.mockClear();
  // The lock outlives a test, and some cases end locked.
  unlock();
  render(<AlertHost />);
});

it.each([
  ['resolves to the index of the tapped button', [ask, pressYes], 1],
  ['closes without a choice when the app locks', [ask, lock], NO_BUTTON],
  ['waits for the unlock while the app is locked', [lock, ask, unlock, pressYes], 1],
  ['drops a waiting alert at sign-out', [lock, ask, dismissOverlays, unlock], NO_BUTTON],
])('%s', async (_, steps, answer) => {
  // The async `act` lets promises settle between steps, so a later step sees the effects of the
  // former.
  for (const step of steps) await act(async () => step());
  // Comparing the whole call list also proves that the answer came just once.
  expect(answered.mock.calls).toEqual([[answer]]);
  expect(screen.queryByText('Delete?')).toBeNull();
});

it('is not rendered over the lock screen', () => {
  lock();
  ask();
  expect(screen.queryByText('Delete?')).toBeNull();
  // Removes the alert still waiting for the unlock, so that it can't appear later.
  dismissOverlays();
});
