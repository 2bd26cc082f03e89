import type { AppealHistoryResponse } from '@/api/users/appealRecords';
import { localizedStrings } from '@/services/locale/localizedStrings';

import {
  getAppealsHistoryWithTitleDate,
  getDuePrompt,
  getMasterMessageText,
  isRatingWindowOpen,
} from './conversation';

const point = (fields: Partial<AppealHistoryResponse>): AppealHistoryResponse => ({
  id: 'point',
  appealId: 1,
  messageId: 1,
  createdAt: '',
  updatedAt: '',
  ...fields,
});

it('adds one heading for each day, starting with the oldest message, without mutating the input', () => {
  const points = Object.freeze([
    point({ createdAt: '2026-03-06T10:00', updatedAt: '2026-03-08T10:00' }),
    point({ createdAt: 'no date' }),
    point({ createdAt: '2026-03-05T12:00', updatedAt: '2026-03-05T13:00' }),
    point({ createdAt: '2026-03-05T10:00', updatedAt: '2026-03-05T11:00' }),
  ]);
  expect(
    getAppealsHistoryWithTitleDate(points).map((shown) => [shown.titleMessageDate, shown.titleAnswerDate]),
  ).toEqual([
    ['06 марта', '08 марта'],
    ['', ''],
    ['', ''],
    ['05 марта', ''],
  ]);
});

it('omits empty fields from the first message and separates the comment', () => {
  const { carService, community } = localizedStrings;
  expect(
    getMasterMessageText({ FeedbackId: 1, DealerDescr: 'North', VersionDescr: '', MessageText: 'Hi' }),
  ).toBe(`${carService.dealer}: North\n\n${community.yourComment}: Hi`);
  expect(getMasterMessageText({ FeedbackId: 1 })).toBe('');
});

const unhappy = point({ answer: 'not_contacted' });

it.each([
  ['completed, without a request', { StatusId: 4 }, [], 1],
  ['completed after a negative answer', { StatusId: 4 }, [unhappy, unhappy], 3],
  ['completed, with a request that has no answer', { StatusId: 4 }, [point({}), unhappy], undefined],
  ['rated', { StatusId: 4 }, [point({ answer: 'contacted_ok', rating: 5 })], undefined],
  ['reopened', { StatusId: 4, IsReopened: true }, [unhappy], undefined],
  ['in work', { StatusId: 2 }, [], undefined],
])('returns the next request for a rating of an appeal: %s', (_, appeal, points, due) => {
  expect(getDuePrompt({ FeedbackId: 1, ...appeal }, points)).toBe(due);
});

it.each([
  [3.9, true, true],
  [4.1, true, false],
  [4.1, false, true],
])(
  'a request for a rating after %s days, if the appeal can be rated (%s), is open: %s',
  (days, canRate, isOpen) => {
    const createdAt = new Date(Date.now() - days * 86_400_000).toISOString();
    expect(isRatingWindowOpen(point({ createdAt }), canRate)).toBe(isOpen);
  },
);
