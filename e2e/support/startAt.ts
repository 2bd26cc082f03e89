import type { Page } from 'playwright-core';

import type { AppRouteName, AppRouteParams } from '@/navigation/routeParams';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import type { RoutesByName } from '@/shell/developer/routesByName';
import { policies } from '@sandbox/data/policies';

import { communityProfileOfGuest } from './journey';
import { fillStores, type Journey, type StoreEntries } from './phone';
import { type Account, type CallApi, createApiCaller, signIn } from './signedIn';

/** A global of the page. */
declare const appRoutes: RoutesByName;

export interface StartOptions {
  /** The first seeded user by default. */
  user?: Account | 'guest';
  store?: StoreEntries;
}

type RouteArguments<
  Name extends AppRouteName,
  Rest extends unknown[] = [],
> = undefined extends AppRouteParams[Name]
  ? [name: Name, params?: AppRouteParams[Name], ...rest: Rest]
  : [name: Name, params: AppRouteParams[Name], ...rest: Rest];

/**
 * Starts the app unlocked, skips everything that it may ask at start-up, and opens a route or a tab. Returns a function
 * that sends requests to the backend as that user.
 */
export async function startAt<Name extends AppRouteName>(
  app: Journey,
  ...[name, params, options = {}]: RouteArguments<Name, [options?: StartOptions]>
): Promise<CallApi> {
  const callApi = await prepareStart(app, options);
  await start(app, options);
  await openByName(app.page, name, params);
  return callApi;
}

/** Needs a running app. */
export const openRoute = <Name extends AppRouteName>(page: Page, ...[name, params]: RouteArguments<Name>) =>
  openByName(page, name, params);

export async function openByName(page: Page, name: string, params?: object): Promise<void> {
  await page.waitForFunction(() => 'appRoutes' in globalThis);
  await page.evaluate((route) => appRoutes.open(route.name, route.params), { name, params });
}

export const getRouteName = (page: Page): Promise<string | undefined> =>
  page.evaluate(() => appRoutes.getCurrentName());

/** Waits until this screen is on top. */
export const untilAt = (page: Page, name: AppRouteName) =>
  page.waitForFunction((wanted) => appRoutes.getCurrentName() === wanted, name);

export async function prepareStart(app: Journey, { user, store }: StartOptions): Promise<CallApi> {
  const isGuest = user === 'guest';
  const callApi = createApiCaller(
    app.sandboxUrl,
    isGuest ? undefined : await signIn(app, { user, isUnlocked: true }),
  );
  if (isGuest) app.expectConsoleErrors(communityProfileOfGuest);
  else await Promise.all(policies.map(({ id }) => callApi(`/users/v1/data-policy/${id}`, {})));

  await fillStores(app.page, { [`general:${GeneralStorageKeysEnum.IS_ONBOARDED}`]: true, ...store });
  return callApi;
}

/** Resolves when nothing covers the tabs. */
export async function start({ page, texts, open }: Journey, { user }: StartOptions): Promise<void> {
  await open();
  await page.getByTestId('TAB_NEWS').waitFor({ state: 'attached', timeout: 60_000 });
  // The tabs are already rendered while the splash screen covers them.
  await page.getByTestId('BOOTSTRAP_COVER').waitFor({ state: 'detached' });
  if (user !== 'guest') return;
  const notice = page.getByRole('dialog').filter({ hasText: texts.profile.authModal.title });
  await notice.getByRole('button', { name: texts.common.close }).last().click();
  await notice.waitFor({ state: 'hidden' });
}
