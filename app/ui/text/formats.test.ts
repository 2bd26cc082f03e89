/*
 * Checks periods, names and temperatures with Russian texts. The locale is a global default of
 * date-fns, so it is set before the first period is formatted.
 */
import { ru } from 'date-fns/locale/ru';
import { setDefaultOptions } from 'date-fns/setDefaultOptions';

import { formatTemperature, getDatePeriod } from './formats';
import { getFullName, getShortName } from './personNames';

beforeAll(() => setDefaultOptions({ locale: ru }));

// Months in `new Date` count from zero: 4 is May and 1 is February.
test.each([
  ['2024-03-01', '2024-03-31', 'март 2024'],
  ['2024-01-01', '2024-12-31', '2024'],
  ['2024-03-31', new Date(2024, 4, 1), 'март - май 2024'],
  ['2024-11-05', new Date(2025, 1, 1).getTime(), 'ноябрь 2024 - февраль 2025'],
  ['2024-11-05', 'soon', ''],
  [null, '2024-11-05', ''],
])('from %s to %s: %s', (start, end, expected) => {
  expect(getDatePeriod(start, end)).toBe(expected);
});

test('names from claims and from profiles', () => {
  const claims = { sub: '1', ext: { first_name: 'Анна', last_name: 'Иванова', middle_name: 'Петровна' } };
  const profile = { firstName: 'Анна', lastName: 'Иванова', patronymic: 'Петровна' };
  expect([getFullName(claims), getFullName(profile)]).toEqual(Array(2).fill('Иванова Анна Петровна'));
  // An empty last name is dropped together with its space.
  expect([getFullName({ firstName: 'Анна', lastName: '' }), getFullName(null)]).toEqual(['Анна', '']);
  expect(getShortName(claims, '\n')).toBe('Анна\nИванова');
  expect(getShortName({ sub: '1', ext: { first_name: 'Анна' } }, '\n')).toBe('Анна');
});

test('temperatures', () => {
  // -0.25 × 10 is -2.5, and `Math.round` takes halves upwards, to -2, which gives -0.2.
  expect([21.4, 21.449, -0.25].map(formatTemperature)).toEqual([21.4, 21.4, -0.2]);
});
