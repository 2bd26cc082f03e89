import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { SEEDED_UNIT_ID } from '@sandbox/data/telematics/unitPast';
import type { SimulatedUnit } from '@sandbox/unit/SimulatedUnit';
import type { UnitSteering } from '@sandbox/unit/unitRoutes';

import type { Journey } from './journey';

type App = Pick<Journey, 'control'>;

/** The first owner's car with a Zavoz unit. */
export const UNIT_VIN = 'XLNY23C31P0000102';

/** Route params of that unit and its car. */
export const seededUnit = { vin: UNIT_VIN, unitId: `unit-${SEEDED_UNIT_ID}` };
export const unitCar = { vin: UNIT_VIN, carId: 70102 };

export const steerUnit = ({ control }: App, steering: UnitSteering, vin = UNIT_VIN) =>
  control(`units/${vin}`, steering);

/** Repeats the message until `element` is visible: messages that are sent before the app is connected are lost. */
export async function reportUntil(app: App, steering: UnitSteering, element: Locator, vin = UNIT_VIN) {
  for (let attempt = 0; !(await element.isVisible()); attempt += 1) {
    assert.ok(attempt < 60, `${String(element)} has not appeared`);
    await steerUnit(app, steering, vin);
    await element.waitFor({ timeout: 500 }).catch(() => undefined);
  }
}

/** Commands that the unit has received, like "REMOTEON SUCCESS". */
export async function listUnitCommands({ control }: App): Promise<string[]> {
  const { commands } = await control<SimulatedUnit>(`units/${UNIT_VIN}`);
  return commands.map(({ command, result }) => `${command} ${result}`);
}
