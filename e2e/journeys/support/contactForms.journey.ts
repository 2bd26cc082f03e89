/*
 * Fills in the forms for questions to the manufacturer and the developers, and compares the
 * outcome with the requests kept by the sandbox. Failures are planted in a deliberate order,
 * because the form reacts to them differently. After a missing response the user must confirm
 * sending again, as the message may have arrived; after a clear refusal the next attempt goes out
 * without that question. The journeys also check which choices are cleared when the brand of the
 * car changes.
 */
import assert from 'node:assert/strict';

import { findButton, untilDisabled, whenNotBusy } from '../../support/buttons';
import { choose, closeDialog, findPicker } from '../../support/forms';
import { journey } from '../../support/journey';
import { setOnline } from '../../support/network';
import { pickDealer } from '../../support/pickDealer';
import { startAt } from '../../support/startAt';

journey(
  'a guest writes to the manufacturer and to the developers, each time after an attempt offline',
  async (app) => {
    const { page, texts, control, expectConsoleErrors } = app;
    const { about, alerts, askQuestion, connection, profile, support } = texts;
    expectConsoleErrors(/ERR_INTERNET_DISCONNECTED/, /net::ERR_.*\/forms\//, /status of 503/);
    const agree = (testId: string) => page.getByTestId(testId).click({ position: { x: 12, y: 20 } });
    // Returns right after the second click and leaves the result to the caller, since one form is
    // accepted and the other loses its response. The error dialog is closed before the connection
    // comes back.
    const sendTwice = async (name: string) => {
      const button = whenNotBusy(findButton(page, name));
      await setOnline(page, false);
      await button.click();
      await closeDialog(app, about.errorRequest);
      await setOnline(page, true);
      await button.click();
    };

    await startAt(app, 'SupportEntry', undefined, { user: 'guest' });
    await page.getByText(support.contactZelto).click();
    await page.getByLabel(`${profile.name}*`).fill('Олег');
    // The digits are typed one by one, as a user would do it, and the stored request must hold
    // them as +79161234567.
    await page.getByLabel(`${profile.phone}*`).pressSequentially('9161234567');
    await page.getByLabel(`${profile.email}*`).fill('oleg@example.com');
    await choose(page, askQuestion.direction, 'Гарантия');
    await choose(page, askQuestion.type, 'Условия');
    await findPicker(page, askQuestion.reason).waitFor();
    // Choosing the brand removes the reason picker that the earlier direction and type had brought
    // up. The direction is therefore chosen anew further down.
    await page.getByLabel('LUNARO', { exact: true }).click();
    await findPicker(page, askQuestion.reason).waitFor({ state: 'detached' });

    // The dealer cannot be picked yet. After the VIN is filled in, the click on the picker waits
    // until it is enabled.
    assert.ok(await findPicker(page, texts.carService.dealer).isDisabled());
    await page.getByLabel(`${texts.myGarage.vinNumber}*`).fill('XLNY23C31P0000777');
    await findPicker(page, texts.carService.dealer).click();
    await pickDealer(app, 'Лунаро Нева');
    await choose(page, texts.checkout.city, 'Москва');
    await choose(page, askQuestion.direction, 'Владение');
    await page.getByTestId('TEXT_AREA').fill('Какой бензин заливать?');
    await agree('CHECKBOX');
    await sendTwice(about.send);
    await closeDialog(app, 'Ваш вопрос принят');
    // The whole list is compared, so it also proves that the attempt made offline left no second
    // request.
    assert.deepEqual(await control('dealer-requests'), [
      {
        kind: 'support',
        brandId: 302,
        ClientCity: 'Москва',
        ClientEmail: 'oleg@example.com',
        ClientName: 'Олег',
        ClientPhone: '+79161234567',
        DealerPointId: 4203,
        DirectionId: 2,
        TypeId: 1,
        Notes: 'Какой бензин заливать?',
        Vin: 'XLNY23C31P0000777',
      },
    ]);

    assert.equal(await page.getByText(support.contactDealer).count(), 0);
    await page.getByText(support.writeToDevelopers).click();
    await page.getByTestId('NAME_INPUT').fill('Олег');
    await page.getByTestId('EMAIL_INPUT').fill('oleg@example.com');
    await page.getByTestId('SUBJECT_INPUT').fill('Карта');
    await page.getByTestId('DESCRIPTION_INPUT').fill('Не хватает масштаба');
    await agree('AGREE_CHECKBOX');
    // The attempt made offline does not reach the server, so this single fault is still there for
    // the click made online.
    await control('faults', { path: '/forms/v1/feedback', kind: 'drop-response', times: 1 });
    await sendTwice(texts.common.save);
    await closeDialog(app, connection.unconfirmed);
    const messages = (await control('developer-messages')) as object[];
    // Only the names of the fields are compared, sorted to make their order irrelevant. The single
    // inner array means that one message was stored, although its response was lost.
    assert.deepEqual(
      messages.map((message) => Object.keys(message).sort()),
      [['appVersion', 'description', 'device', 'email', 'name', 'subject']],
    );
    const body = { message: 'Форма закрыта на обслуживание' };
    await control('faults', { path: '/forms/v1/feedback', status: 503, body, times: 1 });
    await whenNotBusy(findButton(page, texts.common.save)).click();
    // The previous outcome is unknown, so the form asks before sending again. The 503 that follows
    // is a definite failure, and the next click leads straight to the success dialog.
    await closeDialog(app, alerts.sentRequests.message, connection.sendAgain);
    await closeDialog(app, body.message);
    await whenNotBusy(findButton(page, texts.common.save)).click();
    await closeDialog(app, about.successRequest);
    await page.getByText(support.contactZelto).waitFor({ state: 'detached' });
  },
);

journey(
  'a question is preset to the personal dealer, and a car of the other brand clears the choices',
  async (app) => {
    const { page, texts, control, expectConsoleErrors } = app;
    const { about, alerts, askQuestion, carService, checkout, connection, myGarage } = texts;
    expectConsoleErrors(/net::ERR_.*\/AddRequest\/Support/);
    // The accessible name joins the label and the chosen dealer. With an empty argument and
    // `exact`, it matches only a picker in which no dealer is chosen.
    const dealer = (name: string) =>
      page.getByRole('button', { name: `${carService.dealer}${name}`, exact: true });
    await startAt(app, 'AskQuestion', { vin: 'XAVX12E47N0000101' });
    await dealer(', Арвел Центр Север').waitFor();
    await page.getByTestId('TEXT_AREA').fill('Какой бензин заливать?');
    await page.getByTestId('CHECKBOX').click({ position: { x: 12, y: 20 } });
    await choose(page, checkout.city, 'Москва');
    await choose(page, askQuestion.direction, 'Автомобиль');
    await choose(page, askQuestion.type, 'Эксплуатация');
    const send = whenNotBusy(page.getByRole('button', { name: about.send, exact: true }));
    // Proves that the form is complete before the car changes, without sending it.
    await send.click({ trial: true });

    await choose(page, myGarage.addToCar, /LUNARO/);
    await dealer('').click();
    await pickDealer(app, 'Лунаро Нева');
    await choose(page, askQuestion.direction, 'Владение');
    // The city is cleared too, although both brands have dealers there.
    await untilDisabled(send);
    await choose(page, checkout.city, 'Москва');

    await control('faults', { path: '*/AddRequest/Support', kind: 'drop-response', times: 1 });
    await send.click();
    await closeDialog(app, connection.unconfirmed);
    await control('faults', {
      path: '*/AddRequest/Support',
      status: 200,
      body: { ErrorInfo: 'Отказано' },
      times: 1,
    });
    // The lost response makes the form ask first; after the refusal it does not ask again.
    await send.click();
    await closeDialog(app, alerts.sentRequests.question, connection.sendAgain);
    await closeDialog(app, 'Отказано');
    await send.click();
    await closeDialog(app, 'Ваш вопрос принят');
    const [request] = (await control('dealer-requests')) as object[];
    // Spreading the request first and then the expected fields limits the comparison to those
    // fields: anything else equals itself. The VIN must be that of the second car, not the one the
    // screen was opened with.
    assert.deepEqual(request, {
      ...request,
      brandId: 302,
      ClientPhone: '+79000000001',
      DealerPointId: 4203,
      Notes: 'Какой бензин заливать?',
      Vin: 'XLNY23C31P0000102',
    });
  },
);
