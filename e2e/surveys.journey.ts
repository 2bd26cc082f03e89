/*
 * Drives survey screens in the browser, from opening a route to the closing dialog, and then
 * compares the request bodies that the backend recorded with the answers given. The journeys share
 * the helpers of findParts but no state, as each starts its own app through startAt. Where a
 * failure is provoked, its console errors are announced before the start, and the same form is
 * sent again to show that the answers have survived.
 */
import assert from 'node:assert/strict';

import { VISIT_TO_RATE_ID } from '@sandbox/data/service';
import { fleetOwner } from '@sandbox/data/users';

import { whenFree } from './support/buttons';
import { journey } from './support/journey';
import type { Journey } from './support/phone';
import { setGrade } from './support/setGrade';
import { getRouteName, openRoute, startAt } from './support/startAt';

/**
 * The locators are lazy, so this can run before the app starts, and one locator can follow a card
 * from one tab to another.
 */
function findParts({ page, texts, control }: Journey) {
  const dialog = page.getByRole('dialog');
  return {
    dialog,
    save: whenFree(page.getByRole('button', { name: texts.common.save, exact: true })),
    card: (text: string) => page.getByTestId('SURVEY_CARD').filter({ hasText: text }),
    slider: (name: string) => page.getByRole('slider', { name }),
    // Matches a part of the label, so "задержали" is enough to find a longer question. Only ticks
    // and the save button need the exact name.
    textbox: (name: string) => page.getByRole('textbox', { name }),
    tick: (role: 'radio' | 'checkbox', name: string) => page.getByRole(role, { name, exact: true }).click(),
    // Filters by title, so a different dialog fails the test instead of being closed. Waiting
    // until it is hidden keeps it from covering the next control.
    closeDialog: async (title: string) => {
      const shown = dialog.filter({ hasText: title });
      await shown.getByRole('button', { name: texts.common.close }).last().click();
      await shown.waitFor({ state: 'hidden' });
    },
    // Reads what reached the backend for one operation, not what the app meant to send. Callers
    // take the last entry as the latest attempt.
    readBodies: async (operation: string) =>
      ((await control(`requests?operation=${operation}`)) as { body: Record<string, unknown> }[]).map(
        ({ body }) => body,
      ),
  };
}

journey(
  'a survey with nested questions outlasts a lost network and a failed save, then is completed',
  async (app) => {
    const { page, texts, control, expectConsoleErrors } = app;
    const { save, card, slider, textbox, tick, closeDialog, readBodies } = findParts(app);
    expectConsoleErrors(/status of 500.*surveys\/save/, /ERR_INTERNET_DISCONNECTED/);
    await startAt(app, 'Surveys');
    const club = card('Куда поедем с клубом?');
    await club.getByRole('button').click();

    // This answer belongs to a question that the grade 6 below replaces with question 1.1. Its
    // text must be missing from the saved body.
    await textbox('Что запомнилось?').fill('Забудется вместе с вопросом');
    await setGrade(slider('прошлая встреча'), 6);
    await page.getByText('1.1. Что пошло не так?').waitFor();
    // Opens a follow-up question, fills it and then changes the choice. The follow-up answer must
    // be dropped together with its question.
    await tick('radio', 'Не поеду');
    await textbox('Почему?').fill('Тоже забудется');
    await page.getByRole('radio', { name: 'Зимний лес' }).click();
    await textbox('Что пошло не так?').fill('Долго ждали');
    assert.ok(await save.isDisabled(), 'the nested choice is required');
    await page.getByRole('checkbox', { name: 'Палатку' }).click();

    await page.context().setOffline(true);
    // The wait is registered before the network returns, otherwise a quick response could be
    // missed. The survey is loaded again here, and the answers typed so far must outlast it.
    await Promise.all([page.waitForResponse(/surveys\/2041/), page.context().setOffline(false)]);

    // Fails one save only, so the next attempt reaches the real handler without any reset.
    await control('faults', {
      path: '*/surveys/save',
      method: 'POST',
      times: 1,
      status: 500,
      body: { message: 'Сбой' },
    });
    await save.click();
    await page.getByText('Сбой').waitFor();
    // A double click checks that a second press during a running save sends nothing more.
    await save.dblclick();
    await closeDialog(texts.appSurvey.success.custom.title);

    const bodies = await readBodies('customSurveyControllerSave');
    // One request may come from the failed save and one from the double click. A third would mean
    // that both presses were sent.
    assert.ok(bodies.length <= 2, 'two presses are one request');
    // Radio answers are a single id, checkbox answers a list. Question 12 is not touched by the
    // test and is still sent, with 10, while neither of the forgotten texts appears.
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

    // The same locator is used on both tabs: the card must leave the first list before it is
    // looked for among the completed ones.
    await club.waitFor({ state: 'detached' });
    await page.getByRole('tab', { name: texts.common.completed }).click();
    await club.waitFor();
    await card('Зимняя эксплуатация').scrollIntoViewIfNeeded();
    await card(texts.appSurvey.feedback.ssi).waitFor();
  },
);

journey('low grades of a visit lead from the intro to the offer of an appeal', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  const { dialog, save, slider, textbox, tick, closeDialog, readBodies } = findParts(app);
  expectConsoleErrors(/status of 500.*v1\/csi/, /Error on sending CSI form/);
  await startAt(app, 'CSIFeedbackOnboarding', { workOrderId: VISIT_TO_RATE_ID });
  await page.getByRole('button', { name: texts.csiOnboaring.buttonText }).click();

  // A comment given before the grade is lowered. The expected body below has no field for it.
  await textbox(texts.carService.survey.surprisedQuestion).fill('Не будет отправлено');
  await setGrade(slider('качеством работ'), 3);
  await tick('checkbox', 'Другое');
  // Saves too early on purpose: "Другое" is ticked without its text, and another required question
  // is open.
  await save.click();
  await page.getByText(/«Что вас не устроило\?»/).waitFor();
  // count() does not wait, so the message awaited above must come first to show that validation
  // has run.
  assert.equal(await page.getByText(texts.about.thisFieldRequired).count(), 2);
  await textbox('Другое').fill('Салон грязный');
  await tick('radio', 'Нет');
  await textbox('задержали').fill('На два часа');

  // Set only after the validation check, so that the single failure is spent on a complete form.
  await control('faults', { path: '*/v1/csi', method: 'POST', times: 1, status: 500 });
  await save.click();
  await closeDialog('Error on sending CSI form');
  await save.click();
  await dialog.getByRole('button', { name: texts.appeals.createAppeal }).waitFor();
  // The app has already left the survey: the offer of an appeal is shown over the News tab.
  assert.equal(await getRouteName(page), 'News');
  await dialog.getByRole('button', { name: texts.appeals.createAppeal }).click();
  await page.waitForFunction('appRoutes.getCurrentName() === "AppealCreate"');

  // The last body is the repeated save. The slider moved to 3 is sent with 3 and the untouched one
  // with 10. Choices that were not ticked are listed too, with isActive false.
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
});

journey('a purchase with top grades needs the comment, and is rated once', async (app) => {
  const { page, texts } = app;
  const { save, card, textbox, closeDialog, readBodies } = findParts(app);
  // The route takes no params here, so undefined holds their place before the options.
  await startAt(app, 'Surveys', undefined, { user: fleetOwner });
  const offer = card(texts.carService.buyCarFeedbackAction);
  const comment = textbox(texts.carService.survey.surprisedQuestion);
  await offer.getByRole('button').click();

  // Even with top grades the empty comment must stop the save.
  await save.click();
  await page.getByText(texts.about.thisFieldRequired).waitFor();
  await comment.fill('Цветами');
  await save.click();
  await closeDialog('Ваши ответы переданы дилеру');
  await offer.waitFor({ state: 'detached' });
  // Compares the whole list, which also proves that the blocked save sent no request. The one
  // comment is repeated as the text of each slider.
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

  // The card is gone, so the survey is opened directly by the id of the same purchase, 71002, to
  // try a second rating.
  await openRoute(page, 'SSISurvey', { lsCarId: '71002' });
  await comment.fill('Ещё раз');
  await save.click();
  await closeDialog('Анкета уже заполнена');
  // The refusal must not clear what the user has typed.
  assert.equal(await comment.inputValue(), 'Ещё раз');
});

journey('a guest sends the survey about the app, first without a network', async (app) => {
  const { page, texts, expectConsoleErrors } = app;
  const { appSurvey } = texts;
  const { slider, textbox, closeDialog, readBodies } = findParts(app);
  expectConsoleErrors(/ERR_INTERNET_DISCONNECTED/);
  await startAt(app, 'AppSurveyOnboarding', undefined, { user: 'guest' });
  await page.getByRole('button', { name: appSurvey.onboarding.button }).click();

  // Scoped to the group of the first question, because the form has other text fields.
  const wish = page.getByRole('group', { name: appSurvey.rangeQuestions.first }).getByRole('textbox');
  await wish.fill('Скрыто, но отправлено');
  await setGrade(slider(appSurvey.rangeQuestions.first), 9);
  // Grade 9 removes the field, but its text is still expected in the request as gradeNpsText.
  await wish.waitFor({ state: 'detached' });
  await page.getByText(appSurvey.sourceQuestion.options.social).click();
  await page.getByText(appSurvey.frequencyQuestion.options.never).click();
  await textbox(appSurvey.feedback.title).fill('Спасибо');

  const submit = whenFree(page.getByRole('button', { name: appSurvey.submit }));
  await page.context().setOffline(true);
  await submit.click();
  await closeDialog(appSurvey.error.title);
  await page.context().setOffline(false);
  await submit.click();
  await closeDialog(appSurvey.success.title);
  assert.equal(await getRouteName(page), 'News');

  // Exactly one request is expected, since the offline attempt never reached the backend.
  const [body, ...others] = await readBodies('npsFormControllerCreate');
  assert.deepEqual(others, []);
  // The comparison below ignores fields that it does not list, so the count catches any that are
  // added or lost.
  assert.equal(Object.keys(body!).length, 28);
  assert.match(String(body!.deviceId), /^NAME: .+ ID: .+$/);
  // Spreading the received body first makes this a partial check: only the fields named after it
  // can differ. The option "never" is sent as "newer", and gradeGarage is 5 although the test does
  // not set it.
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
