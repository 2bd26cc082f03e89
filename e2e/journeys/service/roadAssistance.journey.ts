/*
 * These journeys cover road assistance: ordering and renewing a card, ordering cards for a fleet,
 * reading the terms, and reaching the phone number when data is missing. Most of them inject a
 * fault into the sandbox, act on the screen, and then clear the faults to see the app recover. Two
 * rules recur: an order with an unknown outcome is repeated only after a confirmation, and a phone
 * number stays within reach while requests fail or hang. The last journey walks through the
 * service menu that leads to these and other screens.
 */
import assert from 'node:assert/strict';

import { fleetOwner } from '@sandbox/data/users';
import { getBuildSettings } from '@sandbox/settings';

import { findButton, whenNotBusy } from '../../support/buttons';
import { closeDialog } from '../../support/forms';
import { carWithoutUnit, journey } from '../../support/journey';
import { getRouteName, openRoute, startAt } from '../../support/startAt';

/**
 * The cars serve as route parameters, and their VINs identify the right card or order in the
 * checks.
 */
const familyCar = { carId: 70101, vin: 'XAVX12E47N0000101', brand: 301 };
const premiumCar = { carId: 70102, vin: 'XLNY23C31P0000102', brand: 302 };

journey('an owner orders an assistance card after correcting the phone number', async (app) => {
  const { page, texts, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 400.*road-assistance/, /Create PAT card error/);
  await startAt(app, 'RoadAssistance', familyCar);
  const screen = page.getByTestId('ROAD_ASSISTANCE');
  const field = (name: string) => page.getByTestId(`FIELD.${name}`);
  const send = whenNotBusy(page.getByRole('button', { name: texts.about.send, exact: true }));
  const dialog = page.getByRole('dialog');

  await screen.getByRole('button', { name: texts.myGarage.activate }).click();
  // The invalid plate is reported while the form is still being filled in. It is then emptied, and
  // the order below carries an empty plateNumber, so the field is optional.
  await field('plateNumber').fill('123');
  await page.getByText(texts.carService.invalidLicensePlate).waitFor();
  await field('plateNumber').fill('');
  await field('middleName').fill('Петровна');
  // This number has 6 digits, while the message in the dialog asks for 11.
  await field('phone').fill('+7 (900) 12');
  await send.click();
  await dialog.getByText(/11 цифр\s+Исправьте данные/).waitFor();
  await dialog.getByRole('button', { name: texts.lock.buttons.repeat }).click();
  await dialog.waitFor({ state: 'detached' });

  await field('phone').fill('+7 (900) 123 45 67');
  const [order] = await Promise.all([
    page.waitForRequest(
      (request) => request.method() === 'POST' && request.url().endsWith('/road-assistance'),
    ),
    send.click(),
  ]);
  // The spaces and brackets typed into the phone field are gone from the request. The last and
  // first names were not typed here, so the form had filled them in.
  assert.deepEqual(order.postDataJSON(), {
    lastName: 'Дорожная',
    firstName: 'Вера',
    middleName: 'Петровна',
    phone: '+79001234567',
    VIN: familyCar.vin,
    plateNumber: '',
  });
  await dialog.getByText(texts.myGarage.cardActivated).waitFor();
  // More than one button in the dialog can have this name, and Playwright refuses to click an
  // ambiguous match.
  await dialog.getByRole('button', { name: texts.common.close }).last().click();
  await screen.getByText('77000000101').waitFor();
  await screen.getByText(texts.carService.roadsideAssistanceCommon.prolongationCondition).waitFor();
});

journey('a card whose response is missing is ordered again only after a confirmation', async (app) => {
  const { page, texts, control, sandboxUrl, expectConsoleErrors } = app;
  const { connection, myGarage } = texts;
  expectConsoleErrors(/(net::ERR_|status of 503).*road-assistance/);
  const path = '*/road-assistance';
  const loseResponse = () => control('faults', { path, method: 'POST', kind: 'drop-response', times: 1 });
  // Opening another route can leave an earlier screen in the page, so the locator is limited to
  // the visible one.
  const screen = page.getByTestId('ROAD_ASSISTANCE').filter({ visible: true });
  const send = whenNotBusy(findButton(page, texts.about.send));

  await startAt(app, 'RoadAssistance', familyCar);
  await screen.getByRole('button', { name: myGarage.activate }).click();
  await loseResponse();
  // With this request failing too, the app cannot look up whether the card was made, and has to
  // report the order as unconfirmed.
  await control('faults', { path, method: 'GET', status: 503 });
  await send.click();
  await closeDialog(app, connection.unconfirmed);
  // Removes the injected faults. The lost response was used up by the first order, but the failing
  // lookup would go on.
  await fetch(`${sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  // Even with a working connection, this tap brings back the question. The order goes out again
  // when the dialog is answered with "send again".
  await send.click();
  await closeDialog(app, connection.unconfirmed, connection.sendAgain);
  await closeDialog(app, myGarage.cardActivated);
  await screen.getByText('77000000101').waitFor();
  // A renewed card would show another text.
  await screen.getByText(texts.carService.roadsideAssistanceCommon.prolongationCondition).waitFor();

  await openRoute(page, 'RoadAssistanceForm', { ...premiumCar, isRenew: true });
  // This time the lookup works, so one lost response is not enough to raise the question: the
  // renewal is reported as done.
  await loseResponse();
  await send.click();
  await closeDialog(app, myGarage.cardRenewed);
});

journey(
  'a fleet owner orders assistance cards after a failed request, and a toast shows the progress',
  async (app) => {
    const { page, texts, control, expectConsoleErrors } = app;
    expectConsoleErrors(/ERR_.*activate-vidod/);
    const vin = 'XAVX14F00P0001002';
    await startAt(app, 'VidodCardsActivation', { isAll: false, vinList: [vin] }, { user: fleetOwner });
    const connect = whenNotBusy(page.getByRole('button', { name: texts.common.connect, exact: true }));

    // The fault hits the first attempt. The second tap on the button then leads to the same
    // dialog, which is answered with "send again" further down.
    await control('faults', { path: '*/activate-vidod', method: 'POST', kind: 'drop', times: 1 });
    await connect.click();
    await closeDialog(app, texts.connection.unconfirmed);
    await connect.click();

    // The two waits are set up before the dialog is confirmed, so neither the response nor the
    // short-lived link can be missed.
    const [activation] = await Promise.all([
      page.waitForResponse(
        (response) => response.request().method() === 'POST' && response.url().endsWith('/activate-vidod'),
      ),
      // The toast shows this link for a few seconds only.
      page.getByText(texts.jobs.goToDetail).waitFor(),
      closeDialog(app, texts.connection.unconfirmed, texts.connection.sendAgain),
    ]);
    await page.waitForURL(/\/garage$/);

    // The activation response carries the id of its job. The journey advances that job before it
    // looks for the card.
    await control(`jobs/${((await activation.json()) as { id: string }).id}/advance`, {});
    await openRoute(page, 'RoadAssistance', { carId: 71002, vin, search: vin, brand: 301 });
    await page.getByTestId('ASSISTANCE_CARD').getByText('77000001002').waitFor();
  },
);

journey(
  'offline, a driver still sees the phone number of the road assistance, and the card once online',
  async (app) => {
    const { page, texts, sandboxUrl, expectConsoleErrors } = app;
    const { REACT_ZIRIR_PHONE: premiumLine, REACT_VIDOD_LUNARO_PHONE: clubLine } =
      getBuildSettings(sandboxUrl);
    expectConsoleErrors(/net::ERR_|socket\.io/i, carWithoutUnit);
    const screen = page.getByTestId('ROAD_ASSISTANCE').filter({ visible: true });
    // Browsers load the code of a screen when it first opens, so open it before going offline.
    await startAt(app, 'RoadAssistance', familyCar);
    await screen.getByRole('button', { name: texts.myGarage.activate }).waitFor();
    await openRoute(page, 'CarDetails', { carId: premiumCar.carId });
    const details = page.getByTestId('CAR_DETAILS_SCREEN');
    // The button tapped next is on this screen, so the details must have loaded before the
    // connection is cut.
    await details.getByText(premiumCar.vin).first().waitFor();

    await page.context().setOffline(true);
    await details.getByRole('button', { name: texts.myGarage.roadsideAssistance }).click();
    // The issuer of the card is not known yet, so both numbers show.
    await screen.getByText(premiumLine!).click({ trial: true });
    await screen.getByText(clubLine!).click({ trial: true });
    await screen.getByText(texts.connection.notConnection).waitFor();

    // The card that now arrives settles which number applies: the premium one stays and the other
    // one disappears.
    await page.context().setOffline(false);
    await screen.getByTestId('ASSISTANCE_CARD').getByText(premiumCar.vin).waitFor();
    await screen.getByText(clubLine!).waitFor({ state: 'detached' });
    await screen.getByText(premiumLine!).click({ trial: true });
  },
);

journey('no new card is offered while the request for the current one fails', async (app) => {
  const { page, texts, control, sandboxUrl, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 503/);
  const screen = page.getByTestId('ROAD_ASSISTANCE');
  const retry = findButton(screen, texts.common.tryAgain);
  // Describes the refused state, which is the same whether the cars or the card could not be
  // loaded. The retry button is awaited first because count() does not wait: the two zeros would
  // also hold on a screen that is still loading.
  const untilRefused = async () => {
    await retry.waitFor();
    await screen.getByTestId('HOT_LINE').first().click({ trial: true });
    assert.equal(await screen.getByTestId('ASSISTANCE_CARD').count(), 0);
    assert.equal(await findButton(screen, texts.myGarage.activate).count(), 0);
  };

  await control('faults', { path: '/users/v1/cars', method: 'GET', status: 503 });
  await startAt(app, 'RoadAssistance', premiumCar);
  await untilRefused();

  // Clearing removes the fault on the cars as well, so the new fault on the card has to be set
  // afterwards.
  await fetch(`${sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  await control('faults', { path: '*/road-assistance', method: 'GET', status: 503 });
  // The retry button of the first failure may still be on the screen. Without this wait, the check
  // below could pass on that old state.
  const refusal = page.waitForResponse((response) => response.url().endsWith('/road-assistance'));
  await retry.click();
  await refusal;
  await untilRefused();

  await fetch(`${sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  await retry.click();
  await screen.getByTestId('ASSISTANCE_CARD').getByText(premiumCar.vin).waitFor();
});

journey('a card shows although the list of cars fails, because its car is requested by VIN', async (app) => {
  const { page, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 503/);
  const vin = 'XAVX12F00P0001001';
  // This fault is not cleared, so the card below has to appear without the list. The route
  // parameters supply the VIN.
  await control('faults', { path: '/users/v1/cars', method: 'GET', status: 503 });
  await startAt(app, 'RoadAssistance', { carId: 71001, vin, search: vin, brand: 301 }, { user: fleetOwner });
  await page.getByTestId('ASSISTANCE_CARD').getByText('77000001001').waitFor();
});

journey('a driver can call the road assistance before the list of cars has loaded', async (app) => {
  const { page, texts, control, sandboxUrl } = app;
  // The request for the cars gets no answer during the whole journey, so the picker stays without
  // its list.
  await control('faults', { path: '/users/v1/external/cars*', kind: 'hang' });
  await startAt(app, 'CarPicker', { nextScreen: 'RoadAssistance' });
  const picker = page.getByTestId('CAR_PICKER');
  // Trial clicks check that both controls can be pressed, and no call is started.
  await picker.getByText(getBuildSettings(sandboxUrl).REACT_ROAD_ASSISTANCE_PHONE!).click({ trial: true });
  await picker.getByRole('button', { name: texts.common.continue }).click({ trial: true });
});

journey('terms without a file show an error, and a tap requests them again', async (app) => {
  const { page, texts, control, sandboxUrl } = app;
  const { accordion } = texts.myGarage.vidod;
  const path = '*/documents/by-slug/*';
  // The request succeeds, but its empty body names no file. This is a different case from a failed
  // request.
  await control('faults', { path, method: 'GET', status: 200, body: {} });
  await startAt(app, 'ServiceRoadsideAssistance', undefined, { user: 'guest' });
  const terms = page.getByText(accordion.fullTerms);
  await page.getByText(accordion.more).click();
  await terms.click();
  await page.getByText(texts.errorBoundary.title).waitFor();

  // The screen does not show when the document has loaded, so tap until it opens.
  await fetch(`${sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  // A tap gets one second, and its failure is ignored, because the text may be covered or gone
  // once the viewer opens. The route name decides when to stop.
  while ((await getRouteName(page)) !== 'WebViewPDF')
    await terms.click({ timeout: 1000 }).catch(() => undefined);
  // The viewer gets the address of the document in its "url" parameter. The journey fetches that
  // address itself and checks that the content starts like a PDF.
  const viewer = await page.getByTestId('WEB_VIEW_PDF').locator('iframe').getAttribute('src');
  const file = new URL(viewer!).searchParams.get('url')!;
  assert.match(file, /\/files\/.*ARVEL_assistance/);
  assert.match(await (await fetch(file)).text(), /^%PDF/);
});

journey('every entry of the service menu opens its screen', async (app) => {
  const { page, texts } = app;
  const { myGarage, carService, arvel } = texts;
  // The maintenance tile counts the cars that have loaded.
  await startAt(app, 'Garage');
  await page.getByText('Семейный X12').first().waitFor();
  await openRoute(page, 'ServiceMenu');
  const menu = page.getByTestId('SERVICE_MENU');
  // The keys are the route names expected after a tap, and the values are the names of the tiles.
  const entries = {
    Offers: myGarage.specialOffers,
    ManualModelPicker: carService.guide,
    ServiceArvelWarranty: carService.arvelWarranty,
    DealersMap: myGarage.location.mapLabel,
    ServiceRoadsideAssistance: carService.roadsideAssistance,
    ServiceVehicleIndicators: arvel.indicators,
    TopDealers: carService.topDealers.bestDealersForMonth,
    CarPicker: carService.maintenanceRegulations,
  };

  for (const [route, name] of Object.entries(entries)) {
    await menu.getByRole('button', { name, exact: true }).click();
    // The route name is read once, so the menu must have gone first, or its own route could be
    // read.
    await menu.waitFor({ state: 'hidden' });
    assert.equal(await getRouteName(page), route);
    // Screens underneath may keep their own back buttons in the page. The last visible one is
    // taken as that of the top screen.
    await page
      .getByRole('button', { name: texts.common.back, exact: true })
      .filter({ visible: true })
      .last()
      .click();
    await menu.waitFor();
  }
});
