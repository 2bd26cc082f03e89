import type { BackendUserCar, ByVin, ClientCar, ExternalCar } from './ClientCar';
import { type CarSources, mergeCars } from './mergeCars';
import { getSharedBrand } from './useCarsMainBrandName';

const dealer = (...vins: string[]): ByVin<ExternalCar> =>
  Object.fromEntries(
    vins.map((vin) => [vin, { vin, carId: 1, carDescr: vin, isOwner: true, brandId: 301, familyId: 8 }]),
  );
/** Those that begin with a small letter are tied to no dealer. */
const backend = (...vins: string[]): BackendUserCar[] =>
  vins.map((vin) => ({
    id: vin,
    name: vin,
    vin,
    isTelematics: vin.startsWith('T'),
    lsCarTypeId: /^[a-z]/.test(vin) ? undefined : 301,
  }));
const vehicles = (...vins: string[]) =>
  Object.fromEntries(vins.map((vin) => [vin, { vin, authorizeType: 0 as const }]));

/** "+b": has the backend's record; "+t": has telematics access; "!": known to no dealer. */
const sketch = ({ vin, mainInfo, authorizationType, isTelematicsOnly }: ClientCar) =>
  `${vin}${mainInfo ? '+b' : ''}${authorizationType === 0 ? '+t' : ''}${isTelematicsOnly ? '!' : ''}`;

const cases: [string, CarSources, string[]][] = [
  ['nothing has loaded', {}, []],
  [
    'vehicles alone, when they are asked for',
    { vehicles: vehicles('Z'), includeTelematicsCars: true },
    ['Z+t!'],
  ],
  [
    'while the dealer system is silent, the backend tells whose car it is',
    {
      vehicles: vehicles('A', 'z', 'unknown'),
      backendCars: backend('A', 'z'),
      knownLsCarsAre: 'loading',
      includeTelematicsCars: true,
    },
    ['A+b+t', 'z+b+t!'],
  ],
  [
    'a vehicle of a later page is a car like the others',
    {
      lsCars: dealer('A'),
      knownLsCars: dealer('A', 'B', 'C'),
      knownLsCarsAre: 'cut',
      vehicles: vehicles('B', 'far'),
      includeTelematicsCars: true,
    },
    ['B+t', 'far+t', 'A'],
  ],
  [
    'the backend orders; the rest follows',
    { lsCars: dealer('A', 'B', 'C'), backendCars: backend('C', 'gone', 'A') },
    ['C+b', 'A+b', 'B'],
  ],
  [
    'access without extra cars',
    { lsCars: dealer('A'), backendCars: backend('Z', 'A'), vehicles: vehicles('A', 'Z') },
    ['A+b+t'],
  ],
  [
    'vehicles come before the first car without telematics',
    {
      lsCars: dealer('N', 'T'),
      backendCars: backend('T', 'N'),
      vehicles: vehicles('Z', 'T'),
      includeTelematicsCars: true,
    },
    ['T+b+t', 'Z+t!', 'N+b'],
  ],
  [
    'a car that is moved up keeps its record',
    {
      lsCars: dealer('N', 'T'),
      backendCars: backend('N', 'T'),
      vehicles: vehicles('T'),
      includeTelematicsCars: true,
    },
    ['T+b+t', 'N+b'],
  ],
  [
    'vehicles follow the last backend car when none lacks telematics',
    {
      lsCars: dealer('A', 'T'),
      backendCars: backend('T'),
      vehicles: vehicles('Z', 'T'),
      includeTelematicsCars: true,
    },
    ['T+b+t', 'Z+t!', 'A'],
  ],
  [
    'vehicles lead while the backend is silent',
    { lsCars: dealer('A', 'T'), vehicles: vehicles('T'), includeTelematicsCars: true },
    ['T+t', 'A'],
  ],
];

test.each(cases)('merging: %s', (_, sources, expected) => {
  expect(mergeCars(sources).map(sketch)).toEqual(expected);
});

test.each([
  [[], null],
  [[301, 301], 'ARVEL'],
  [[340], 'LUNARO'],
  [[301, 302], null],
  [[0, 302], 'LUNARO'],
  [[302, 0], null],
])('the brand of the cars %j is %s', (codes, brand) => {
  expect(getSharedBrand(codes)).toBe(brand);
});
