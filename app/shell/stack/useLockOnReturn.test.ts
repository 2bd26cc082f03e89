import { renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { withOverlay } from '@/platform/overlayRegistry';
import { block, isBlocked, unblock } from '@/platform/uiBlockers';

import { useLockOnReturn } from './useLockOnReturn';

let mockSteps: string[];

jest.mock('@/platform/push', () => ({ hasNotificationPermission: () => new Promise(() => undefined) }));
jest.mock('@/services/auth/useAuth', () => ({
  useAuth: () => ({
    isPinAuth: true,
    setPinExpiration: () => undefined,
    setIsPinAuth: () => undefined,
    checkIsPinExpired: (_: unknown, onExpired: () => void) => onExpired(),
  }),
}));
jest.mock('@/navigation/navigationRef', () => ({
  navigateTo: (name: string) => mockSteps.push(name),
}));
jest.mock('@/navigation/useNavigationPersistence', () => ({
  useNavigationPersistence: () => ({ saveNavigationState: async () => mockSteps.push('save') }),
}));

it.each([
  [undefined, ['dismiss', 'save', 'Lock']],
  // The welcome screen after an unlock: the route to return to is already saved.
  ['lock', ['Lock']],
  // The start-up and the sign-out end with a screen of their own, which would replace the lock screen.
  ['start', []],
  ['sign-out', []],
] as const)('returning after the unlock has expired, during %s: %j', async (covering, steps) => {
  mockSteps = [];
  if (covering) block(covering);
  void withOverlay('dismiss', () => () => undefined).then((answer) => mockSteps.push(answer));
  const subscribe = jest.spyOn(AppState, 'addEventListener');
  renderHook(() => useLockOnReturn());
  const change = subscribe.mock.lastCall![1];

  change('background');
  change('active');
  expect(isBlocked('lock')).toBe(steps.length > 0);
  await new Promise((resolve) => setTimeout(resolve, 0));
  expect(mockSteps).toEqual(steps);
  unblock(covering ?? 'lock');
});
