import { getShareAccessDefaultValues, getSharedPermissionsFromForm } from './shareAccessForm';

it('a new access lasts from today to the same day of the next month, or to its last day', () => {
  expect(getShareAccessDefaultValues([], undefined, undefined, new Date(2025, 2, 31, 14))).toEqual({
    phone: '',
    startDate: new Date(2025, 2, 31),
    endDate: new Date(2025, 3, 30, 23, 59, 59, 999),
    user: null,
    features: {},
  });
});

it('fills the form from an existing access, and sends all features', () => {
  const features = ([3, 2, 1] as const).map(
    (id) => ({ id, name: '', chooseType: id === 3 ? 1 : 0 }) as const,
  );
  const form = getShareAccessDefaultValues(features, {
    id: 1,
    phone: '+7 900 000 00 02',
    startTime: new Date(2025, 5, 1, 9).getTime(),
    endTime: new Date(2025, 5, 9, 23).getTime(),
    authorityList: ([2, 3, 9] as const).map((id) => ({ id, name: '', state: id === 3 ? 0 : 1 })),
  });
  expect(form).toMatchObject({
    phone: '+7 (900) 000-00-02',
    startDate: new Date(2025, 5, 1),
    endDate: new Date(2025, 5, 9, 23),
  });
  expect(getSharedPermissionsFromForm(form.features)).toEqual([
    { id: 1, state: 0 },
    { id: 2, state: 1 },
    { id: 3, state: 1 },
  ]);
});
