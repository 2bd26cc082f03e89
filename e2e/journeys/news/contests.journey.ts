/*
 * Checks the winners of a finished contest, the offer to sign in for guests, and the way an
 * application takes through refusals and lost answers. The last journey moves the end date through
 * `control` while the form stays open. It finishes by reading the stored application through the
 * API, so the state of the page is compared with what has arrived.
 */
import assert from 'node:assert/strict';

import type { ContestApplicationBody, ContestResponse } from '@/api/users/contestRecords';
import { isoFromNow } from '@sandbox/data/dates';

import { untilDisabled, whenNotBusy } from '../../support/buttons';
import { journey } from '../../support/journey';
import { startAt, untilAt } from '../../support/startAt';

journey('a contest shows five of its six winners, and all of them in a sheet', async (app) => {
  const { page, texts } = app;
  await startAt(app, 'ContestDetail', { id: 'contest-quiz' });
  const fifth = page.getByRole('button', { name: 'Лесков Олег' });
  assert.ok(await fifth.isDisabled(), 'a winner without a community profile must not react to taps');
  // `count` does not wait. It must follow the check of the fifth winner, which does wait, because
  // on a page still loading the sixth would be missing as well.
  assert.equal(await page.getByText('Снегирёва Яна').count(), 0);

  await page.getByText(texts.contests.showWinnersList).tap();
  const sheet = page.getByRole('dialog');
  await sheet.getByText('Снегирёва Яна').waitFor();
  await sheet.getByText('Озёрная Рита').tap();
  await page.waitForURL(/community\/profile\/member-rita/);
  await untilAt(page, 'CommunityProfile');
});

journey('a guest must sign in before filling in a contest application', async (app) => {
  const { page, texts } = app;
  await startAt(app, 'ContestDetail', { id: 'contest-route' }, { user: 'guest' });
  await page.getByRole('button', { name: texts.common.book }).tap();
  await page.getByTestId('SIGN_IN_OFFER').waitFor();
});

journey('a contest application is refused after the end date, and can then be sent again', async (app) => {
  const { page, texts, control } = app;
  const id = 'contest-route';
  const callApi = await startAt(app, 'ContestDetail', { id });
  await page.getByRole('button', { name: texts.common.book }).tap();

  const form = page.getByTestId('CONTEST_REGISTRATION');
  const link = form.getByLabel(texts.contests.linkToPost);
  const send = form.getByRole('button', { name: texts.about.send });
  await link.fill('example.com/post');
  await form.getByText(texts.system.validation.invalidLinkFormat).waitFor();
  // A scheme in capital letters has to be accepted, while the link without a scheme was refused
  // above.
  await link.fill('HTTPS://example.com/post');
  await form.getByRole('button', { name: texts.manual.model }).tap();
  await page.getByText('Y25', { exact: true }).tap();

  await form.getByRole('button', { name: texts.carService.dealer }).tap();
  await page.getByTestId('DEALERS_LIST').getByPlaceholder(texts.common.search).tap();
  await page.getByRole('button', { name: texts.dealers.picker.pickDealer }).first().tap();
  await form.getByRole('button', { name: `${texts.carService.dealer}, ` }).waitFor();

  // The consent is still missing.
  await untilDisabled(send);
  await form.getByRole('checkbox').tap({ position: { x: 12, y: 20 } });

  app.expectConsoleErrors(
    /status of 400/,
    /net::ERR_.*contest/,
    /status of 409/,
    /Error when entering the contest/,
  );
  // The contest ends behind the open form, so the refusal can only come with the answer to the
  // sending, and the form must stay usable.
  await control('contests', { id, dateEnd: isoFromNow(-1) });
  await send.tap();
  await form.getByText(`${texts.errorBoundary.title} Приём заявок завершён.`).waitFor();
  await control('contests', { id, dateEnd: isoFromNow(1) });
  // The application is saved but its answer is lost, and the next request for the contest fails
  // too. The page cannot tell at once whether the application has arrived.
  await control('faults', { path: '*/save-application', kind: 'drop-response', times: 1 });
  await control('faults', { path: `*/contest/${id}`, kind: 'drop', times: 1 });
  await whenNotBusy(send).tap();
  // The contest screen below refetches, because the application may have arrived.
  await page.getByText(texts.contests.applicationSend).waitFor({ state: 'attached' });
  // The application already exists, so sending it again meets the conflict with status 409. That
  // must count as sent and lead back to the contest.
  await whenNotBusy(send).tap();
  await untilAt(page, 'ContestDetail');
  await untilDisabled(page.getByRole('button', { name: texts.contests.applicationSend }));

  const { applications } = await callApi<ContestResponse>(`/users/v1/contest/${id}`);
  const [{ data }] = applications as [ContestApplicationBody];
  assert.deepEqual(
    [data.lastName, data.phoneNumber, data.carModel],
    ['Дорожная', '+7 (900) 000-00-01', { name: 'Y25', id: '2' }],
  );
  // The first dealer of the list was picked, whichever it is, so only the form of its id is
  // checked.
  assert.match(data.dealerPointId, /^\d+$/);
});
