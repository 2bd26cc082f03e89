/*
 * Checks bonuses, certificates, privileges, gifts and the QR codes that users share. The journeys
 * set up failures through the sandbox, act on the page and wait for what the screen shows, or
 * count the requests that were recorded. The QR test works differently: it takes screenshots of
 * the codes, decodes them and follows the result. It calls withApp itself, because it needs a
 * separate app for each theme and one more to open the invitation.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator } from 'playwright-core';
import { decodeQR } from 'qr/decode.js';

import { users } from '@sandbox/data/users';

import { findButton, whenNotBusy } from '../../support/buttons';
import { communityProfileOfGuest, journey, withApp } from '../../support/journey';
import { openRoute, startAt, untilAt } from '../../support/startAt';

/** Counts all overlays that are added to the page, however briefly. */
const COUNT_OVERLAYS = `{
  globalThis.overlays = new Set();
  new MutationObserver(() =>
    document.querySelectorAll('[data-testid=CERTIFICATE_OVERLAY]').forEach((overlay) => overlays.add(overlay)),
  ).observe(document, { childList: true, subtree: true });
}`;

journey(
  'a user reads all bonuses, sees a new certificate announced once, and activates it after a refusal',
  async (app) => {
    const { page, texts, control, expectConsoleErrors } = app;
    const { certificates, common, bonuses } = texts;
    expectConsoleErrors(/(status of 400|net::ERR_).*\/activate/, /Error activating the certificate/);
    // An init script runs before the scripts of the page, so it must be added before the start to
    // see the first overlay. The set holds each element once, although the observer finds it again
    // at every change.
    await page.addInitScript(COUNT_OVERLAYS);
    await startAt(app, 'Bonuses');
    // Screens underneath may stay in the page with buttons of the same name, so hidden ones are
    // left out.
    const button = (name: string) => whenNotBusy(findButton(page, name)).filter({ visible: true });
    const entries = page.getByTestId('BONUS_ENTRY');
    const screen = page.getByTestId('CERTIFICATES');

    // nth counts from zero: the first press must bring the 20th entry, the second the 25th.
    for (const last of [19, 24]) {
      await button(common.showMore).click();
      await entries.nth(last).waitFor();
    }
    await entries.last().getByText(bonuses.cardLabels.account_registration).waitFor();
    // With all entries loaded there is nothing more to show, so the button must be gone.
    assert.equal(await button(common.showMore).count(), 0);

    await button(certificates.title).click();
    await page.waitForFunction('overlays.size === 1');
    await page.getByTestId('CERTIFICATE_OVERLAY').waitFor({ state: 'detached' });
    // Leaving and opening the screen again gives the announcement a chance to repeat. The count at
    // the end of the journey would then be 2.
    await button(common.back).click();
    await screen.waitFor({ state: 'detached' });
    await button(certificates.title).click();
    await screen.getByText('CERT-3000').waitFor();
    // Scrolls the row of cards sideways, so that another certificate becomes the current one and
    // the code of the first leaves the screen.
    await screen.getByTestId('CERTIFICATE_CARDS').evaluate((cards) => (cards.scrollLeft = 208));
    await screen.getByText('CERT-3000').waitFor({ state: 'detached' });

    await button(certificates.activate).click();
    // Limited to the activation form, because the button that opened it has the same name.
    const activate = whenNotBusy(
      page.getByTestId('CERTIFICATE_ACTIVATION').getByRole('button', { name: certificates.activate }),
    );
    // Pressed before a car is chosen, to get the message about the required field.
    await activate.click();
    await page.getByText(texts.about.thisFieldRequired).waitFor();
    // Each of the three cars has a picture of its own.
    await page.getByRole('radio').locator('img').nth(2).waitFor();
    await page.getByRole('radio', { name: 'XAVX14A22K0000103' }).click();
    // A late scroll event can arrive when the cards are covered and have no position.
    await screen.getByTestId('CERTIFICATE_CARDS').dispatchEvent('scroll');
    // The refusal applies once, and its message must appear before the next fault is set, so that
    // each press meets the fault meant for it.
    await control('faults', { path: '*/activate', method: 'POST', status: 400, times: 1 });
    await activate.click();
    await page.getByText(texts.errorBoundary.title).waitFor();
    // The certificate is activated, but the response is lost.
    await control('faults', { path: '*/activate', method: 'POST', kind: 'drop-response', times: 1 });
    // The form has to close although no answer arrives, as the server has already done the
    // activation.
    await activate.click();

    await page.getByTestId('CERTIFICATE_ACTIVATION').waitFor({ state: 'detached' });
    // Wait until the cards have measured themselves again.
    await page.waitForTimeout(500);
    await button(certificates.signUpTo).waitFor();
    await screen.getByText('ARVEL X14').waitFor();
    assert.equal(await page.evaluate('overlays.size'), 1);
  },
);

journey('a user without certificates sees a message', async (app) => {
  const { page, texts } = app;
  await startAt(app, 'Certificates', undefined, { user: users[1] });
  await page.getByText(texts.certificates.none).waitFor();
  // count does not wait, so it comes after the message. Earlier it could be 0 just because the
  // screen was still loading.
  assert.equal(await page.getByRole('button', { name: texts.certificates.activate }).count(), 0);
});

journey('the code of a privilege is issued with one request', async (app) => {
  const { page, texts, control } = app;
  await startAt(app, 'Privileges');
  const open = () => page.getByTestId('PRIVILEGES').getByTestId('PRIVILEGE.privilege-1').click();
  // The accessible name of the picture is the code itself, twelve digits, which lets the test read
  // it without decoding the bars.
  const barcode = page.getByTestId('PRIVILEGE_CODE').getByRole('img', { name: /^\d{12}$/ });
  assert.ok(await page.getByTestId('PRIVILEGE.privilege-3').isDisabled());

  await open();
  // getAttribute waits for the picture, so the requests are counted after the code has arrived.
  const code = await barcode.getAttribute('aria-label');
  assert.equal(
    (await control<unknown[]>('requests?path=/users/v1/privilege/privilege-1')).filter(isRead).length,
    1,
  );

  await page.getByRole('button', { name: texts.common.back }).filter({ visible: true }).click();
  await barcode.waitFor({ state: 'detached' });
  await open();
  // The reopened screen must show the same code as before, not a newly issued one.
  assert.equal(await barcode.getAttribute('aria-label'), code);
});

/**
 * Other methods on the same path, such as a preflight OPTIONS, must not count as a request for the
 * code.
 */
const isRead = (request: unknown) => (request as { method: string }).method === 'GET';

/** Some codes take seconds to decode on a busy machine. */
const TIMEOUT_MS = 5000;

/** Rejects a light code on a dark background: the decoder reads it, but simple scanners do not. */
async function scan(code: Locator): Promise<string> {
  // The screenshot goes back into the page as a data address, so that the browser turns the PNG
  // into pixels. They return as a plain array and become bytes again for the decoder.
  const picture = `data:image/png;base64,${(await code.screenshot()).toString('base64')}`;
  const { width, height, data } = await code.page().evaluate(async (address) => {
    const image = Object.assign(new Image(), { src: address });
    await image.decode();
    const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d')!;
    canvas.drawImage(image, 0, 0);
    return {
      width: image.width,
      height: image.height,
      data: [...canvas.getImageData(0, 0, image.width, image.height).data],
    };
  }, picture);
  const getBrightness = (x: number, y: number) => {
    // Each pixel takes four bytes, row by row. In a picture 300 wide, the point (18, 18) starts at
    // 4 * (18 * 300 + 18) = 21672. The sum of red, green and blue runs from 0 to 765, and alpha is
    // left out.
    const start = 4 * (y * width + x);
    return data.slice(start, start + 3).reduce((sum, channel) => sum + channel, 0);
  };
  // Compares a point beside the code with one in the frame of its first corner.
  assert.ok(getBrightness(8, Math.round(height / 2)) > getBrightness(18, 18), 'the code is light on dark');
  return decodeQR({ width, height, data: Uint8Array.from(data) }, { timeLimit: TIMEOUT_MS });
}

test(
  'QR codes of links can be scanned in both themes, and an invitation opens a sign-up with its code',
  { timeout: 240_000 },
  async () => {
    // The set merges equal links. One entry after both themes means that each code was read and
    // gave the same invitation.
    const links = new Set<string>();
    for (const theme of ['light', 'dark'] as const) {
      await withApp(
        async (app) => {
          await startAt(app, 'QrCode');
          const box = app.page.getByTestId('INVITATION_CODE');
          // A trial click waits until the button could be pressed, but does not press it. The
          // screenshot is then taken of a screen that is ready.
          await box.getByRole('button', { name: app.texts.common.share }).click({ trial: true });
          links.add(await scan(box));

          await openRoute(app.page, 'StockCarShare', { vehicleId: 'vehicle-12-2', title: 'ARVEL X12' });
          // The decoded text must parse as a URL, and the vehicle has to survive in its parameter.
          const carLink = new URL(await scan(app.page.getByTestId('STOCK_SHARE.CODE')));
          assert.equal(carLink.searchParams.get('deep_link_sub1'), 'vehicle-12-2');
        },
        // Lunaro has the paler accent, which has less contrast.
        { theme, brand: 'lunaro', name: `invitation ${theme}` },
      );
    }
    const [link = ''] = links;
    assert.equal(links.size, 1);

    // A new app opens the decoded link directly, without a signed-in start, as an invited person
    // would.
    await withApp(async ({ page, open, expectConsoleErrors }) => {
      expectConsoleErrors(communityProfileOfGuest);
      await open(link);
      await page.getByTestId('SIGN_UP').getByText('invite-1c0001').waitFor();
    });
  },
);

journey('the gifts screen retries failed certificates, and links to the rules and the shop', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 500.*certificates/);
  await startAt(app, 'Profile');
  const gifts = page.getByTestId('PROFILE_SCREEN').getByText(texts.zez.myGifts);
  const screen = page.getByTestId('BONUSES');

  // The request and its one retry.
  await control('faults', { path: '*/certificates', method: 'GET', times: 2, status: 500 });
  let failures = 0;
  // The counter rises only for a 500, so the wait ends at the second failure. It starts along with
  // the click, so that the first one is not missed.
  await Promise.all([
    page.waitForResponse((response) => response.status() === 500 && ++failures === 2),
    gifts.click(),
  ]);
  await screen.getByTestId('BACK_BUTTON').click();
  await screen.waitFor({ state: 'detached' });
  // Both faults are used up by now, so opening the screen again must load the certificates.
  await gifts.click();
  await screen.getByRole('button', { name: texts.certificates.title }).waitFor();

  await screen.getByText(texts.bonuses.howSpend).click();
  await page.getByText(texts.bonuses.readRules).click();
  await untilAt(page, 'WebViewModal');
  // The dialog with the link to the rules must not stay above the web view. It is opened again
  // further down to reach the shop.
  await page.getByRole('dialog').filter({ hasText: texts.bonuses.modalText }).waitFor({ state: 'hidden' });
  await page.getByRole('button', { name: texts.common.close }).last().click();
  await screen.getByText(texts.bonuses.howSpend).click();
  await page.getByRole('button', { name: texts.bonuses.goToShop }).click();
  await untilAt(page, 'Shop');
});
