import { getCityDealerships, getFullAddress } from './bookingRecord';

const dealership = (id: number, name: string, city: string) => ({
  id,
  name,
  address: { city: { name: city } },
});
const all = [
  dealership(1, 'авто', 'Казань'),
  dealership(2, 'Яр', 'Казань'),
  dealership(3, 'Бор', 'Москва'),
  { id: 4, name: 'Без адреса' },
];

it.each([
  { city: 'Казань', warehouse: { dealers: [] }, ids: [2, 1] },
  { city: 'Казань', warehouse: {}, ids: [2, 1] },
  { city: 'Казань', warehouse: { dealers: [1, 3] }, ids: [1] },
  { city: 'Москва', warehouse: { dealers: [1] }, ids: [] },
  { city: 'Казань', warehouse: undefined, ids: [] },
  { city: null, warehouse: {}, ids: [] },
])('city $city and warehouse $warehouse: dealerships $ids', ({ city, warehouse, ids }) => {
  expect(getCityDealerships(city, warehouse, all).map(({ id }) => id)).toEqual(ids);
});

const building = { streetTypeFull: 'улица', street: 'Ясная', house: '5' };

it.each([
  [undefined, ''],
  [building, 'улица Ясная 5'],
  [{ ...building, flatTypeFull: 'офис', flat: '2' }, 'улица Ясная 5, офис 2'],
  [{ street: 'Ясная', flat: '2' }, 'Ясная, 2'],
])('formats %j as "%s"', (address, text) => expect(getFullAddress(address)).toBe(text));
