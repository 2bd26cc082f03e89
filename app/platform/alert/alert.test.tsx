import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AlertHost, showAlert } from '.';
import { dismissOverlays } from '../overlayDoor';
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
  unlock();
  render(<AlertHost />);
});

it.each([
  ['a button gives its place', [ask, pressYes], 1],
  ['the lock closes it unconfirmed', [ask, lock], NO_BUTTON],
  ['asked behind the lock, it comes after the unlock', [lock, ask, unlock, pressYes], 1],
  ['a sign-out drops one that waits', [lock, ask, dismissOverlays, unlock], NO_BUTTON],
])('%s', async (_, steps, answer) => {
  for (const step of steps) await act(async () => step());
  expect(answered.mock.calls).toEqual([[answer]]);
  expect(screen.queryByText('Delete?')).toBeNull();
});

it('is not drawn above the lock', () => {
  lock();
  ask();
  expect(screen.queryByText('Delete?')).toBeNull();
  dismissOverlays();
});
