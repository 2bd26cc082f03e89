import { labelCars } from './getCarName';

test('adds the licence plate or the end of the VIN to cars with the same name', () => {
  const cars = [
    { vin: 'XAV00000000000101', carDescr: 'X12', licensePlate: 'А001АА77' },
    { vin: 'XAV00000000000102', carDescr: 'X12', licensePlate: '' },
    { vin: 'XAV00000000000103', carDescr: 'X14', licensePlate: 'А003АА77' },
    { vin: 'XAV00000000000104', carDescr: '' },
  ];
  expect(labelCars(cars).map(({ label }) => label)).toEqual([
    'X12 · А001АА77',
    'X12 · 000102',
    'X14',
    'XAV00000000000104',
  ]);
});
