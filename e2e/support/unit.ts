import type { SimulatedUnit } from '@sandbox/unit/SimulatedUnit';
import type { UnitSteering } from '@sandbox/unit/unitRoutes';

import type { Journey } from './journey';

/** The first owner's car with the aftermarket unit. */
export const UNIT_VIN = 'XLNY23C31P0000102';

export const steerUnit = ({ control }: Pick<Journey, 'control'>, steering: UnitSteering) =>
  control(`units/${UNIT_VIN}`, steering);

/** What the unit has been told to do, as "REMOTEON SUCCESS". */
export async function listUnitCommands({ control }: Pick<Journey, 'control'>): Promise<string[]> {
  const { commands } = await control<SimulatedUnit>(`units/${UNIT_VIN}`);
  return commands.map(({ command, result }) => `${command} ${result}`);
}
