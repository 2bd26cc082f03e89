/*
 * Takes a new user from the sign-up form through setup steps 0 to 2 to a PIN, and compares what
 * the app shows with the requests that the sandbox recorded. The first journey opens a link early
 * and leaves its promise pending until the PIN exists, so the order of those steps matters. The
 * second starts directly at step 0 and deals with double taps and Back. Both find a step by the
 * index in its test id, which keeps equal button names on different steps apart.
 */
import assert from 'node:assert/strict';

import { findButton, whenNotBusy } from '../../support/buttons';
import { communityProfileOfGuest, journey } from '../../support/journey';
import { pressKeys, returnWhenLocked } from '../../support/lock';
import { openRoute, startAt } from '../../support/startAt';
import { pressBack } from '../../support/transients';

journey('a new user sets up the account in three steps and chooses a PIN', async (app) => {
  const { page, texts, open, control, expectConsoleErrors } = app;
  const { auth, common, profile } = texts;
  const step = (index: number) => page.getByTestId(`SETUP_ACCOUNT.${index}`);
  const button = (index: number, name: string) => whenNotBusy(findButton(step(index), name));
  const field = (label: string) => step(0).getByLabel(label, { exact: true });

  // The 400 that is forced on the profile PATCH further down also reaches the browser console, so
  // it is declared before it can happen.
  expectConsoleErrors(communityProfileOfGuest, /status of 400.*\/api\/profile/);
  await open('arvel://auth/sign-up');
  const signUp = {
    USERNAME: 'new.owner',
    PHONE: '9112223344',
    PASSWORD: 'Fresh-2026',
    PASSWORD_AGAIN: 'Fresh-2026',
  };
  for (const [name, text] of Object.entries(signUp)) await page.getByTestId(`${name}_INPUT`).fill(text);
  await page.getByTestId('PASSWORD_AGAIN_INPUT').press('Enter');
  await page.getByText('+7 (911) 222-33-44.').waitFor();
  // The form takes ten digits, 9112223344, while the sandbox is asked with the country digit in
  // front, 79112223344.
  await page
    .getByTestId('CODE_INPUT')
    .fill((await control<{ code: string }>('codes/last?phone=79112223344')).code);
  await page.getByRole('button', { name: 'Watch' }).click();
  const policies = page.getByTestId('POLICY_CONFIRMATION');
  // `all()` does not wait for elements. Without this wait it could return an empty list, and no
  // policy would be ticked.
  await policies.getByRole('checkbox').first().waitFor();
  for (const policy of await policies.getByRole('checkbox').all()) await policy.click();
  await policies.getByRole('button', { name: 'To accept' }).click();
  await page.getByRole('button', { name: auth.signup.continueSetup }).click();

  await field(profile.lastName).waitFor();
  assert.ok(await button(0, common.continue).isDisabled(), 'nothing has been changed');
  // A photo from the camera or the gallery means leaving the app, which must not lock it here.
  await returnWhenLocked(page);
  // Without a PIN, a link must not lead into the app.
  const link = openRoute(page, 'Garage');

  // Another user takes the username between the check and the save. The "about me" text is saved.
  await control('faults', {
    path: '/api/profile',
    method: 'PATCH',
    times: 1,
    status: 400,
    body: { code: 'already_exists' },
  });
  await field(auth.labels.username).fill('night.rider');
  await field(profile.lastName).fill('Новая');
  await field(profile.setup.aboutMe).fill('Первая машина');
  const refetch = page.waitForResponse(
    (response) => response.url().endsWith('/users/v1/profile') && response.request().method() === 'GET',
  );
  // The listener for the refetch is registered before this click, since a response that came
  // earlier would be missed.
  await button(0, common.continue).click();
  // `finished()` waits for the whole body and not just the headers, so the second save starts
  // after the profile has been received.
  await (await refetch).finished();
  await step(0).getByText(auth.errors.byLabel.usernameNotAvailable).waitFor();
  await field(auth.labels.username).fill('day.rider');
  const patch = page.waitForRequest(
    (request) => request.url().endsWith('/api/profile') && request.method() === 'PATCH',
  );
  await button(0, common.continue).click();
  // The rejected request saved neither field, so the last name has to be sent again together with
  // the new username.
  assert.deepEqual((await patch).postDataJSON(), { last_name: 'Новая', username: 'day.rider' });

  const radio = (name: string) => step(1).getByRole('radio', { name, exact: true });
  await radio(profile.lastnameAndName).click();
  assert.ok(await radio(profile.name).isDisabled(), 'there is no first name');
  await button(1, common.continue).click();

  await step(2).getByRole('button', { name: 'Советы' }).click();
  await button(2, profile.setup.complete).click();
  await page.getByText('Create a PIN').waitFor();
  const updates = await control<{ body: unknown }[]>('requests?operation=communityProfileV3ControllerUpdate');
  // The exact comparison fixes both count and order: step 1 sends the privacy type, then step 2
  // sends the tag with a background that this journey did not pick.
  assert.deepEqual(
    updates.map(({ body }) => body),
    [{ privacyType: 'full_name' }, { tags: ['tag-advice'], backgroundImageId: 'road-3683F6-bg' }],
  );

  await pressKeys(page, '2468');
  await page.getByText('Repeat a PIN').waitFor();
  await pressKeys(page, '2468');
  // The link has been pending since step 0. Awaiting it there would have blocked the journey,
  // because it may lead into the app only after the PIN is created.
  await link;
  await page.getByTestId('TAB_PROFILE').click();
  await page.getByTestId('PROFILE_SCREEN').getByText('Новая', { exact: true }).waitFor();
});

journey('two quick taps on "Skip" open one step, and Back still works', async (app) => {
  const { page, texts } = app;
  const skip = (step: number) =>
    page.getByTestId(`SETUP_ACCOUNT.${step}`).getByRole('button', { name: texts.common.skip });
  await startAt(app, 'SetupAccount', { step: 0 });

  await skip(0).click({ trial: true });
  // Both clicks run inside one script call, closer together than two Playwright clicks could be.
  // The trial click before them has checked that the button is ready, which raw DOM clicks do not
  // do.
  await skip(0).evaluate((button: HTMLElement) => [button.click(), button.click()]);
  await skip(1).waitFor();
  // A second navigation would leave two screens with the same test id.
  assert.equal(await page.getByTestId('SETUP_ACCOUNT.1').count(), 1);

  await pressBack(page);
  // Step 1 has to be gone before "Skip" is used again, or the next clicks could hit the screen
  // that is closing.
  await page.getByTestId('SETUP_ACCOUNT.1').waitFor({ state: 'detached' });
  await skip(0).click();
  await skip(1).click();
  await skip(2).waitFor();
});
