/*
 * Checks that the global `appRoutes` is absent in a release and that its `open` waits for a lock
 * to go away.
 */
import { finishNavigationReadyPromise } from '@/navigation/gates';
import { navigateTo } from '@/navigation/navigationRef';
import { block, unblock } from '@/platform/uiBlockers';
import * as flags from '@/services/constants/flags';
import { wait } from '@/services/utils/wait';

import { offerRoutesByName, type RoutesByName } from './routesByName';

// The flag is a plain property of the mock, so a test can replace it.
jest.mock('@/services/constants/flags', () => ({ __esModule: true, isProdMode: false }));
jest.mock('@/navigation/navigationRef', () => ({ isTabScreen: () => false, navigateTo: jest.fn() }));

const page = globalThis as { appRoutes?: RoutesByName };

afterEach(() => {
  delete page.appRoutes;
  // Puts the flag back to false; otherwise the next test would find no `appRoutes`.
  jest.restoreAllMocks();
});

it('is missing in release builds', () => {
  jest.replaceProperty(flags, 'isProdMode', true);
  offerRoutesByName();
  expect(page.appRoutes).toBeUndefined();
});

it('opens nothing over the lock', async () => {
  // Navigation is reported ready first, so that only the lock can hold the route back.
  finishNavigationReadyPromise();
  block('lock');
  offerRoutesByName();
  const opening = page.appRoutes!.open('ChangePassword');
  await wait(5);
  expect(navigateTo).not.toHaveBeenCalled();

  unblock('lock');
  await opening;
  expect(navigateTo).toHaveBeenCalledWith('ChangePassword', undefined);
});
