/*
 * Enters the app from outside, by links and by pushes, and checks which screen opens, when it may
 * open and where Back leads. A link goes through `open`, while a push needs `mockNotifications`
 * first, then `receivePush` and `tapPush`. The journeys vary the state that the entry meets: a
 * guest, a locked app, policies not yet accepted, or a form that is being filled in.
 */
import assert from 'node:assert/strict';

import { users } from '@sandbox/data/users';

import { communityProfileOfGuest, journey } from '../../support/journey';
import { createPin, pressKeys, returnWhenLocked } from '../../support/lock';
import { mockNotifications, receivePush, tapPush } from '../../support/pushes';
import { signIn } from '../../support/signedIn';
import { getRouteName, startAt, untilAt } from '../../support/startAt';
import { pressBack } from '../../support/transients';

/**
 * Notifications are permitted from the start for the journeys that receive pushes, so no
 * permission prompt has to be answered.
 */
const context = { permissions: ['notifications'] };

journey(
  'a guest opens a share link, a push about news, and a push that needs a sign-in',
  async ({ page, open, expectConsoleErrors }) => {
    expectConsoleErrors(communityProfileOfGuest);
    await mockNotifications(page);
    // `deep_link_value` selects the kind of screen and `deep_link_sub1` gives the id, so this link
    // ends at `/news/publication/news-x12`.
    await open('arvel://af-internal?deep_link_value=publications&deep_link_sub1=news-x12');
    await page.waitForURL(/\/news\/publication\/news-x12/);

    await receivePush(page, 'News', { type: 'news', entityId: 'news-winter' });
    await tapPush(page);
    await page.waitForURL(/\/news\/publication\/news-winter/);

    // The same kind of push opens the bonuses for a signed-in user, but a guest has to land on the
    // sign-in form.
    await receivePush(page, 'Points', { type: 'bonuses' });
    await tapPush(page);
    await page.waitForURL(/\/auth\/login-by-phone/);
  },
  { context },
);

journey(
  'a link, a tapped push and the notice of a new version are shown only after the PIN',
  async (app) => {
    const { page, open, texts, control } = app;
    await mockNotifications(page);
    await signIn(app);
    // The fault serves as a stub here: it answers with status 200 and a version high enough to
    // bring up the update notice. It must be set before the app opens and asks.
    await control('faults', { path: '*/actual-versions', status: 200, body: [{ version: '99.0.0' }] });
    await open('arvel://settings');
    await page.getByText('Create a PIN').waitFor();
    await pressKeys(page, '2468');
    await page.getByText('Repeat a PIN').waitFor();
    await pressKeys(page, '2468');
    await page.waitForURL(/\/settings$/);
    await page.getByRole('dialog').filter({ hasText: texts.updateModal.title }).waitFor();

    // A screen that opens before the unlock would cover the PIN keys, or be lost when the unlock restores the screens.
    await returnWhenLocked(page);
    await page.waitForURL(/\/Lock$/);
    await receivePush(page, 'Your points', { type: 'bonuses' });
    await tapPush(page);
    // The report about the opened push carries the title in its URL. Waiting begins before the PIN
    // is typed, because the report may leave as soon as the app unlocks.
    await Promise.all([page.waitForResponse(/Your%20points/), pressKeys(page, '2468')]);
    await page.waitForURL(/\/profile\/bonuses$/);

    const openedReports = await control<unknown[]>(
      'requests?operation=notifications.NotificationsApi.notificationControllerSetOpened',
    );
    // Handling the tap both before and after the unlock would report the push twice.
    assert.equal(openedReports.length, 1);
  },
  { context },
);

journey(
  'a push opens a new screen for other data, and keeps an open form for the same data',
  async (app) => {
    const { page, texts } = app;
    await mockNotifications(page);
    await startAt(app, 'News');
    // Screens beneath the current one may still be in the page, so hidden matches are filtered out
    // before the first is taken.
    const waitForText = (text: string) =>
      page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor();
    const openByPush = async (data: Record<string, string>) => {
      await receivePush(page, '', data);
      await tapPush(page);
    };
    const link = (path: string) => ({ type: 'advertisement', url: `arvel://${path}` });

    // Each case holds a push with its text, then a push to the same kind of screen with other data
    // and its text. `as const` keeps the tuples, so the loop can destructure them with exact
    // types.
    const cases = [
      [
        link('community/profile/people-list/1'),
        'Команда ARVEL',
        { type: 'community_followers' },
        'Анна на Y25',
      ],
      [link('service/schedule/70101'), 'ARVEL X12', link('service/schedule/70102'), 'LUNARO Y23'],
    ] as const;
    for (const [first, firstText, second, secondText] of cases) {
      await openByPush(first);
      await waitForText(firstText);
      await openByPush(second);
      await waitForText(secondText);
      // Back must show the first data again, which proves that the second screen was added on top
      // and did not replace it. The last case leaves the booking form of car 70101 open for the
      // steps below.
      await pressBack(page);
      await waitForText(firstText);
    }

    // If the push opened a second copy of the booking form, Back would show an empty comment.
    const comment = page.getByLabel(texts.carService.additionalComments).filter({ visible: true });
    await comment.fill('Стук в подвеске');
    await openByPush(link('service/schedule/70101'));
    // A different screen now covers the form, so a single Back has to reveal the typed comment.
    await openByPush(link('shop/order/config/delivery-method'));
    await waitForText(texts.shop.createOrder.needAddress);
    await pressBack(page);
    assert.equal(await comment.inputValue(), 'Стук в подвеске');
  },
  { context },
);

journey('a link opens our own web pages inside the app, and other sites in the browser', async (app) => {
  const { page, open, texts, sandboxUrl } = app;
  const toPage = (address: string) => `arvel://web-view/modal/${encodeURIComponent(address)}/x`;
  // `window.open` is replaced by a recorder before the app loads, so an address sent to the
  // browser ends up in `opened` and no window appears.
  await page.addInitScript('globalThis.opened = []; window.open = (address) => void opened.push(address)');
  await page.route('https://*.example*/**', (route) => route.fulfill({ body: 'Club' }));

  // Links in posts open inside the app after a confirmation.
  await startAt(app, 'CommunityPostDetail', { id: 'post-links' });
  await page.getByText('сайт клуба').press('Enter');
  await page.getByRole('button', { name: texts.common.continue }).click();
  await untilAt(page, 'WebViewModal');
  // An empty list shows that the confirmed link stayed in the app and was not also handed to the
  // browser.
  assert.deepEqual(await page.evaluate('opened'), []);

  await open(toPage('https://stranger.example/sign-in'));
  await page.waitForFunction("opened[0] === 'https://stranger.example/sign-in'");
  assert.notEqual(await getRouteName(page), 'WebViewModal');

  await open(toPage(`${sandboxUrl}/pages/privacy`));
  await untilAt(page, 'WebViewModal');
});

journey('a link to the map of dealers cannot set the screen that opens after a pick', async (app) => {
  const { page, open } = app;
  await startAt(app, 'News');
  // The link carries a screen name as a parameter. The dealer's button must ignore it and open the
  // details, not `Logout`.
  await open('arvel://dealerLocator?backPickerToScreen=Logout&dealerPointId=4202');
  await page.getByTestId('DEALER_CARD').getByRole('button', { name: 'Details' }).click();
  await untilAt(page, 'DealerDetails');
});

journey(
  'after a first start by a link that needs an account, Back leads to the tabs, not the onboarding',
  async (app) => {
    const { page, open, texts, expectConsoleErrors } = app;
    expectConsoleErrors(communityProfileOfGuest);
    // The app starts directly by the link, without `startAt`, so the onboarding could remain
    // beneath the screens opened later.
    await open('arvel://documents');
    await page
      .getByTestId('SIGN_IN_OFFER')
      .getByRole('button', { name: texts.onboarding.modal.submitText })
      .click();
    const form = page.getByTestId('LOGIN_BY_PHONE');
    await form.getByTestId('PHONE_INPUT').fill(users[0]!.phone);
    await form.getByTestId('PASSWORD_INPUT').fill(users[0]!.password);
    await page.keyboard.press('Enter');
    await page.getByText('Create a PIN').waitFor();
    await createPin(page);
    await untilAt(page, 'Documents');
    await page.getByTestId('BACK_BUTTON').filter({ visible: true }).click();
    // Waiting for `detached` is stricter than for hidden: an onboarding that is merely covered
    // would fail.
    await page.getByTestId('ONBOARDING_SCREEN').waitFor({ state: 'detached' });
  },
);

journey(
  'a tapped push opens its screen only after the policies are accepted',
  async (app) => {
    const { page, open } = app;
    await mockNotifications(page);
    // The second user still has policies to accept, and `isUnlocked` keeps the PIN out of the way.
    await signIn(app, { user: users[1], isUnlocked: true });
    await open();
    await page.getByRole('button', { name: 'Watch' }).click();
    const screen = page.getByTestId('POLICY_CONFIRMATION');
    await screen.waitFor();
    await receivePush(page, 'Your points', { type: 'bonuses' });
    // The response shows that the tap was already processed while the policies were on the screen,
    // so the target has to be kept until they are accepted.
    await Promise.all([page.waitForResponse(/Your%20points/), tapPush(page)]);

    await screen.getByRole('checkbox', { name: 'Bonuses' }).click();
    await screen.getByRole('button', { name: 'To accept' }).click();
    await untilAt(page, 'Bonuses');
    await screen.waitFor({ state: 'detached' });
  },
  { context },
);
