import { renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { allowAutoNavigation, isAutoNavigationAllowed } from '@/navigation/gates';
import { askThroughOverlayDoor } from '@/platform/overlayDoor';
import { block } from '@/platform/uiBlockers';

import { useLockOnReturn } from './useLockOnReturn';

let mockSteps: string[];

jest.mock('@/platform/push', () => ({ hasNotificationPermission: () => new Promise(() => undefined) }));
jest.mock('@/services/auth/useAuth', () => ({
  useAuth: () => ({
    isAuth: true,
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
  ['start', ['dismiss']],
  ['sign-out', ['dismiss']],
] as const)(
  'a late return under the cover %s holds the outside back and leads to %j',
  async (covering, steps) => {
    mockSteps = [];
    allowAutoNavigation();
    if (covering) block(covering);
    void askThroughOverlayDoor('dismiss', () => () => undefined).then((answer) => mockSteps.push(answer));
    const subscribe = jest.spyOn(AppState, 'addEventListener');
    renderHook(() => useLockOnReturn(true));
    const change = subscribe.mock.lastCall![1];

    change('background');
    change('active');
    expect(isAutoNavigationAllowed()).toBe(false);
    await new Promise((resolve) => setTimeout(resolve, 0));
    expect(mockSteps).toEqual(steps);
  },
);
