import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { SEEDED_UNIT_ID } from '@sandbox/data/telematics/unitPast';
import type { SimulatedUnit } from '@sandbox/unit/SimulatedUnit';
import type { UnitSteering } from '@sandbox/unit/unitRoutes';

import type { Journey } from './journey';

type App = Pick<Journey, 'control'>;

/** The first owner's car with the aftermarket unit. */
export const UNIT_VIN = 'XLNY23C31P0000102';

/** As the routes name that unit and its car. */
export const seededUnit = { vin: UNIT_VIN, unitId: `unit-${SEEDED_UNIT_ID}` };
export const unitCar = { vin: UNIT_VIN, carId: 70102 };

export const steerUnit = ({ control }: App, steering: UnitSteering, vin = UNIT_VIN) =>
  control(`units/${vin}`, steering);

/** A report that is made before the app listens reaches nobody: it is repeated until `sight` shows it. */
export async function reportUntil(app: App, steering: UnitSteering, sight: Locator, vin = UNIT_VIN) {
  for (let attempt = 0; !(await sight.isVisible()); attempt += 1) {
    assert.ok(attempt < 60, `${String(sight)} has not come`);
    await steerUnit(app, steering, vin);
    await sight.waitFor({ timeout: 500 }).catch(() => undefined);
  }
}

/** What the unit has been told to do, as "REMOTEON SUCCESS". */
export async function listUnitCommands({ control }: App): Promise<string[]> {
  const { commands } = await control<SimulatedUnit>(`units/${UNIT_VIN}`);
  return commands.map(({ command, result }) => `${command} ${result}`);
}
