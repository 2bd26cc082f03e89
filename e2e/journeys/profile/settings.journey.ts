/*
 * Three journeys change a setting through the controls a user taps, in a browser that runs the app
 * against a sandbox backend: the language, the theme and the backend itself. Each starts on a
 * screen with startAt and then checks what is in force after the page has loaded again. Requests
 * that hang are injected where the app must go on without an answer.
 */
import assert from 'node:assert/strict';

import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { ru } from '@/services/texts/ru';
import { startSandbox } from '@sandbox/server';

import { communityProfileOfGuest, journey } from '../../support/journey';
import { fillStores } from '../../support/phone';
import { startAt } from '../../support/startAt';

journey('a new language is sent to the telematics platform, and applies without a response', async (app) => {
  const { page, texts, control } = app;
  const row = (name: string) => page.getByRole('button', { name, exact: true });
  await startAt(app, 'Settings');
  await row(texts.lang.lang).click();

  // The wait is registered before the tap, because a response that arrived before it would be
  // missed.
  const saved = page.waitForResponse(
    (response) =>
      response.url().endsWith('/zelto/account/language') && response.request().method() === 'PATCH',
  );
  await row(texts.lang.en).click();
  assert.deepEqual((await saved).request().postDataJSON(), { language: 'EN' });
  assert.equal(((await (await saved).json()) as { code: string }).code, '000000');

  // From here the platform does not answer a language change, so the page load below shows that
  // the app goes on without one.
  await control('faults', { path: '*/zelto/account/language', method: 'PATCH', kind: 'hang' });
  await Promise.all([page.waitForEvent('load'), row(texts.lang.ru).click()]);
  // The name comes from the Russian table itself, so finding it proves that the new language is in
  // use.
  await page.getByRole('button', { name: ru.profile.settings }).waitFor({ timeout: 60_000 });
});

journey(
  'a theme applies at once and is still selected after a restart',
  async (app) => {
    const { page, texts, open } = app;
    const radio = (name: string, checked?: boolean) => page.getByRole('radio', { name, checked });
    const { darkMode } = texts.system.themeConfig;
    const { neon } = texts.system.effectsTheme;
    await startAt(app, 'ThemeConfig');
    const getTextColor = () => page.getByText(neon).evaluate((text) => getComputedStyle(text).color);

    const colorInLight = await getTextColor();
    await radio(darkMode).click();
    await radio(neon).click();
    // The colour below is read once, without a retry, so the theme must be selected first.
    await radio(neon, true).waitFor();
    assert.notEqual(await getTextColor(), colorInLight);

    await open('arvel://settings/theme');
    await radio(darkMode, true).waitFor({ timeout: 60_000 });
    await radio(neon, true).waitFor();
  },
  { theme: 'light' },
);

journey(
  'switching the backend signs out, even without a response to the sign-out, and restarts the app',
  async (app) => {
    const { page, texts, control, expectConsoleErrors } = app;
    const other = await startSandbox({ port: 0, quiet: true });
    try {
      // An init script runs again at every page load, so the second address also holds after the
      // restart.
      await page.addInitScript(
        `Object.assign(appSettings, { REACT_SIT_API_URL: '${other.url}', REACT_SIT_WS_URL: '${other.url}' })`,
      );
      expectConsoleErrors(communityProfileOfGuest);
      await startAt(app, 'Settings');
      await control('faults', { path: '*logout*', kind: 'hang' });

      const otherBackendRequest = page.waitForRequest((request) => request.url().startsWith(other.url), {
        timeout: 60_000,
      });
      const toggle = page.getByRole('switch', { name: texts.profile.envSwitch });
      await toggle.click();
      await otherBackendRequest;
      // The sign-out request still hangs, so the token must have been removed without its answer.
      assert.equal(await page.evaluate(() => localStorage.getItem('profile:refresh_token')), null);

      await fillStores(page, { [`general:${GeneralStorageKeysEnum.IS_ONBOARDED}`]: true });
      await app.open('arvel://settings');
      await page
        .getByRole('switch', { name: texts.profile.envSwitch, checked: true })
        .waitFor({ state: 'attached', timeout: 60_000 });
    } finally {
      // Leaving the app ends its requests to the second sandbox before that server closes.
      await page.goto('about:blank');
      await other.close();
    }
  },
);
