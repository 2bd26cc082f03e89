import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AlertHost, showAlert } from '.';
import { dismissOverlays, openOverlayDoor, shutOverlayDoor } from '../overlayDoor';
import { NO_BUTTON } from './types';

const answered = jest.fn();
const ask = () =>
  act(() => void showAlert({ title: 'Delete?', buttons: [{ text: 'No' }, { text: 'Yes' }] }).then(answered));
const pressYes = () => fireEvent.press(screen.getByRole('button', { name: 'Yes' }));

beforeEach(() => {
  answered.mockClear();
  openOverlayDoor();
  render(<AlertHost />);
});

it.each([
  ['a button gives its place', [ask, pressYes], 1],
  ['the lock closes it unconfirmed', [ask, shutOverlayDoor], NO_BUTTON],
  ['asked behind the lock, it comes after the unlock', [shutOverlayDoor, ask, openOverlayDoor, pressYes], 1],
  ['a sign-out drops one that waits', [shutOverlayDoor, ask, dismissOverlays, openOverlayDoor], NO_BUTTON],
])('%s', async (_, steps, answer) => {
  for (const step of steps) await act(async () => step());
  expect(answered.mock.calls).toEqual([[answer]]);
  expect(screen.queryByText('Delete?')).toBeNull();
});

it('is not drawn above the lock', () => {
  shutOverlayDoor();
  ask();
  expect(screen.queryByText('Delete?')).toBeNull();
  dismissOverlays();
});
