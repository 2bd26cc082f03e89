import { QueryClient } from '@tanstack/react-query';

import { getZeltoTelematicsVehiclesQueryKey } from '@/features/zelto/queries';

import { getBackendUserCarsQueryKey } from './backendCarQueries';
import { nameCarInText } from './nameCarInText';

const family = { vin: 'A', name: 'Family car' };

it.each([
  ['the only car', [family], {}, 'A', 'Locked'],
  ['one of several', [family, { vin: 'B' }], {}, 'A', 'Family car: Locked'],
  ['a car that the user has not named', [family], { B: { fullName: 'Arvel 5' } }, 'B', 'Arvel 5: Locked'],
  ['an unknown car', [family, { vin: 'B' }], {}, 'C', 'Locked'],
])('text about %s', (_, cars, vehicles, vin, expected) => {
  const client = new QueryClient();
  client.setQueryData(getBackendUserCarsQueryKey(), cars);
  client.setQueryData(getZeltoTelematicsVehiclesQueryKey(), vehicles);
  expect(nameCarInText(client, vin, 'Locked')).toBe(expected);
  client.clear();
});
