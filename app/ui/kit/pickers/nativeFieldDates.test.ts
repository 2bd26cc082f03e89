import { fromNativeField, toNativeField } from './nativeFieldDates';

const at = (day: number, hours: number, minutes: number) => new Date(2024, 0, day, hours, minutes);

it.each([
  [{ date: at(5, 10, 7) }, { value: '10:00', min: undefined, max: undefined, step: 900 }],
  // The earliest time is rounded up to a whole step.
  [
    { date: at(5, 10, 7), minimumDate: at(5, 10, 7) },
    { value: '10:15', min: '10:15', step: 900 },
  ],
  [
    { date: at(6, 9, 0), minimumDate: at(5, 10, 7), maximumDate: at(6, 18, 0) },
    { value: '09:00', max: '18:00' },
  ],
  [
    { date: at(5, 20, 0), maximumDate: at(5, 18, 10) },
    { value: '18:00', max: '18:00' },
  ],
  [
    { date: at(5, 10, 7), minuteInterval: 5 as const },
    { value: '10:05', step: 300 },
  ],
])('time field %#', (settings, field) => {
  expect(toNativeField({ mode: 'time', minuteInterval: 15, ...settings })).toMatchObject(field);
});

it.each([
  [{ minimumDate: at(2, 23, 0) }, { value: '2024-01-05', min: '2024-01-02' }],
  [{ minimumDate: at(9, 0, 0) }, { value: '2024-01-09', min: '2024-01-09' }],
  [{ maximumDate: at(3, 0, 0) }, { value: '2024-01-03', max: '2024-01-03' }],
])('date field starts within its limits %#', (limits, field) => {
  expect(toNativeField({ mode: 'date', date: at(5, 10, 7), ...limits })).toMatchObject(field);
});

it('a new day keeps the time, and a new time keeps the day', () => {
  expect(fromNativeField('2024-03-31', 'date', at(30, 10, 7))).toEqual(new Date(2024, 2, 31, 10, 7));
  expect(fromNativeField('18:45', 'time', at(30, 10, 7))).toEqual(at(30, 18, 45));
});
