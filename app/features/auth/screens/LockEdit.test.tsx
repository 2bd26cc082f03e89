import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { storage } from '@/services/storage/storage';
import type { ActionModalOptions } from '@/ui/kit/actionModal/actionModalTypes';
import { ActionCallbackContext } from '@/ui/kit/actionModal/useActionCallback';

import { LockEdit } from './LockEdit';

const mockGoBack = jest.fn();
jest.mock('@/navigation/useAppNavigation', () => ({
  useAppNavigation: () => ({ goBack: mockGoBack, isFocused: () => true }),
}));

// The real hash is slow.
jest.mock('../pin/pinHash', () => ({
  hashPin: async (pin: string) => `hash of ${pin}`,
  isPinRight: async (pin: string, record: string) => record === `hash of ${pin}`,
}));

const titles: (string | undefined)[] = [];
const showActionModal = async (options: ActionModalOptions) => {
  titles.push(options.title);
  options.onClose?.();
  return { ok: true };
};

const enter = (pin: string) =>
  act(async () => {
    for (const digit of pin) fireEvent.press(screen.getByRole('button', { name: digit }));
    await new Promise(setImmediate);
  });

const wrong = 'Wrong PIN';
const different = "The PINs don't match";

test.each([
  { entries: ['1111', '2222', '2222'], messages: [], pin: '2222' },
  { entries: ['3333', '1111', '2222', '2223', '4444', '4444'], messages: [wrong, different], pin: '4444' },
  { entries: ['1111', '2222'], messages: [], pin: '1111' },
  // The new PIN is not accepted as the old one.
  { entries: ['2222', '2222', '2222'], messages: [wrong, wrong, wrong], pin: '1111' },
])('after $entries the PIN is $pin', async ({ entries, messages, pin }) => {
  titles.length = 0;
  mockGoBack.mockReset();
  storage.pincode.set('hash of 1111');
  render(
    <ActionCallbackContext value={{ showActionModal }}>
      <LockEdit />
    </ActionCallbackContext>,
  );
  for (const entry of entries) await enter(entry);

  expect(titles).toEqual(messages);
  expect(storage.pincode.get()).toBe(`hash of ${pin}`);
  expect(mockGoBack).toHaveBeenCalledTimes(pin === '1111' ? 0 : 1);
});
