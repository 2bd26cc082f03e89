import type { Locator, Page } from 'playwright-core';

import type { CarReport, CarSteering } from '@sandbox/car/carRoutes';
import { SEEDED_ACCESS_CODE } from '@sandbox/data/telematics/zelto';

import { whenFree } from './buttons';
import type { Journey } from './journey';
import { untilStill } from './untilStill';

/** The first owner's car that is activated from the start. */
export const CONNECTED_VIN = 'XAVX12E47N0000101';

export const steerCar = ({ control }: Pick<Journey, 'control'>, steering: CarSteering, vin = CONNECTED_VIN) =>
  control<CarReport>(`cars/${vin}`, steering);

/** What the car has been told to do, as "startEngine(10) ok" or with the code of its refusal. */
export async function listCommands(
  { control }: Pick<Journey, 'control'>,
  vin = CONNECTED_VIN,
): Promise<string[]> {
  const { calls } = await control<CarReport>(`cars/${vin}`);
  return calls
    .filter(({ operation }) => operation !== 'getVehicleState')
    .map(({ operation, args, outcome }) => `${operation}(${JSON.stringify(args).slice(1, -1)}) ${outcome}`);
}

/** A timer of the page that is set later and for longer ends after the button's own, however busy the machine is. */
export const waitOutHold = (page: Page) =>
  page.evaluate(async () => {
    // The first lets the browser report the press, which it does with a delay.
    for (const delay of [100, 1050]) await new Promise((resolve) => setTimeout(resolve, delay));
  });

/** Holds a command button until its border has closed, and lets go. */
export async function hold(button: Locator): Promise<void> {
  const page = button.page();
  // Waits until the button is enabled, stands still and lies on top.
  await whenFree(button).click({ trial: true });
  // On a busy machine a rising sheet may seem to stand still for a moment.
  await untilStill(button);
  await button.hover();
  await page.mouse.down();
  await waitOutHold(page);
  await page.mouse.up();
}

export async function enterAccessCode(page: Page, code: string = SEEDED_ACCESS_CODE): Promise<void> {
  const field = page.getByTestId('ZELTO_CODE_SETUP').getByTestId('CODE_INPUT');
  await field.fill('');
  await field.fill(code);
}

/** From now on nothing arrives that the car reports by itself. Call it before the app connects. */
export const loseReports = (page: Page) =>
  page.routeWebSocket('**/sandbox/car-updates/**', (socket) => {
    socket.connectToServer().onMessage((message) => {
      if (!String(message).includes('["state"')) socket.send(message);
    });
  });
