/*
 * Enters the app from outside, by links and by pressed push notifications, and checks which screen
 * opens and what remains under it. Pushes are caught in the page first, then received, then
 * pressed, so `catchNotifications` has to come before the app opens. The three journeys cover a
 * guest, a locked app, and screens that are already open when a push is pressed.
 */
import assert from 'node:assert/strict';

import { communityProfileOfGuest, journey } from '../../support/journey';
import { comeBackLater, pressKeys } from '../../support/lock';
import { pressBack } from '../../support/passingSights';
import { catchNotifications, pressPush, receivePush } from '../../support/pushes';
import { signIn } from '../../support/signedIn';
import { startAt } from '../../support/startAt';

const context = { permissions: ['notifications'] };

journey(
  'a guest comes by a share link, and pushes lead them to the news or to the sign-in',
  async ({ page, open, expectConsoleErrors }) => {
    // Has to be declared before the app opens, because the errors expected for a guest may be
    // logged during the start.
    expectConsoleErrors(communityProfileOfGuest);
    await catchNotifications(page);
    await open('arvel://af-internal?deep_link_value=publications&deep_link_sub1=news-x12');
    await page.waitForURL(/\/news\/publication\/news-x12/);

    await receivePush(page, 'News', { type: 'news', entityId: 'news-winter' });
    await pressPush(page);
    await page.waitForURL(/\/news\/publication\/news-winter/);

    // Bonuses need an account, so the same press that opened a news item for the guest ends at the
    // sign-in here.
    await receivePush(page, 'Points', { type: 'bonuses' });
    await pressPush(page);
    await page.waitForURL(/\/auth\/login-by-phone/);
  },
  { context },
);

journey(
  'a link and a pressed push wait behind the lock',
  async (app) => {
    const { page, open, control } = app;
    await catchNotifications(page);
    // Signs in without `isUnlocked`, so the app asks for a new PIN and its repetition before it
    // follows the settings link. The same four digits open the lock later.
    await signIn(app);
    await open('arvel://settings');
    await page.getByText('Create a PIN').waitFor();
    await pressKeys(page, '2468');
    await page.getByText('Repeat a PIN').waitFor();
    await pressKeys(page, '2468');
    await page.waitForURL(/\/settings$/);

    // What opened too early would cover the keys, or be swept away when the greeting restores the screens.
    await comeBackLater(page);
    await page.waitForURL(/\/Lock$/);
    await receivePush(page, 'Your points', { type: 'bonuses' });
    await pressPush(page);
    // The wait is registered before the keys are pressed, since the response may arrive while the
    // last digit is being handled. The pattern contains the title of the push as it is encoded in
    // a URL.
    await Promise.all([page.waitForResponse(/Your%20points/), pressKeys(page, '2468')]);
    await page.waitForURL(/\/profile\/bonuses$/);

    const marks = await control<unknown[]>(
      'requests?operation=notifications.NotificationsApi.notificationControllerSetOpened',
    );
    // One press must be reported as opened once, even though the lock delayed its navigation.
    assert.equal(marks.length, 1);
  },
  { context },
);

journey(
  'a push about another thing gets a screen of its own, and one about the same leaves the form alone',
  async (app) => {
    const { page, texts } = app;
    await catchNotifications(page);
    await startAt(app, 'News');
    // Screens further down the stack may contain the same text, so hidden matches are dropped
    // before the first one is taken.
    const see = (text: string) =>
      page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor();
    const follow = async (data: Record<string, string>) => {
      await receivePush(page, '', data);
      await pressPush(page);
    };
    const link = (path: string) => ({ type: 'advertisement', url: `arvel://${path}` });

    // Each case holds two pushes and the text that identifies the screen of each. In the second
    // case, booking 70101 shows 'ARVEL X12' and 70102 shows 'LUNARO Y23'. Going back must show
    // 'ARVEL X12' again, which fails if the second push replaced the first screen.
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
      await follow(first);
      await see(firstText);
      await follow(second);
      await see(secondText);
      await pressBack(page);
      await see(firstText);
    }

    // A second copy of the booking would be found on the way back.
    const comment = page.getByLabel(texts.carService.additionalComments).filter({ visible: true });
    await comment.fill('Стук в подвеске');
    // The loop ended on booking 70101, so this push is about the screen that is already open. The
    // delivery screen is then put on top and left again, and the comment must still be in the
    // form.
    await follow(link('service/schedule/70101'));
    await follow(link('shop/order/config/delivery-method'));
    await see(texts.shop.createOrder.needAddress);
    await pressBack(page);
    assert.equal(await comment.inputValue(), 'Стук в подвеске');
  },
  { context },
);
