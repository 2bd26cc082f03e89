import type { BackendUserCar, ByVin, ClientCar, ExternalCar } from './ClientCar';
import { type CarSources, mergeCars } from './mergeCars';
import { getSharedBrand } from './useCarsMainBrandName';

const dealer = (...vins: string[]): ByVin<ExternalCar> =>
  Object.fromEntries(
    vins.map((vin) => [vin, { vin, carId: 1, carDescr: vin, isOwner: true, brandId: 301, familyId: 8 }]),
  );
const backend = (...vins: string[]): BackendUserCar[] =>
  vins.map((vin) => ({ id: vin, name: vin, vin, isTelematics: vin.startsWith('T') }));
const vehicles = (...vins: string[]) =>
  Object.fromEntries(vins.map((vin) => [vin, { vin, authorizeType: 0 as const }]));
const listed = (...vins: string[]) => ({ vehicles: vehicles(...vins), listedVehicles: vins });

/** "+b": has `mainInfo`, "+t": has telematics access, "!": is missing in the dealer system. */
const format = ({ vin, mainInfo, authorizationType, isTelematicsOnly }: ClientCar) =>
  `${vin}${mainInfo ? '+b' : ''}${authorizationType === 0 ? '+t' : ''}${isTelematicsOnly ? '!' : ''}`;

const cases: [string, CarSources, string[]][] = [
  ['no data has loaded', {}, []],
  ['a vehicle that is missing in the dealer system', listed('Z'), ['Z+t!']],
  [
    'vehicles are listed at once, without isTelematicsOnly until all pages have loaded',
    { ...listed('A', 'B'), backendCars: backend('A'), areLsCarsComplete: false },
    ['A+b+t', 'B+t'],
  ],
  [
    'a vehicle on a later page is not isTelematicsOnly',
    { ...listed('B', 'Z'), lsCars: dealer('A'), allLsCars: dealer('A', 'B', 'C') },
    ['B+t', 'Z+t!', 'A'],
  ],
  [
    'a search lists the active vehicle, and adds the access to the found cars',
    {
      lsCars: dealer('A'),
      allLsCars: dealer('A', 'B', 'C'),
      vehicles: vehicles('A', 'B', 'C'),
      listedVehicles: ['B'],
    },
    ['B+t', 'A'],
  ],
  [
    'the order of the backend, then the other cars',
    { lsCars: dealer('A', 'B', 'C'), backendCars: backend('C', 'gone', 'A') },
    ['C+b', 'A+b', 'B'],
  ],
  [
    'access is added, but no cars',
    { lsCars: dealer('A'), backendCars: backend('Z', 'A'), vehicles: vehicles('A', 'Z') },
    ['A+b+t'],
  ],
  [
    'vehicles come before the first car without telematics',
    {
      lsCars: dealer('N', 'T'),
      backendCars: backend('T', 'N'),
      ...listed('Z', 'T'),
    },
    ['T+b+t', 'Z+t!', 'N+b'],
  ],
  [
    'a car that moves up keeps its mainInfo',
    {
      lsCars: dealer('N', 'T'),
      backendCars: backend('N', 'T'),
      ...listed('T'),
    },
    ['T+b+t', 'N+b'],
  ],
  [
    'vehicles follow the last backend car if all backend cars have telematics',
    {
      lsCars: dealer('A', 'T'),
      backendCars: backend('T'),
      ...listed('Z', 'T'),
    },
    ['T+b+t', 'Z+t!', 'A'],
  ],
  [
    'vehicles come first without a response of the backend',
    { lsCars: dealer('A', 'T'), ...listed('T') },
    ['T+t', 'A'],
  ],
];

test.each(cases)('merging: %s', (_, sources, expected) => {
  expect(mergeCars(sources).map(format)).toEqual(expected);
});

test.each([
  [[], null],
  [[301, 301], 'ARVEL'],
  [[340], 'LUNARO'],
  [[301, 302], null],
  [[0, 302], 'LUNARO'],
  [[302, 0], null],
])('brand codes %j: the shared brand is %s', (codes, brand) => {
  expect(getSharedBrand(codes)).toBe(brand);
});
