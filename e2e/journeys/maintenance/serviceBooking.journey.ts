/*
 * Books, refuses, repeats and cancels service visits through the booking form and the list of
 * visits. Several journeys also read the stored visits with the `callApi` function that `startAt`
 * returns, so a message on the screen is checked against what was really saved. Faults set through
 * `control` cause refusals, failing lists and lost answers. The steps between a fault and the next
 * `send` matter: `times: 1` spends a fault on one request, while the faults meant to last are
 * deleted before the journey goes on.
 */
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { parse } from 'date-fns/parse';
import assert from 'node:assert/strict';

import type { LSServiceRecord } from '@/api/garage/serviceRecords';
import { fleetOwner } from '@sandbox/data/users';

import { whenNotBusy } from '../../support/buttons';
import { delayRequests } from '../../support/delayRequests';
import { closeDialog } from '../../support/forms';
import { carWithoutUnit, type Journey, journey } from '../../support/journey';
import { catchMarketingFields } from '../../support/marketing';
import { pickDealer } from '../../support/pickDealer';
import { openRoute, startAt } from '../../support/startAt';

const CAR_ID = 70101;
const OTHER_CAR_ID = 70103;
const RECORDS = '/garage/v1/ServiceRecord';

/**
 * Playwright looks a locator up at each use. These can therefore be created before `startAt` opens
 * the form, and they still work after the form has been closed and opened again.
 */
const getForm = ({ page, texts }: Journey) => {
  const form = page.getByTestId('SCHEDULE_SERVICE');
  return {
    form,
    plate: form.getByLabel(texts.myGarage.vehicleRegistration),
    send: form.getByRole('button', { name: texts.about.send }),
    // The name of the button includes the dealer, so waiting for it also proves which dealer the
    // form holds at that moment.
    dealer: (name: string) => form.getByRole('button', { name: `${texts.carService.dealer}, ${name}` }),
  };
};

journey('a visit is booked at the chosen dealer, also after a change back to the first one', async (app) => {
  const { page, texts } = app;
  const { form, plate, send, dealer } = getForm(app);
  // `preset` is the dealer that the form must show when it opens, and `name` the one to change to.
  // The second call swaps the two, so it also proves that the first booking made its dealer the
  // preset of the next form.
  const bookAt = async (name: string, preset: string) => {
    // The form fills in the dealer after the known plate, which must not overwrite the new one.
    await dealer(preset).waitFor();
    await plate.fill('М777ММ199');
    // The part after the decimal comma must be dropped: 28300,4 is sent as 28300 in `m`.
    await page.getByTestId('MILEAGE_INPUT').fill('28300,4');
    await page.getByTestId('COMMENT_INPUT').fill('a "knock"');
    await dealer(preset).click();
    await pickDealer(app, name);
    await dealer(name).waitFor();
    // The wait begins together with the click, because a request sent before the wait started
    // would be missed.
    const [request] = await Promise.all([
      page.waitForRequest((sent) => sent.method() === 'POST' && sent.url().includes(RECORDS)),
      send.click(),
    ]);
    // The day and the time depend on when the journey runs, so they are taken out before the exact
    // comparison of all other parameters.
    const { wd: _, wt: __, ...values } = Object.fromEntries(new URL(request.url()).searchParams);
    assert.deepEqual(values, {
      carid: `${CAR_ID}`,
      lp: 'М777ММ199',
      m: '28300',
      catid: '2',
      contactTypeId: '4',
    });
    // The comment travels as a JSON string, which is why its inner quotes arrive escaped.
    assert.equal(request.postData(), '"a \\"knock\\""');
    await closeDialog(app, texts.alerts.requestSent);
    await form.waitFor({ state: 'detached' });
  };

  // Route parameters from a link are strings.
  const link = { carId: `${CAR_ID}`, categoryId: '2' };
  await startAt(app, 'ScheduleService', link);
  await bookAt('Два Бренда Юг', 'Арвел Центр Север');
  await openRoute(page, 'ScheduleService', link);
  await bookAt('Арвел Центр Север', 'Два Бренда Юг');

  await openRoute(page, 'ServiceRecords', { carId: CAR_ID });
  const records = page.getByTestId('SERVICE_RECORDS');
  // Both dealers must be listed, as the second booking for the same car adds a visit and does not
  // replace the first.
  await records.getByText('Два Бренда Юг').waitFor();
  await records.getByText('Арвел Центр Север').waitFor();
});

journey(
  'a selected car stays selected when the search hides it, and a refused booking keeps the form',
  async (app) => {
    const { page, texts, control } = app;
    const params = {
      nextScreen: 'ScheduleService',
      additionalParams: { categoryId: 1, notificationTitle: 'Пора на ТО' },
    } as const;
    await startAt(app, 'CarPicker', params, { user: fleetOwner });
    const picker = page.getByTestId('CAR_PICKER');
    const goOn = picker.getByRole('button', { name: texts.common.continue });
    // Nothing is selected yet, so this click must lead to the hint and not to the form.
    await goOn.click();
    await picker.getByText(texts.carPicker.pickCarIsNeeded).waitFor();

    // One page does not fill the screen, so the second one must load without scrolling.
    await picker.getByText('P0001008').waitFor();

    const search = picker.getByTestId('SEARCH_INPUT');
    await search.fill('0001077');
    const car = picker.getByRole('radio').filter({ hasText: 'P0001077' });
    await car.click();
    // This text no longer matches the selected car, and its radio button leaves the list. The
    // selection must outlive the button: the form opened next has to show the plate of the car
    // P0001077.
    await search.fill('0001012');
    await car.waitFor({ state: 'detached' });
    await goOn.click();

    const { plate, send, dealer } = getForm(app);
    await dealer('Два Бренда Юг').waitFor();
    assert.equal(await plate.inputValue(), 'Т077ТТ777');
    await page.getByTestId('MILEAGE_INPUT').fill('1200');
    // The refusal comes with status 200 and an `ErrorInfo` in the body, so a check of the status
    // alone would take it for a success.
    await control('faults', { path: RECORDS, method: 'POST', status: 200, body: { ErrorInfo: 'Мест нет' } });
    // The PATCH request has to go out and succeed even though the booking itself is refused.
    const [reached] = await Promise.all([
      page.waitForResponse(
        (response) => response.request().method() === 'PATCH' && response.url().endsWith('/set-reached'),
      ),
      send.click(),
    ]);
    await closeDialog(app, 'Мест нет');
    assert.ok(reached.ok());
    assert.equal(await page.getByTestId('MILEAGE_INPUT').inputValue(), '1200');
    // No other dealer was picked in the form, so sending must not ask for a change of dealer.
    assert.deepEqual(await control('requests?path=/garage/v1/Dealer/ChangeDealer'), []);
  },
);

journey('when the new dealer refuses the client, no visit is booked at the old one either', async (app) => {
  const { page, texts, control } = app;
  const { form, send, dealer } = getForm(app);
  // Dealer 4202 is not the one the form presets for this car without the parameter. Sending
  // therefore has to change the client's dealer first and book the visit afterwards.
  const params = { carId: CAR_ID, categoryId: 2, dealerPointId: 4202 };
  const callApi = await startAt(app, 'ScheduleService', params);
  // Sorting makes the comparison independent of the order of the visits, while a dealer with two
  // visits still appears twice.
  const listDealers = async () =>
    (await callApi<LSServiceRecord[]>(RECORDS)).map(({ DealerDescr }) => DealerDescr).sort();
  const before = await listDealers();

  await dealer('Два Бренда Юг').waitFor();
  await page.getByTestId('MILEAGE_INPUT').fill('28300');
  // With `times: 1` the refusal hits only the first attempt, and the same form can be sent again
  // without a reset.
  const fault = { path: '/garage/v1/Dealer/ChangeDealer*', times: 1 };
  await control('faults', { ...fault, status: 200, body: { ErrorInfo: 'Дилер не берёт новых клиентов' } });
  await send.click();
  await closeDialog(app, 'Дилер не берёт новых клиентов');
  // An unchanged list shows that the booking stopped after the refusal, instead of going on with
  // the old dealer.
  assert.deepEqual(await listDealers(), before);

  await send.click();
  await closeDialog(app, texts.alerts.requestSent);
  assert.deepEqual(await listDealers(), [...before, 'Два Бренда Юг'].sort());

  // Another device changes the dealer, and this one still shows the old one.
  await form.waitFor({ state: 'detached' });
  await openRoute(page, 'ScheduleService', params);
  await dealer('Два Бренда Юг').waitFor();
  await page.getByTestId('MILEAGE_INPUT').fill('28300');
  // Moves the client to dealer 4201 while the form is already open. The form must not rely on the
  // dealer it knew when it opened, or the visit would be booked at the wrong place.
  await callApi('/garage/v1/Dealer/ChangeDealer?dealerpointId=4201', undefined, 'PUT');
  await send.click();
  await closeDialog(app, texts.alerts.requestSent);
  // The name is added twice, once for each booking that went through. A visit booked at dealer
  // 4201 would add a different name.
  assert.deepEqual(await listDealers(), [...before, 'Два Бренда Юг', 'Два Бренда Юг'].sort());
});

journey('a visit can be booked only after the dealer has loaded, and never in the past', async (app) => {
  const { page, texts, control } = app;
  const { form, send, dealer } = getForm(app);
  app.expectConsoleErrors(/status of 503.*external\/dealers/);
  await control('faults', { path: '*/external/dealers', status: 503 });
  // The page's clock has to be installed before the page opens, so that the time can be moved
  // later without waiting.
  await page.clock.install();
  await startAt(app, 'ScheduleService', { carId: CAR_ID, categoryId: 2, dealerPointId: 4202 });
  // With the mileage filled in, the missing dealer is what must keep the send button disabled.
  await page.getByTestId('MILEAGE_INPUT').fill('28300');
  const retry = form.getByRole('button', { name: texts.common.tryAgain });
  await retry.waitFor();
  assert.ok(await send.isDisabled());
  // Removes the lasting fault, since the retry below would otherwise fail again.
  await fetch(`${app.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  await retry.click();
  await dealer('Два Бренда Юг').waitFor();

  // Sixteen minutes pass for the page while the form stays open. A time worked out when the form
  // opened could lie in the past by now, so the one that is sent must be later than `later`.
  const later = Date.now() + 16 * 60_000;
  await page.clock.setSystemTime(later);
  const [fields] = await Promise.all([catchMarketingFields(page, 'ZayavkaNaServis'), send.click()]);
  // The dealer is expected as text, the car and the type of repair as numbers.
  assert.deepEqual([fields.dealer, fields.iDOfCar, fields.typeOfRepair], ['4202', CAR_ID, 2]);
  // The text carries no time zone, so `parse` reads it in the local zone of the process that runs
  // the journey.
  assert.ok(parse(String(fields.dateAndTime), 'dd.MM.yyyy HH:mm:ss.SSS', later).getTime() > later);
});

journey('cancelling one of several visits needs a confirmation that names the visit', async (app) => {
  const { page, texts, control } = app;
  const { cancelScheduledService: words } = texts.myGarage;
  app.expectConsoleErrors(/net::ERR_.*ServiceRecord/);
  const callApi = await startAt(app, 'News');
  const listCars = async () => (await callApi<LSServiceRecord[]>(RECORDS)).map(({ CarId }) => CarId);
  // The seeds contain a visit of the user's second car.
  const [otherCarId] = await listCars();
  // Three days ahead keeps both visits in the future at whatever hour the journey runs.
  const day = format(addDays(new Date(), 3), 'dd.MM.yyyy');
  for (const time of ['10:00', '12:00'])
    await callApi(`${RECORDS}?carid=${CAR_ID}&wd=${day}&wt=${time}&catid=1`, 'a knock');

  await openRoute(page, 'ServiceRecords', { carId: CAR_ID });
  const records = page.getByTestId('SERVICE_RECORDS');
  const cancel = records.getByRole('button', { name: texts.carService.cancelScheduledService });
  const question = page.getByRole('dialog').filter({ hasText: words.cancelsOne });
  // Opens the question, waits until it names the expected time, and only then answers with the
  // given button. Checking the time first makes sure that the answer concerns the intended visit.
  const cancelVisit = async (name: string, time: string) => {
    await whenNotBusy(cancel).click();
    await question.getByText(time).waitFor();
    await question.getByRole('button', { name }).click();
  };
  // 11:00 belongs to neither visit booked above, so the question is about the visit of the other
  // car, although the screen was opened for this one. Keeping the visits must leave all three in
  // place.
  await cancelVisit(words.keepVisits, '11:00');
  await question.waitFor({ state: 'hidden' });
  assert.deepEqual(await listCars(), [otherCarId, CAR_ID, CAR_ID]);

  await cancelVisit(texts.carService.cancelScheduledService, '11:00');
  await closeDialog(app, words.anotherCanceled);
  // The visit of the other car is gone, and the two of this car remain.
  assert.deepEqual(await listCars(), [CAR_ID, CAR_ID]);

  // Both remaining visits are of this car.
  await cancelVisit(texts.carService.cancelScheduledService, '12:00');
  // The visit at 12:00 was cancelled, so the message has to mention the one at 10:00 that is left.
  await closeDialog(app, `${day} 10:00`);
  await records.waitFor({ state: 'detached' });
  assert.deepEqual(await listCars(), [CAR_ID]);

  await openRoute(page, 'ServiceRecords', { carId: CAR_ID });
  const fault = { path: RECORDS, method: 'DELETE', times: 1 };
  await control('faults', { ...fault, status: 200, body: { ErrorInfo: 'Отмена недоступна' } });
  // Only one visit is left, and from here on the button is expected to act at once, without the
  // question. Three failures follow: a refusal, a request that never leaves the browser, and an
  // answer that gets lost.
  await whenNotBusy(cancel).click();
  await closeDialog(app, 'Отмена недоступна');
  // Aborting in the browser keeps the request from the sandbox, so the visit still exists for the
  // next attempt.
  await page.route(`**${RECORDS}`, (route) => route.abort(), { times: 1 });
  await whenNotBusy(cancel).click();
  await closeDialog(app, texts.connection.notConnection);
  // Here the cancellation takes effect and only its answer is lost. The screen must report success
  // all the same, and the empty list below confirms it.
  await control('faults', { ...fault, kind: 'drop-response' });
  await whenNotBusy(cancel).click();
  await closeDialog(app, words.successCancel);
  await records.waitFor({ state: 'detached' });
  assert.deepEqual(await listCars(), []);
});

journey('two visits for one car can be booked while the list of visits fails to load', async (app) => {
  const { page, texts, control } = app;
  const { form, send, dealer } = getForm(app);
  app.expectConsoleErrors(/status of 500.*ServiceRecord/);
  // Only reading is broken. Booking uses POST on the same path and must not depend on the list.
  await control('faults', { path: RECORDS, method: 'GET', status: 500 });
  const params = { carId: CAR_ID, categoryId: 2 };
  const callApi = await startAt(app, 'News');
  for (let count = 0; count < 2; count++) {
    await openRoute(page, 'ScheduleService', params);
    await dealer('Арвел Центр Север').waitFor();
    await page.getByTestId('MILEAGE_INPUT').fill('28300');
    await send.click();
    await closeDialog(app, texts.alerts.requestSent);
    await form.waitFor({ state: 'detached' });
  }
  // The fault has to go before the check, because `callApi` reads the very path that has been
  // failing.
  await fetch(`${app.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  const visits = await callApi<LSServiceRecord[]>(RECORDS);
  assert.equal(visits.filter(({ CarId }) => CarId === CAR_ID).length, 2);
});

journey(
  'after a missing response the user can check the list of visits, and must confirm a second booking',
  async (app) => {
    const { page, texts, control } = app;
    const { form, send, dealer } = getForm(app);
    app.expectConsoleErrors(/net::ERR_.*ServiceRecord/);
    const callApi = await startAt(app, 'ScheduleService', { carId: CAR_ID, categoryId: 2 });
    // Counts the visits of this car alone, as the seeds already hold one of another car.
    const countVisits = async () =>
      (await callApi<LSServiceRecord[]>(RECORDS)).filter(({ CarId }) => CarId === CAR_ID).length;
    await dealer('Арвел Центр Север').waitFor();
    await page.getByTestId('MILEAGE_INPUT').fill('28300');
    // The visit is saved but the page never hears of it. That is why the notice offers the list of
    // visits, where the booking can be found.
    await control('faults', { path: RECORDS, method: 'POST', kind: 'drop-response', times: 1 });
    await send.click();
    const notice = page.getByRole('dialog').filter({ hasText: texts.connection.unconfirmed });
    await notice.getByRole('link', { name: texts.alerts.sentRequests.bookedVisits }).click();
    const records = page.getByTestId('SERVICE_RECORDS');
    await records.getByText('Арвел Центр Север').waitFor();
    await records.getByRole('button', { name: texts.common.back }).click();

    await whenNotBusy(send).click();
    await notice.getByRole('button', { name: texts.connection.sendAgain }).waitFor();
    // Closing the question must not send anything, so the count below stays at one.
    await closeDialog(app, texts.connection.unconfirmed);
    assert.equal(await countVisits(), 1);

    await whenNotBusy(send).click();
    // Choosing to send again is the confirmation that allows a second visit, and the count goes
    // from one to two.
    await closeDialog(app, texts.connection.unconfirmed, texts.connection.sendAgain);
    await closeDialog(app, texts.alerts.requestSent);
    await form.waitFor({ state: 'detached' });
    assert.equal(await countVisits(), 2);
  },
);

journey('the recall and the service history of a car open the booking form for that car', async (app) => {
  const { page, texts } = app;
  const { form } = getForm(app);
  app.expectConsoleErrors(carWithoutUnit);
  await startAt(app, 'CarDetails', { carId: 70103 });
  // Checks the name of the car in the form and goes back. The form has to be gone before the next
  // step, which starts from the screen below it.
  const untilFormOfCar = async () => {
    await form.getByRole('button', { name: 'ARVEL X14' }).waitFor();
    await form.getByRole('button', { name: texts.common.back }).click();
    await form.waitFor({ state: 'detached' });
  };
  await page.getByRole('button', { name: texts.myGarage.activeService }).click();
  await untilFormOfCar();
  await page.getByRole('button', { name: texts.myGarage.serviceHistory }).click();
  const history = page.getByTestId('SERVICE_HISTORY');
  await history.getByRole('button', { name: texts.myGarage.scheduleService }).click();
  await untilFormOfCar();
});

journey(
  'while a visit is being sent, no second one can be booked for that car, and one for another car waits',
  async (app) => {
    const { page, texts, control } = app;
    const { form, plate, send, dealer } = getForm(app);
    app.expectConsoleErrors(/net::ERR_.*ServiceRecord/);
    const params = { carId: CAR_ID, categoryId: 2 };
    const callApi = await startAt(app, 'ScheduleService', params);
    const sendForm = async () => {
      await dealer('Арвел Центр Север').waitFor();
      await page.getByTestId('MILEAGE_INPUT').fill('28300');
      await send.click();
    };
    // Booking requests are held until `letThrough` is called, so the first one stays on its way
    // during all the steps in between.
    const letThrough = await delayRequests(page, `**${RECORDS}?*`);
    // Leaving the form is only meaningful once the request has been sent, so this waits for it as
    // well.
    await Promise.all([page.waitForRequest((sent) => sent.url().includes(`${RECORDS}?`)), sendForm()]);
    const leave = async () => {
      await form.getByRole('button', { name: texts.common.back }).click();
      await form.waitFor({ state: 'detached' });
    };
    await leave();

    await openRoute(page, 'ScheduleService', params);
    // The first booking for this car is still held, so this attempt must end in a notice and not
    // in a second request.
    await sendForm();
    await page.getByText(texts.alerts.serviceRequest.onTheWayText).waitFor();
    await leave();

    await openRoute(page, 'ScheduleService', { carId: OTHER_CAR_ID, categoryId: 2, dealerPointId: 4202 });
    await dealer('Два Бренда Юг').waitFor();
    await plate.fill('М777ММ199');
    await page.getByTestId('MILEAGE_INPUT').fill('28300');
    // A booking for another car is accepted but has to wait for its turn. The user can leave the
    // form without any answer.
    await send.click();
    await leave();

    await openRoute(page, 'ServiceRecords', { carId: CAR_ID });
    const records = page.getByTestId('SERVICE_RECORDS');
    // The first booking has not arrived yet, so the list for this car must be empty at this point.
    await records.getByText(texts.common.nothingFound).waitFor();
    // Set just before the release and for one request, so it takes the answer of the first booking
    // and spares the second.
    await control('faults', { path: RECORDS, method: 'POST', kind: 'drop-response', times: 1 });
    // Sent when the second visit is booked, whose result must not replace that of the first one.
    await Promise.all([catchMarketingFields(page, 'ZayavkaNaServis'), letThrough()]);
    // The order of these two dialogs matters: the unconfirmed result of the first visit must still
    // be shown, followed by the success of the second.
    await closeDialog(app, texts.connection.unconfirmed);
    await closeDialog(app, texts.alerts.requestSent);
    await records.getByText('Арвел Центр Север').waitFor();
    // The first entry is the visit from the seeds. After it each booking must appear once, in the
    // order in which the forms were sent.
    const [, ...visits] = await callApi<LSServiceRecord[]>(RECORDS);
    assert.deepEqual(
      visits.map(({ CarId, DealerDescr }) => [CarId, DealerDescr]),
      [
        [CAR_ID, 'Арвел Центр Север'],
        [OTHER_CAR_ID, 'Два Бренда Юг'],
      ],
    );
  },
);
