import { parseISO } from 'date-fns/parseISO';

import { replacePastTime } from './visitMoments';

it.each([
  ['05T10:00', '05T09:00', '05T10:15'],
  ['05T10:14:59', '05T09:00', '05T10:15'],
  ['05T10:15', '05T09:00', '05T10:30'],
  ['05T23:50', '05T09:00', '06T00:00'],
  ['05T10:50', '06T09:00', '06T09:00'],
])('at %s, the chosen time %s becomes %s', (now, picked, expected) => {
  const at = (text: string) => parseISO(`2025-03-${text}`);
  expect(replacePastTime(at(picked), at(now))).toEqual(at(expected));
});
