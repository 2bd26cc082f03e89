import { subDays } from 'date-fns/subDays';
import { subHours } from 'date-fns/subHours';

import { isDealerConfirmRequired } from '@/features/dealers/dealerConfirmation';
import { navigateTo } from '@/navigation/navigationRef';
import { GeneralStorageKeysEnum as Keys } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { checkAppSurvey } from './checkAppSurvey';

jest.mock('@/navigation/navigationRef', () => ({ navigateTo: jest.fn() }));
jest.mock('@/features/dealers/dealerConfirmation', () => ({ isDealerConfirmRequired: jest.fn(() => false) }));
jest.mock('@/navigation/navigateWhenUnblocked', () => ({
  navigateWhenUnblocked: async (navigate: () => void) => navigate(),
}));

const { general } = storage;
const afterContest = new Date(2026, 10, 1);

beforeEach(() => {
  jest.clearAllMocks();
  general.clearAll();
});

const start = async (now: Date) => {
  jest.mocked(navigateTo).mockClear();
  await checkAppSurvey(now);
  return jest.mocked(navigateTo).mock.calls.map(([name]) => name);
};

it('offers the survey at the tenth start, then counts days', async () => {
  for (let count = 1; count < 10; count += 1) expect(await start(afterContest)).toEqual([]);
  expect(general.getNumber(Keys.LAUNCH_COUNTER)).toBe(9);

  jest.mocked(isDealerConfirmRequired).mockReturnValueOnce(true);
  expect(await start(afterContest)).toEqual([]);
  expect(general.getNumber(Keys.LAUNCH_COUNTER)).toBe(9);

  expect(await start(afterContest)).toEqual(['AppSurveyOnboarding']);
  expect(general.getNumber(Keys.LAUNCH_COUNTER)).toBe(0);
  expect(general.contains(Keys.SURVEY_SHOWN_TIMESTAMP)).toBe(true);
});

it.each([
  [Keys.SURVEY_SHOWN_TIMESTAMP, 30, true],
  [Keys.SURVEY_SHOWN_TIMESTAMP, 29, false],
  [Keys.SURVEY_COMPLETED_TIMESTAMP, 60, true],
  [Keys.SURVEY_COMPLETED_TIMESTAMP, 59, false],
])('%s %i days ago: due is %s', async (key, days, isDue) => {
  general.set(key, subHours(subDays(afterContest, days), 1).toISOString());
  expect(await start(afterContest)).toEqual(isDue ? ['AppSurveyOnboarding'] : []);
});

it('offers no survey when the stored date is invalid', async () => {
  general.set(Keys.SURVEY_SHOWN_TIMESTAMP, 'yesterday');
  expect(await start(afterContest)).toEqual([]);
});

it('shows the contest at every third start until it ends', async () => {
  const beforeEnd = new Date(2026, 9, 31, 23, 59);
  const opened = [];
  for (let count = 1; count <= 6; count += 1) opened.push(await start(beforeEnd));
  expect(opened).toEqual([[], [], ['ContestModal'], [], [], ['ContestModal']]);
  expect(await start(afterContest)).toEqual([]);
  expect(general.getNumber(Keys.CONTEST_MODAL_LAUNCH_COUNTER)).toBe(6);
});
