/*
 * Drives the survey forms through the page, breaks their saves and compares the request bodies
 * that were recorded. Locators and `readBodies` come from `findSurveyParts`, while `control`
 * queues a fault that must be in place before the tap it is meant for. The console errors which
 * such a failure causes are announced before it happens. The journeys differ in what has to
 * survive: nested answers, a comment that was already sent, or a form submitted offline.
 */
import assert from 'node:assert/strict';

import { fleetOwner } from '@sandbox/data/users';

import { untilDisabled, whenNotBusy } from '../../support/buttons';
import { journey } from '../../support/journey';
import { catchMarketingFields } from '../../support/marketing';
import { setOnline } from '../../support/network';
import { setGrade } from '../../support/setGrade';
import { openRoute, startAt, untilAt } from '../../support/startAt';
import { findSurveyParts } from '../../support/surveys';

journey(
  'a survey with nested questions keeps its answers while offline and after a failed save',
  async (app) => {
    const { page, texts, control, expectConsoleErrors } = app;
    const { save, card, slider, textbox, tick, closeDialog, readBodies } = findSurveyParts(app);
    expectConsoleErrors(
      /status of (400|503).*surveys\/save/,
      /net::ERR_.*surveys\/save/,
      /ERR_INTERNET_DISCONNECTED/,
    );
    await startAt(app, 'Surveys');
    const club = card('Куда поедем с клубом?');
    await club.getByRole('button').click();

    // The body asserted below has no trace of this text. The grade of 6 brings up question 1.1
    // instead, and an answer must go away together with its question.
    await textbox('Что запомнилось?').fill('Забудется вместе с вопросом');
    await setGrade(slider('прошлая встреча'), 6);
    await page.getByText('1.1. Что пошло не так?').waitFor();
    await tick('radio', 'Не поеду');
    await textbox('Почему?').fill('Тоже забудется');
    // The switch from "Не поеду" to this option must discard the reason typed above: question 10
    // is sent as '101', with no text beside it.
    await page.getByRole('radio', { name: 'Зимний лес' }).click();
    await textbox('Что пошло не так?').fill('Долго ждали');
    // The nested choice is required.
    await untilDisabled(save);
    await page.getByRole('checkbox', { name: 'Палатку' }).click();

    await setOnline(page, false);
    // The wait for the response starts before the network returns, otherwise a quick reload of
    // survey 2041 could be missed. The reload must not overwrite the answers already given.
    await Promise.all([page.waitForResponse(/surveys\/2041/), setOnline(page, true)]);

    // The fault works once, so the first save shows the message of the 503 and the next attempt
    // meets a different failure.
    await control('faults', {
      path: '*/surveys/save',
      method: 'POST',
      times: 1,
      status: 503,
      body: { message: 'Сбой' },
    });
    await save.click();
    await page.getByText('Сбой').waitFor();
    await control('faults', { path: '*/surveys/save', kind: 'drop-response', times: 1 });
    await save.dblclick();
    await closeDialog(texts.appSurvey.success.custom.title);

    const bodies = await readBodies('customSurveyControllerSave');
    assert.ok(bodies.length <= 2, 'a double tap must send one request');
    // `at(-1)` takes the latest save. Question 12 is sent as 10 although the journey never touches
    // it, and the array order counts in this comparison.
    assert.deepEqual(bodies.at(-1), {
      id: '2041',
      questions: [
        { id: '10', value: '101' },
        { id: '11', value: ['112'] },
        { id: '12', value: 10 },
        { id: '30', value: 6 },
        { id: '31', value: 'Долго ждали' },
      ],
    });

    // The card has to leave the list of open surveys first. The same locator is then resolved
    // again under the completed tab, so it finds the card there.
    await club.waitFor({ state: 'detached' });
    await page.getByRole('tab', { name: texts.common.completed }).click();
    await club.waitFor();
    await card('Зимняя эксплуатация').scrollIntoViewIfNeeded();
    await card(texts.appSurvey.feedback.ssi).waitFor();

    // The route bypasses the list and opens a survey that has already been sent, so the refusal
    // comes at the save.
    await openRoute(page, 'Survey', { id: '2041' });
    await setGrade(slider('прошлая встреча'), 7);
    await tick('radio', 'Не поеду');
    await save.click();
    await page.getByText('The survey is not open to the user').waitFor();
  },
);

journey('a purchase survey with top grades needs a comment, and can be sent only once', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  const { save, card, textbox, closeDialog, readBodies } = findSurveyParts(app);
  await startAt(app, 'Surveys', undefined, { user: fleetOwner });
  const offer = card(texts.carService.buyCarFeedbackAction);
  const comment = textbox(texts.carService.survey.surprisedQuestion);
  await offer.getByRole('button').click();

  // This tap has no comment yet and must send nothing, which the single body in the list below
  // confirms.
  await save.click();
  await page.getByText(texts.about.thisFieldRequired).waitFor();
  await comment.fill('Цветами');
  expectConsoleErrors(/net::ERR_.*v1\/ssi/);
  await control('faults', { path: '*/v1/ssi', method: 'POST', kind: 'drop-response', times: 1 });
  // Catching starts together with the tap, since the marketing event may leave before the dialog
  // of success appears.
  const [fields] = await Promise.all([catchMarketingFields(page, 'Ssi'), save.click()]);
  assert.ok(fields.vIN && fields.dealer, 'the car and its dealer must be reported');
  await closeDialog(texts.about.successRequest);
  await offer.waitFor({ state: 'detached' });
  // Neither slider is moved, so both report 10, and the one comment is repeated as the `textValue`
  // of each.
  assert.deepEqual(await readBodies('handlerFormControllerSsiHandler'), [
    {
      did: 71002,
      ctid: 3,
      comment: 'Цветами',
      sliders: [
        { id: '1', value: 10, textValue: 'Цветами' },
        { id: '2', value: 10, textValue: 'Цветами' },
      ],
      primaryAnswers: [{ id: '31', isActive: true }],
      secondaryAnswers: [],
    },
  ]);

  // The same car is opened again by its id. The refusal must leave the new comment in the field
  // instead of clearing the form.
  await openRoute(page, 'SSISurvey', { lsCarId: '71002' });
  await comment.fill('Ещё раз');
  await save.click();
  await closeDialog('Анкета уже заполнена');
  assert.equal(await comment.inputValue(), 'Ещё раз');
});

journey('a guest sends the survey about the app, after an attempt offline', async (app) => {
  const { page, texts, expectConsoleErrors } = app;
  const { appSurvey } = texts;
  const { slider, textbox, closeDialog, readBodies } = findSurveyParts(app);
  expectConsoleErrors(/ERR_INTERNET_DISCONNECTED/);
  await startAt(app, 'AppSurveyOnboarding', undefined, { user: 'guest' });
  await page.getByRole('button', { name: appSurvey.onboarding.button }).click();

  // The text field disappears at grade 9, yet its text is still expected in `gradeNpsText`, unlike
  // the nested answers of the first journey.
  const wish = page.getByRole('group', { name: appSurvey.rangeQuestions.first }).getByRole('textbox');
  await wish.fill('Скрыто, но отправлено');
  await setGrade(slider(appSurvey.rangeQuestions.first), 9);
  await wish.waitFor({ state: 'detached' });
  await page.getByText(appSurvey.sourceQuestion.options.social).click();
  await page.getByText(appSurvey.frequencyQuestion.options.never).click();
  await textbox(appSurvey.feedback.title).fill('Спасибо');

  const submit = whenNotBusy(page.getByRole('button', { name: appSurvey.submit }));
  await setOnline(page, false);
  await submit.click();
  await closeDialog(appSurvey.error.title);
  await setOnline(page, true);
  await submit.click();
  await closeDialog(appSurvey.success.title);
  await untilAt(page, 'News');

  // A single body means that the offline attempt was not delivered later as a second one. Were
  // there no body, `others` would still be empty, but `Object.keys` would throw.
  const [body, ...others] = await readBodies('npsFormControllerCreate');
  assert.deepEqual(others, []);
  assert.equal(Object.keys(body!).length, 28);
  assert.match(String(body!.deviceId), /^NAME: .+ ID: .+$/);
  // Spreading `body` into the expected value limits the comparison to the fields listed after it.
  // The count of 28 keys above catches a field that was added or lost.
  assert.deepEqual(body, {
    ...body,
    gradeNps: 9,
    gradeNpsText: 'Скрыто, но отправлено',
    gradeGarage: 5,
    sources: ['social'],
    frequency: 'newer',
    comment: 'Спасибо',
  });
});
