import type { Locator, Page } from 'playwright-core';

import type { CarReport, CarSteering } from '@sandbox/car/carRoutes';
import { SEEDED_ACCESS_CODE } from '@sandbox/data/telematics/zelto';

import { whenNotBusy } from './buttons';
import type { Journey } from './journey';
import { untilStill } from './untilStill';

/** The first owner's car with activated telematics. */
export const CONNECTED_VIN = 'XAVX12E47N0000101';

export const steerCar = ({ control }: Pick<Journey, 'control'>, steering: CarSteering, vin = CONNECTED_VIN) =>
  control<CarReport>(`cars/${vin}`, steering);

/** Commands that the car has received, like "startEngine(10) ok". A rejected one ends with its error code instead. */
export async function listCommands(
  { control }: Pick<Journey, 'control'>,
  vin = CONNECTED_VIN,
): Promise<string[]> {
  const { calls } = await control<CarReport>(`cars/${vin}`);
  return calls
    .filter(({ operation }) => operation !== 'getVehicleState')
    .map(({ operation, args, outcome }) => `${operation}(${JSON.stringify(args).slice(1, -1)}) ${outcome}`);
}

/** Waits with timers of the page: they start after the button's own timer and are longer, so they end after it. */
export const waitForHold = (page: Page) =>
  page.evaluate(async () => {
    // The first delay is needed because the browser reports the start of the touch late.
    for (const delay of [100, 1050]) await new Promise((resolve) => setTimeout(resolve, delay));
  });

/** Holds a command button long enough to send its command. */
export async function hold(button: Locator): Promise<void> {
  const page = button.page();
  // Waits until the button is enabled, does not move and is not covered.
  await whenNotBusy(button).click({ trial: true });
  // On a busy machine, an opening sheet may pause, which Playwright takes for its end.
  await untilStill(button);
  await button.hover();
  await page.mouse.down();
  await waitForHold(page);
  await page.mouse.up();
}

export async function enterAccessCode(page: Page, code: string = SEEDED_ACCESS_CODE): Promise<void> {
  const field = page.getByTestId('ZELTO_CODE_SETUP').getByTestId('CODE_INPUT');
  await field.fill('');
  await field.fill(code);
}

/** Drops the car's WebSocket messages about its state. Call it before the app connects. */
export const dropStateMessages = (page: Page) =>
  page.routeWebSocket('**/sandbox/car-updates/**', (socket) => {
    socket.connectToServer().onMessage((message) => {
      if (!String(message).includes('["state"')) socket.send(message);
    });
  });
