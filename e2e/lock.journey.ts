/*
 * Covers the PIN lock over a signed-in session and the case where that session is no longer valid.
 * The first journey creates a PIN after an absence, later unlocks with it, and expects the screen
 * from before the absence both times. The second revokes the tokens before the app opens, and
 * expects the sign-in page without a PIN prompt.
 */
import assert from 'node:assert/strict';

import { journey } from './support/journey';
import { comeBackLater, pressKeys } from './support/lock';
import { signIn } from './support/signedIn';

journey(
  'a returning owner creates a PIN, later enters it, and finds the former screen again',
  async (app) => {
    const { page, open } = app;
    await signIn(app, { isUnlocked: true });
    await open(`?link=${encodeURIComponent('arvel://conditions')}`);
    const formerScreen = page.getByText('Пользовательское соглашение', { exact: true });
    await formerScreen.waitFor();

    await comeBackLater(page);
    await page.getByText('Create a PIN').waitFor();
    // Going back must not lead round the lock; the PIN still has to be created.
    await page.evaluate('history.back()');
    // A fifth digit belongs to the repetition.
    await page.keyboard.type('12341');
    await page.getByText('Repeat a PIN').waitFor();
    // With the 1 left over from above this makes 1235, which differs from 1234 in the last digit.
    await page.keyboard.type('235');
    await page.getByText("The PINs don't match").waitFor();
    await page.getByRole('button', { name: 'Try again' }).click();
    await page.getByText('Create a PIN').waitFor();
    await page.keyboard.type('24682468');
    await page.getByText(/Good (morning|afternoon|evening|night),\nВера/).waitFor();
    await formerScreen.waitFor();

    const stored = await page.evaluate(() => JSON.stringify({ ...localStorage }));
    // The word boundaries let 2468 pass inside a longer number, but not as a value of its own.
    assert.doesNotMatch(stored, /\b2468\b/, 'the digits must not be stored');

    await comeBackLater(page);
    await page.getByText('Weclome').waitFor();
    await pressKeys(page, '2469');
    await page.getByText('Wrong PIN').waitFor();
    await page.getByRole('button', { name: 'Try again' }).click();
    await pressKeys(page, '2468');
    await page.getByTestId('WELCOME').waitFor();
    await page.evaluate('history.back()');
    await formerScreen.waitFor();
  },
);

journey('a sign-in that turns out revoked at the start is not locked but ended', async (app) => {
  const { page, open, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 40\d/);
  // So short that the first request renews the token.
  await control('tokens', { lifeSeconds: 60 });
  await signIn(app);
  await control('tokens', { revoke: true });
  await open();
  await page.getByTestId('BOOTSTRAP_COVER').waitFor({ state: 'attached' });
  // The cover is first awaited as present: waiting only for its absence could succeed before it
  // had appeared.
  await page.getByTestId('BOOTSTRAP_COVER').waitFor({ state: 'detached' });
  await page.waitForURL(/\/auth\/login-by-phone/);
  assert.equal(await page.getByTestId('PIN_INPUT').count(), 0);
});
