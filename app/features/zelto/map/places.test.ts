/*
 * Checks how texts are read from a place and how the history of sent places is kept in storage.
 * The reader cases run all four getters on the same properties to show their order of fallbacks.
 * The history cases go through the real hook and storage key, so they cover parsing, validation,
 * order and the limit together.
 */
import { act, renderHook } from '@testing-library/react-native';

import { storage } from '@/services/storage/storage';

import { TELEMATICS_SENT_MAP_HISTORY } from '../telematicsKeys';
import {
  getAddressFromFeature,
  getDescriptionFromFeature,
  getIdFromFeature,
  getNameFromFeature,
  type Place,
} from './places';
import { useSentPlaces } from './useSentPlaces';

/**
 * The coordinates are fixed and valid, so `readPlaces` keeps these places and only the properties
 * matter.
 */
const place = (properties: Place['properties']): Place => ({
  properties,
  geometry: { coordinates: [37.6, 55.7] },
});
const numbered = (id: number) => place({ CompanyMetaData: { id: `p${id}` } });
const company = { id: '7', name: 'Firm', address: 'Street' };

// In the second case the empty name counts as missing, so the company name is used, and the
// missing description becomes the company address.
test.each([
  [{ name: 'N', description: 'D', CompanyMetaData: company }, ['N', 'D', 'Street', '7']],
  [{ name: '', CompanyMetaData: company }, ['Firm', 'Street', 'Street', '7']],
  [{ GeocoderMetaData: { text: 'Line' } }, ['Line', 'Line', 'Line', 'Line']],
  [undefined, ['', '', '', '']],
])('%j reads as %j', (properties, expected) => {
  const readers = [getNameFromFeature, getDescriptionFromFeature, getAddressFromFeature, getIdFromFeature];
  expect(readers.map((read) => read(place(properties)))).toEqual(expected);
});

// The first text makes `JSON.parse` throw. The next three parse but are not arrays, and the
// entries of the last one all lack a coordinates array.
test.each(['{', 'null', '{"a":1}', '"text"', '[1,null,{"geometry":{}}]'])(
  'ignores an invalid stored history: %s',
  (text) => {
    storage.general.set(TELEMATICS_SENT_MAP_HISTORY, text);
    expect(renderHook(useSentPlaces).result.current.sentPlaces).toEqual([]);
  },
);

test('stores the ten latest places without duplicates', () => {
  const { addToHistory } = renderHook(useSentPlaces).result.current;
  // Adding 11 pushes out 1, the oldest. The second 5 then removes the earlier one and moves to the
  // front, so the list stays at ten.
  act(() => [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 5].map(numbered).forEach(addToHistory));

  // A second render starts from the storage, which proves that the places were written there and
  // not only kept in state.
  const { sentPlaces } = renderHook(useSentPlaces).result.current;
  expect(sentPlaces).toEqual([5, 11, 10, 9, 8, 7, 6, 4, 3, 2].map(numbered));
});
