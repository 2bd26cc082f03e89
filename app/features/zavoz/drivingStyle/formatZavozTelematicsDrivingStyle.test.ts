import { enUS } from 'date-fns/locale/en-US';

import { localizedStrings } from '@/services/locale/localizedStrings';

import { formatZavozTelematicsDrivingStyle } from './formatZavozTelematicsDrivingStyle';

beforeAll(() => localizedStrings.setLanguage('en'));

it.each([
  [19.9, 'Bad'],
  [20, 'Normal'],
  [40, 'Good'],
  [80, 'Great'],
  [100, 'Great'],
  [101, 'Unknown'],
])('a score of %s is "%s"', (score, title) =>
  expect(formatZavozTelematicsDrivingStyle({ score }, enUS).score?.title).toBe(title),
);

it.each([{}, { score: null }, { score: 0, numberOfTrips: 0 }])('returns no score for %j', (statistics) =>
  expect(formatZavozTelematicsDrivingStyle(statistics, enUS).score).toBeUndefined(),
);

it('returns a tile for each value that is neither missing nor zero', () => {
  const statistics = {
    distanceKm: 0,
    maxSpeedKmH: 90,
    averageSpeedKmH: null,
    numberOfTrips: 1,
    durationMin: 61,
  };
  const { scoringData } = formatZavozTelematicsDrivingStyle(statistics, enUS);
  expect(scoringData.map(({ text }) => text)).toEqual(['90.0 km/h', '1 Trip', '1\u00a0hour 1\u00a0minute']);
});
