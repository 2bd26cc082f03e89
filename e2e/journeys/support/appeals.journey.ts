/*
 * Follows an appeal from a badly rated visit through filing, answer and rating, and covers the
 * failures on the way. The journeys act in the browser and use `control` to plant faults, add
 * replies of the dealer and read what the sandbox has stored. Comparing the screen with that
 * stored state is what reveals a request that was saved twice or not at all. A fault of kind
 * `drop-response` loses the answer to a request, while a status of 200 with `ErrorInfo` is a
 * refusal inside a successful response. Expected console errors are declared before the steps that
 * cause them.
 */
import assert from 'node:assert/strict';

import type { Appeal } from '@sandbox/data/appeals';
import { VISIT_TO_RATE_ID } from '@sandbox/data/service/service';
import { users } from '@sandbox/data/users';

import { untilDisabled, whenNotBusy } from '../../support/buttons';
import { getMiddle, getTouchscreen } from '../../support/fingers';
import { choose, closeDialog, findPicker } from '../../support/forms';
import { type Journey, journey } from '../../support/journey';
import { catchMarketingFields } from '../../support/marketing';
import { setOnline } from '../../support/network';
import { pickDealer } from '../../support/pickDealer';
import { setGrade } from '../../support/setGrade';
import { raiseSheet } from '../../support/sheets';
import { openRoute, startAt, untilAt } from '../../support/startAt';
import { findSurveyParts } from '../../support/surveys';
import { waitForTransient } from '../../support/transients';

/**
 * The id is compared strictly with a number, so the string '9010' would find nothing. The `!` only
 * silences the type checker: for an unknown id the callers fail when they read a property of
 * undefined.
 */
const findAppeal = async ({ control }: Journey, id: number) =>
  ((await control('appeals')) as Appeal[]).find(({ FeedbackId }) => FeedbackId === id)!;

/**
 * Call this while the chat shows the request for a rating. Its disappearance is the proof that the
 * chat has closed; if it was not shown, the wait would pass at once and prove nothing.
 */
async function leaveChat({ page, texts }: Journey) {
  await page.getByTestId('BACK_BUTTON').filter({ visible: true }).last().click();
  await page.getByText(texts.appeals.giveRating).first().waitFor({ state: 'detached' });
}

/** Rates a visit with low grades, which offers an appeal, and opens the form of the appeal. */
async function rateVisitBadly(app: Journey) {
  const { page, texts, control, expectConsoleErrors } = app;
  const { dialog, save, slider, textbox, tick, readBodies } = findSurveyParts(app);
  // The two planted failures of the survey cause the first two errors, a 503 and a lost
  // connection. The third pattern covers the message about the CSI form.
  expectConsoleErrors(/status of 503.*v1\/csi/, /net::ERR_.*v1\/csi/, /Error on sending CSI form/);
  await startAt(app, 'CSIFeedbackOnboarding', { workOrderId: VISIT_TO_RATE_ID });
  await page.getByRole('button', { name: texts.csiOnboaring.buttonText }).click();

  // This answer is typed before the grade is lowered. It must not reach the server, and the body
  // compared at the end indeed has no such text.
  await textbox(texts.carService.survey.surprisedQuestion).fill('Не будет отправлено');
  await setGrade(slider('качеством работ'), 3);
  await tick('checkbox', 'Другое');
  // The first save is made with an incomplete form and must be stopped by two messages about
  // required fields. The missing answers are filled in afterwards.
  await save.click();
  await page.getByText(/«Что вас не устроило\?»/).waitFor();
  assert.equal(await page.getByText(texts.about.thisFieldRequired).count(), 2);
  await textbox('Другое').fill('Салон грязный');
  await tick('radio', 'Нет');
  await textbox('задержали').fill('На два часа');

  // The fault is limited to one request, so it is used up by this save and the next one meets the
  // fault planted after it.
  await control('faults', { path: '*/v1/csi', method: 'POST', times: 1, status: 503 });
  await save.click();
  await closeDialog(app, 'Error on sending CSI form');
  // The response is lost, but the state of the visit shows that the survey was saved.
  await control('faults', { path: '*/v1/csi', method: 'POST', times: 1, kind: 'drop-response' });
  // The listener for the marketing event is started before the click. In the opposite order the
  // event could pass unnoticed.
  const [fields] = await Promise.all([catchMarketingFields(page, 'Csi'), save.click()]);
  assert.equal(fields.iDOfApplication, VISIT_TO_RATE_ID);
  assert.ok(fields.iDOfCarModel, 'the car must be found by the VIN of the work order');
  await dialog.getByRole('button', { name: texts.appeals.createAppeal }).waitFor();
  // The app moves on to the news while the dialog stays open, so the offer is accepted from there.
  await untilAt(page, 'News');
  await dialog.getByRole('button', { name: texts.appeals.createAppeal }).click();

  // The survey was submitted more than once, so the last body is the one to check. Answers that
  // were not chosen are sent as well, with `isActive: false`, and the slider that was not touched
  // goes out as 10.
  assert.deepEqual((await readBodies('handlerFormControllerCsiHandler')).at(-1), {
    wid: VISIT_TO_RATE_ID,
    ctid: 3,
    sliders: [
      { id: '3', value: 3 },
      { id: '1', value: 10 },
    ],
    primaryAnswers: [
      { id: '22', isActive: true },
      { id: '41', isActive: true },
      { id: '42', isActive: false },
      { id: '43', isActive: false },
    ],
    secondaryAnswers: [
      { id: '51', isActive: false },
      { id: '52', isActive: false },
      { id: '53', isActive: true, textValue: 'Салон грязный' },
      { id: '61', isActive: true, textValue: 'На два часа' },
    ],
  });
}

journey(
  'a user files an appeal after low grades, sends it again after a refusal, and rates the result',
  async (app) => {
    const { page, texts, control, open, expectConsoleErrors } = app;
    const { appeals, askQuestion } = texts;
    expectConsoleErrors(/net::ERR_.*\/ConfirmFeedback/);
    // The quotes and the line break must arrive unchanged: the stored `MessageText` is compared
    // with this same string below.
    const comment = 'Сказали "завтра"\nи пропали';
    await rateVisitBadly(app);

    await choose(page, askQuestion.model, /LUNARO/);
    await choose(page, askQuestion.direction, 'Сервис');
    await choose(page, askQuestion.type, 'Жалоба');
    await choose(page, askQuestion.reason, 'Сроки ремонта');
    await page.getByTestId('COMMENT_FIELD').fill(comment);
    await findPicker(page, texts.carService.dealer).click();
    await pickDealer(app, 'Лунаро Нева');

    // The other direction has a type and a reason with the same ids, which must not stay selected.
    const send = whenNotBusy(page.getByTestId('CREATE_APPEAL_BUTTON'));
    // A trial click waits until the button could be clicked but does not click it. This proves
    // that the form was complete, so the disabled state awaited below comes from the change of
    // direction.
    await send.click({ trial: true });
    await choose(page, askQuestion.direction, 'Продажи');
    await untilDisabled(send);
    // No reason is chosen for the new direction, yet the form can be sent. That is why the stored
    // `FeedbackReasonDescr` is expected to be undefined, which also shows that the old reason was
    // dropped.
    await choose(page, askQuestion.type, 'Консультация');

    const path = '/garage/v1/MasterMessage/NewMessage';
    // The refusal comes with status 200, so the app has to recognise it by `ErrorInfo`. It applies
    // once, and the second click on the same form creates appeal 9010.
    await control('faults', { path, status: 200, body: { ErrorInfo: 'Дилер занят' }, times: 1 });
    await send.click();
    await closeDialog(app, 'Дилер занят');
    await send.click();
    await closeDialog(app, '№9010');
    await page.getByTestId('COMMENT_FIELD').waitFor({ state: 'detached' });
    await openRoute(page, 'MyAppeals');
    await page.getByText('№9010').waitFor();
    assert.equal(
      await page.getByText('№9009').count(),
      0,
      'an appeal that is reopened and completed must not be listed',
    );
    await page.getByText('№9010').click();
    await page.getByText(appeals.waitAppeals).waitFor();
    // The type must be the one chosen after the change of direction, not the complaint that was
    // selected first.
    const { MessageText, DealerDescr, FeedbackTypeDescr, FeedbackReasonDescr } = await findAppeal(app, 9010);
    assert.deepEqual(
      [MessageText, DealerDescr, FeedbackTypeDescr, FeedbackReasonDescr],
      [comment, 'Лунаро Нева', 'Консультация', undefined],
    );

    // The answer is added behind the app's back, and the chat is then opened by a deep link.
    // Leaving it and opening it again by its route checks that the rating can still be given
    // later.
    await control('appeals', { id: 9010, reply: 'Готово, приезжайте', complete: true });
    await open('arvel://appeals/chat/9010');
    await page.getByText('Готово, приезжайте').waitFor();
    await page.getByText(appeals.giveRating).waitFor();
    await leaveChat(app);
    await openRoute(page, 'AppealChat', { id: '9010' });
    await page.getByText(appeals.contatedOk).click();
    await control('faults', { path: '/garage/v1/ConfirmFeedback', kind: 'drop-response', times: 1 });
    const rate = whenNotBusy(page.getByRole('button', { name: appeals.rate, exact: true }));
    // The wait is registered before the click, because a request that fails quickly would
    // otherwise be missed. Awaiting it before the second click makes that click a real retry after
    // the lost response.
    const lostResponse = page.waitForEvent('requestfailed', (request) =>
      /ConfirmFeedback/.test(request.url()),
    );
    await rate.click();
    await lostResponse;
    await rate.click();
    await page.getByText(appeals.appealClosed).waitFor();

    const { history, verdicts } = await findAppeal(app, 9010);
    // Two attempts were made, but exactly one verdict may exist. No grade was set by hand, so 5 is
    // the preset one. An empty comment is stored in two ways: as the `noComments` text in the
    // verdict and as an empty string in the history.
    assert.deepEqual(verdicts, [{ kind: 'confirmed', comment: appeals.noComments, rating: 5 }]);
    assert.deepEqual(
      history.map((point) => [point.messageId, point.answer, point.rating, point.comment]),
      [[1, 'contacted_ok', 5, '']],
    );
  },
);

journey('an appeal with the text of an old one is sent, also after a missing response', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  const { askQuestion, carService, connection } = texts;
  expectConsoleErrors(/net::ERR_.*\/NewMessage/);
  // The clock is installed before the app starts, so that timers created during its start already
  // run on it.
  await page.clock.install();
  await startAt(app, 'AppealCreate');
  await choose(page, askQuestion.model, /X12/);
  await choose(page, askQuestion.direction, 'Запчасти');
  await choose(page, askQuestion.type, 'Наличие');
  await choose(page, askQuestion.reason, 'Деталь под заказ');
  await page.getByTestId('COMMENT_FIELD').fill('Где фильтр?');
  await findPicker(page, carService.dealer).click();
  await pickDealer(app, 'Арвел Центр Север');

  const send = whenNotBusy(page.getByTestId('CREATE_APPEAL_BUTTON'));
  await control('faults', { path: '*/MasterMessage/NewMessage', kind: 'drop-response', times: 1 });
  // The click is passed as the cause of the message instead of being awaited first, since a
  // short-lived message could be gone by the time a separate wait began.
  await waitForTransient(page.getByText(connection.unconfirmed), { cause: () => send.click() });
  // Only the model changes between the two attempts; the text and the other choices stay in the
  // form after the missing response.
  await choose(page, askQuestion.model, /X14/);
  await send.click();
  await closeDialog(app, '№9011');
  await page.getByTestId('COMMENT_FIELD').waitFor({ state: 'detached' });
  const sent = ((await control('appeals')) as Appeal[]).filter(
    ({ MessageText }) => MessageText === 'Где фильтр?',
  );
  // Both attempts are stored: the one whose response was dropped and the one for the other model.
  // An appeal must not be taken for a repetition just because its text is the same.
  assert.equal(sent.length, 2);
});

journey(
  'a user without a linked car sees a message and can link one, which all screens then show',
  async (app) => {
    const { page, texts, expectConsoleErrors } = app;
    // 400: only a linked account can change its brand.
    expectConsoleErrors(/status of 400.*request-brand-change/);
    await startAt(app, 'CertificateActivation', { id: 'certificate' }, { user: users[1] });
    const certificate = page.getByTestId('CERTIFICATE_ACTIVATION');
    await certificate.getByText(texts.myGarage.noLinkedCar).waitFor();
    await openRoute(page, 'CarPaint');
    const sheet = page.getByTestId('CAR_PAINT.SHEET');
    await raiseSheet(sheet, texts);
    await sheet.getByText(texts.myGarage.noLinkedModel.replace('{0}', 'X12')).waitFor();

    await openRoute(page, 'AppealCreate');
    // Screens opened earlier stay on the page under the current one, so locators that could match
    // several of them are limited to visible elements.
    const offer = page.getByTestId('CAR_LINK_OFFER').filter({ visible: true });
    await offer.getByText(texts.myGarage.noLinkedCar).waitFor();
    await offer.getByRole('button', { name: 'LUNARO' }).click();
    await offer.waitFor({ state: 'detached' });
    await findPicker(page, texts.askQuestion.model)
      .getByText(/LUNARO/)
      .waitFor();
    // The first Back leaves the form of the appeal and the second leaves the paint screen. The
    // certificate screen opened at the start must now offer a car to choose, although it was not
    // opened anew.
    await page.getByTestId('BACK_BUTTON').filter({ visible: true }).last().click();
    await page.getByTestId('BACK_BUTTON').filter({ visible: true }).last().click();
    await certificate.getByRole('radio').first().waitFor();
  },
);

journey('an unknown appeal or survey shows "nothing found", and Back works', async (app) => {
  const { page, texts, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 404/);
  const nothingFound = page.getByText(texts.common.nothingFound);
  await startAt(app, 'MyAppeals');
  for (const name of ['AppealChat', 'Survey'] as const) {
    await openRoute(page, name, { id: 'unknown' });
    await nothingFound.waitFor();
    // `count` does not wait, so it is read after the message has appeared. Trying again is not
    // offered here, because a repeated request would not make an unknown id exist.
    assert.equal(await page.getByRole('button', { name: texts.common.tryAgain }).count(), 0);
    await page.getByTestId('BACK_BUTTON').filter({ visible: true }).last().click();
    // Seeing the list again proves that Back worked, and gives the next pass of the loop the same
    // starting point.
    await page.getByText('№9001').waitFor();
  }
});

journey('an appeal opens although one request fails with 403, and a pull reloads all of it', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 403/);
  const request = page.getByText('Машина стоит в сервисе вторую неделю.');
  // This fault has no limit on its number of uses, so it holds until the faults are deleted below.
  // The text of the user's own message depends on the refused request, while the reply and the
  // status do not.
  await control('faults', { path: '/garage/v1/MasterMessage', status: 403 });
  await startAt(app, 'AppealChat', { id: 9002 });
  await page.getByText('Мы приняли обращение в работу.').waitFor();
  await page.getByText(texts.appeals.waitAppeals).waitFor();
  assert.equal(await request.count(), 0);

  // The faults are removed before the pull, or the reload would be refused again.
  await fetch(`${app.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  await control('appeals', { id: 9002, reply: 'Завтра будет готова.' });
  const { x, y } = await getMiddle(page.getByText(texts.appeals.waitAppeals));
  const { swipe } = await getTouchscreen(page);
  // A drag of 300 pixels straight down is the pull. Afterwards both the message missing so far and
  // the new reply must appear, so the parts that had loaded at first are requested again too.
  await swipe({ x, y }, { x, y: y + 300 });
  await request.waitFor();
  await page.getByText('Завтра будет готова.').waitFor();
});

journey('after a rating failed offline, a refused rating is still shown as refused', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  const { appeals, connection } = texts;
  expectConsoleErrors(/net::ERR_INTERNET_DISCONNECTED/);
  await startAt(app, 'AppealChat', { id: 9005 });
  await page.getByText(appeals.contatedOk).click();
  await setOnline(page, false);
  const rate = whenNotBusy(page.getByRole('button', { name: appeals.rate, exact: true }));
  await rate.click();
  await page.getByText(connection.notConnection).first().waitFor();
  await setOnline(page, true);
  const body = { ErrorInfo: 'Дилер занят' };
  // The connection is back, and this time the server answers with a refusal. The earlier offline
  // failure must not make the app treat that answer as a success.
  await control('faults', { path: '/garage/v1/ConfirmFeedback', status: 200, body, times: 1 });
  await rate.click();
  await page.getByText(body.ErrorInfo).waitFor();
  // The button must be usable again after the refusal, and the stored history must hold no rating
  // from either attempt.
  await rate.click({ trial: true });
  assert.equal((await findAppeal(app, 9005)).history[0]!.rating, undefined);
});

journey(
  'a rating that was only partly saved shows an error, and a later retry does not reopen the appeal twice',
  async (app) => {
    const { page, texts, control, expectConsoleErrors } = app;
    const { appeals } = texts;
    expectConsoleErrors(/status of 500/, /net::ERR_.*\/ReopenFeedback/);
    await startAt(app, 'AppealChat', { id: 9005 });
    // Two faults make the save partial: the appeal is reopened but the response is lost, and the
    // request that records the rating then fails with 500. The text of the second failure is what
    // the user sees.
    await control('faults', { path: '/garage/v1/ReopenFeedback', kind: 'drop-response', times: 1 });
    const body = { message: 'Оценка не записана' };
    await control('faults', { path: '/users/v1/appeals/*', method: 'PATCH', status: 500, body, times: 1 });

    await page.getByText(appeals.contactedNotOk).click();
    await page.getByPlaceholder(texts.community.yourComment).fill('Следы остались');
    const rate = page.getByRole('button', { name: appeals.rate, exact: true });
    await rate.click();
    await page.getByText(body.message).waitFor();
    assert.equal(await page.getByPlaceholder(texts.community.yourComment).inputValue(), 'Следы остались');

    // The chat is closed and opened again, so the retry cannot lean on the state of the old
    // screen. The answer is picked again, but the comment is not typed a second time.
    await leaveChat(app);
    await openRoute(page, 'AppealChat', { id: 9005 });
    await page.getByText(appeals.contactedNotOk).click();
    await rate.click();
    await page.getByText(appeals.waitAppeals).waitFor();
    await rate.waitFor({ state: 'detached' });

    const { history, verdicts } = await findAppeal(app, 9005);
    // One `reopened` verdict after two submissions shows that the retry skipped the step already
    // done. The history gains a second point, `not_contacted`, for the new round of the reopened
    // appeal.
    assert.deepEqual(verdicts, [{ kind: 'reopened', comment: 'Следы остались' }]);
    assert.deepEqual(
      history.map(({ answer }) => answer),
      ['contacted_not_ok', 'not_contacted'],
    );
  },
);
