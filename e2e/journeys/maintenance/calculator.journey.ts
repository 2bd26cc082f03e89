/*
 * Walks through the maintenance calculator as an owner and as a guest, from the choice of a car to
 * the order, against a sandbox whose faults imitate refusals, lost responses and missing prices.
 * The journeys set a fault before the action that meets it, then read the outgoing order from its
 * query parameters. Orders go through `sendOrder`, which presses and listens at once, and the
 * dialogs that follow decide whether the same order is sent again.
 */
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import assert from 'node:assert/strict';

import { untilDisabled, whenNotBusy } from '../../support/buttons';
import { chooseOption, getCalculator } from '../../support/calculator';
import { delayRequests } from '../../support/delayRequests';
import { closeDialog } from '../../support/forms';
import { type Journey, journey } from '../../support/journey';
import { catchMarketingFields } from '../../support/marketing';
import { startAt } from '../../support/startAt';

const OPERATIONS = '/garage/v1/ServiceMaintenanceCalculatorNew';
/**
 * Computed once, so the day typed into the dialog and the day expected in the order are the same
 * string.
 */
const visitDay = format(addDays(new Date(), 3), 'yyyy-MM-dd');

async function chooseMoment({ page, texts }: Journey, time: string) {
  await page.getByRole('button', { name: texts.carService.visitDate }).click();
  const field = page.getByRole('dialog').locator('input');
  await field.fill(visitDay);
  await field.press('Enter');
  await chooseOption(page, texts.carService.visitTime, time);
}

const pressOrder = ({ page, texts }: Journey) =>
  whenNotBusy(page.getByRole('button', { name: texts.myGarage.scheduleService })).click();

/** Sends the order, by default with the button of the last step. Returns the query parameters. */
async function sendOrder(app: Journey, press = pressOrder) {
  // Listening starts before the press, or a fast request could be missed. It resolves when the
  // request leaves, not when it is answered, so it also works for orders whose response is
  // dropped. Query values are strings, and a parameter missing from the address reads as
  // undefined.
  const [request] = await Promise.all([app.page.waitForRequest(/CreateMaintenanceOrder/), press(app)]);
  return Object.fromEntries(new URL(request.url()).searchParams);
}

journey(
  'an owner gets the price of a maintenance at a dealer from the map, and books it after a refusal',
  async (app) => {
    const { page, texts, control } = app;
    const { screen, next, dealers, raiseDealers, atStep, confirmCost } = getCalculator(page, texts);
    const map = page.getByTestId('CALCULATOR_TO.MAP');
    const { unconfirmed, sendAgain } = texts.connection;
    app.expectConsoleErrors(/net::ERR_.*CreateMaintenanceOrder/);
    const callApi = await startAt(app, 'CalculatorTO');
    const countVisits = async () => (await callApi<unknown[]>('/garage/v1/ServiceRecord')).length;
    // Taken before any order, so the final check does not depend on how many visits the sandbox
    // begins with.
    const seeded = await countVisits();

    await screen.getByRole('button', { name: 'X16' }).waitFor();
    await screen.getByRole('button', { name: 'Семейный X12' }).click();
    await screen.getByText('ТО-3 (30 000 км)').waitFor();
    // The car is offered the 30 000 km maintenance at first. A mileage of 35 000 lies beyond it,
    // so the next one, at 40 000 km, has to replace it.
    await screen.getByLabel(texts.calculatorTO.typeStep.mileage).fill('35000');
    await screen.getByText('ТО-4 (40 000 км)').waitFor();
    await next.click();

    await raiseDealers();
    await dealers.getByRole('button', { name: 'Два Бренда Юг' }).click();
    const marker = map.getByRole('button', { name: 'Два Бренда Юг' });
    const pick = page.getByRole('button', { name: texts.dealers.picker.pickDealer });
    await marker.click();
    await pick.waitFor();
    // Going back must leave the calculator open with its map, as the same marker is clicked again
    // right after.
    await page.goBack();
    await marker.click();
    await pick.click();

    await screen.getByText(texts.calculatorTO.costStep.auxiliaryWork).click();
    await screen.getByRole('checkbox', { name: 'кондиционера' }).click();
    await screen.getByRole('checkbox', { name: 'лакокрасочного' }).click();
    // `\s` also matches the non-breaking space that number formats use between thousands.
    await screen.getByText(/^25\s460/).waitFor();
    await confirmCost();
    await screen.getByRole('checkbox', { name: texts.calculatorTO.contactsStep.agree }).click();
    await next.click();
    await chooseMoment(app, '10:30');
    // The second click hits the button of the next step, and must not send the order.
    await next.dblclick();
    await atStep(7);
    assert.deepEqual(await control('requests?operation=CreateMaintenanceOrderPost'), []);

    // The refusal arrives with status 200, so the app has to notice it in the body. With `times:
    // 1` it affects only the first order.
    const refusal = { ErrorInfo: 'Это время уже занято' };
    await control('faults', {
      path: `${OPERATIONS}/Create*`,
      method: 'POST',
      times: 1,
      status: 200,
      body: refusal,
    });
    const refused = await sendOrder(app);
    await closeDialog(app, refusal.ErrorInfo);
    await control('faults', { path: `${OPERATIONS}/Create*`, kind: 'drop-response', times: 1 });
    await sendOrder(app);
    await closeDialog(app, unconfirmed);
    // After an unconfirmed order this press brings up the same dialog again, and the order goes
    // out only with the button in it.
    await pressOrder(app);
    // The contact fields are taken out so that the rest can be compared in full below. The
    // marketing fields are awaited together with the order, because both result from the same
    // press.
    const [{ clientDescr: _, phone: __, email: ___, ...order }, fields] = await Promise.all([
      sendOrder(app, () => closeDialog(app, unconfirmed, sendAgain)),
      catchMarketingFields(page, 'ZayavkaNaTo'),
    ]);
    // Here the car and the sum are numbers and the works a list, while the order carries the same
    // values as strings, such as `3,12`. The undefined entry checks that the second car field is
    // absent.
    assert.deepEqual(
      [fields.carID, fields.iDOfCar, fields.additionalWork, fields.sum],
      [70101, undefined, ['3', '12'], 25460],
    );
    await closeDialog(app, texts.alerts.requestSent);
    await screen.waitFor({ state: 'detached' });

    // The refused order adds no visit. The one whose response was lost was still stored, and so
    // was its repeat, which makes two.
    assert.equal(await countVisits(), seeded + 2);
    // Laying the last order over the refused one changes nothing only if their shared fields are
    // equal. A price of 25000 in the repeat, for example, would replace 25460 and fail.
    assert.deepEqual({ ...refused, ...order }, refused);
    assert.deepEqual(order, {
      dealerPointId: '4202',
      vin: 'XAVX12E47N0000101',
      licensePlate: 'А101АА77',
      carId: '70101',
      carTypeId: '301',
      familyId: '12',
      orderDatetime: `${visitDay}T10:30:00`,
      serviceBookId: '1202',
      serviceBookColumnId: '120204',
      additionalWorks: '3,12',
      price: '25460',
    });
  },
);

journey(
  'a guest finds the car by its VIN, and cannot continue while the calculation fails',
  async (app) => {
    const { page, texts, control } = app;
    const { modelsStep, typeStep, costStep, contactsStep } = texts.calculatorTO;
    const { unconfirmed, sendAgain } = texts.connection;
    const { screen, next, confirmCost } = getCalculator(page, texts);
    const lookUp = async (vin: string) => {
      await screen.getByLabel(modelsStep.vinPlaceholder).fill(vin);
      await next.click();
    };
    app.expectConsoleErrors(/status of 503/);
    await startAt(app, 'CalculatorTO', undefined, { user: 'guest' });

    // Three outcomes of the same field: no car found, an error about the VIN, and a match. The
    // last six characters are enough, and the order at the end carries the full VIN.
    await lookUp('123456');
    await screen.getByText('Автомобиль с таким VIN не найден').waitFor();
    await lookUp('000999');
    await screen.getByText(modelsStep.vinError).waitFor();
    await lookUp('000103');
    await screen.getByText('X14 1.5 Город').waitFor();
    await chooseOption(page, typeStep.chooseType, 'ТО-2');
    await next.click();

    // Has no `times`, so the calculation keeps failing until the faults are deleted below.
    await control('faults', { path: `${OPERATIONS}/GetCalculation`, status: 503 });
    await screen.getByPlaceholder(texts.arvel.chooseCity).click();
    await screen.getByPlaceholder(texts.arvel.search, { exact: true }).fill('выездной');
    const pick = screen.getByRole('button', { name: texts.arvel.choseDealer });
    await pick.first().waitFor();
    // Once a second match is gone the search has narrowed the list to one dealer. The click needs
    // that, because Playwright refuses a locator with several matches.
    await pick.nth(1).waitFor({ state: 'detached' });
    await pick.click();

    await screen.getByText(costStep.auxiliaryWork).click();
    const tick = screen.getByRole('checkbox', { name: 'кондиционера' });
    await tick.click();
    const retry = screen.getByRole('button', { name: texts.common.tryAgain });
    await retry.waitFor();
    await untilDisabled(next);
    await fetch(`${app.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
    // Unticks the work, which asks for a new calculation now that the fault is gone. This is also
    // why the order ends up with no additional works.
    await tick.click();
    await confirmCost();

    await screen.getByRole('checkbox', { name: contactsStep.agree }).click();
    // The consent alone is not enough, as the required fields are still empty.
    await untilDisabled(next);
    const { lastName, name, middleName, phone } = texts.profile;
    const entries = {
      [lastName]: 'Иванов',
      [name]: 'Иван',
      [middleName]: 'Ильич',
      [phone]: '9001112233',
      [texts.myGarage.licensePlate]: 'А777АА77',
    };
    // The asterisk belongs to the label of a required field. The email is left out here, and the
    // order sends it as an empty string.
    for (const [label, text] of Object.entries(entries))
      await screen.getByLabel(`${label}*`, { exact: true }).fill(text);
    await next.click();
    await chooseMoment(app, '19:00');
    await next.click();

    app.expectConsoleErrors(/net::ERR_.*CreateMaintenanceOrder/);
    await control('faults', { path: `${OPERATIONS}/Create*`, kind: 'drop-response', times: 1 });
    await sendOrder(app);
    // A guest has no list of visits to check, so the dialog offers a phone number.
    await page.getByRole('dialog').getByRole('link', { name: '+7' }).waitFor();
    await closeDialog(app, unconfirmed);
    // The dealer system may accept an order with an empty response.
    await control('faults', { path: `${OPERATIONS}/Create*`, status: 200, body: '' });
    await pressOrder(app);
    const { carId, vin, email, additionalWorks, clientDescr } = await sendOrder(app, () =>
      closeDialog(app, unconfirmed, sendAgain),
    );
    await closeDialog(app, texts.alerts.requestSent);
    // `carId` is missing from the query altogether, whereas the email and the works are present
    // but empty. The full name is joined as last, first and middle name.
    assert.deepEqual(
      [carId, vin, email, additionalWorks, clientDescr],
      [undefined, 'XAVX14A22K0000103', '', '', 'Иванов Иван Ильич'],
    );
  },
  { context: { timezoneId: 'America/New_York' } },
);

journey('a VIN of the other brand shows its models, and a dealer without a price a message', async (app) => {
  const { page, texts, control } = app;
  const { dealerStep, modelsStep, typeStep } = texts.calculatorTO;
  const { screen, next, atStep } = getCalculator(page, texts);
  await startAt(app, 'CalculatorTO', undefined, { user: 'guest' });
  await screen.getByLabel(modelsStep.vinPlaceholder).fill('XLNY23C31P0000102');
  await next.click();
  await screen.getByText(/^Y23 /).waitFor();
  await chooseOption(page, typeStep.chooseType, 'ТО-2');

  // The answer names the dealer but holds no price. It is set before the step that lists dealers
  // opens, so no real price can arrive first.
  await control('faults', {
    path: `${OPERATIONS}/GetMaintenancePrice`,
    status: 200,
    body: [{ DealerPointId: 4202 }],
  });
  await next.click();
  await screen.getByPlaceholder(texts.arvel.chooseCity).click();
  await screen.getByTestId('DEALER_PRICE_CARD').getByText(dealerStep.noPrice).waitFor();
  await screen.getByRole('button', { name: texts.arvel.choseDealer }).click();
  await closeDialog(app, dealerStep.noPriceTitle);
  // Still on the dealer step: the choice was answered with a message and did not lead on.
  await atStep(3);
});

journey('a dealer given in the route is selected when its price has loaded', async (app) => {
  const { page, texts } = app;
  const { screen, next, atStep } = getCalculator(page, texts);
  await startAt(app, 'CalculatorTO', { dealerPointId: 4202 }, { user: 'guest' });
  await screen.getByLabel(texts.calculatorTO.modelsStep.vinPlaceholder).fill('XLNY23C31P0000102');
  await next.click();
  await screen.getByText(/^Y23 /).waitFor();
  await chooseOption(page, texts.calculatorTO.typeStep.chooseType, 'ТО-2');
  // The requests are held back before the click that leads to the dealers. Otherwise the price
  // could arrive so quickly that step 3 is over before it is seen.
  const sendPrices = await delayRequests(page, '**/GetMaintenancePrice*');
  await next.click();
  await atStep(3);
  sendPrices();
  // Nothing is clicked after the release, so reaching step 4 proves that the price alone completes
  // the selection.
  await atStep(4);
});
