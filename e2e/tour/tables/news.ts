/*
 * Lists the stops for news, stories, contests, offers and events. Most of them wait for a seeded
 * Russian headline or name, which stays the same in both languages of the tour. Stories are marked
 * as transient because they close by themselves.
 */
import type { NewsRouteParams } from '@/features/news/routeParams';
import type { TabRouteParams } from '@/navigation/routeParams';

import type { TourTable } from '../stop';

/**
 * The two stops of `BrandHistory` await different years, so the second one also shows that
 * switching to `LUNARO` took effect.
 */
export const newsTour: TourTable<NewsRouteParams & Pick<TabRouteParams, 'News'>> = {
  News: [
    { shows: 'Мой лучший маршрут' },
    { variant: 'guest', user: 'guest', shows: 'Обновлённый ARVEL X12 уже у дилеров' },
  ],
  Story: [
    { params: { id: 'story-winter' }, shows: 'Зима близко', isTransient: true },
    {
      variant: 'guest',
      user: 'guest',
      params: { id: 'story-theme' },
      shows: 'Светлая или тёмная?',
      isTransient: true,
    },
  ],
  ContestDetail: [
    { params: { id: 'contest-route' }, shows: 'Багажник на крышу' },
    { variant: 'won', params: { id: 'contest-picnic' }, shows: 'Набор для пикника' },
    { variant: 'six winners', user: 'guest', params: { id: 'contest-quiz' }, shows: 'Лесков Олег' },
    {
      variant: 'closed early',
      params: { id: 'contest-track' },
      // The id alone selects this state: other contests on the same route await a prize or a
      // winner.
      shows: (texts) => texts.contests.receiptFinished,
    },
  ],
  ContestRegistration: { params: { id: 'contest-route' }, shows: (texts) => texts.contests.linkToPost },
  ContestModal: { shows: { testId: 'CONTEST_MODAL' } },
  BrandHistory: [
    { shows: /1961/ },
    { variant: 'lunaro', act: (page) => page.getByRole('button', { name: 'LUNARO' }).click(), shows: /2006/ },
  ],
  Offers: [
    { shows: 'ТО по фиксированной цене' },
    {
      variant: 'empty',
      // Answers the publication requests with status 200 and an empty body. This makes it a
      // successful answer without content, unlike the round with a failing backend.
      prepare: ({ control }) =>
        control('faults', { path: '/content/v1/publication*', status: 200, body: {} }),
      shows: (texts) => texts.common.nothingFound,
    },
  ],
  PublicationNews: { shows: 'Пять простых шагов до первых морозов' },
  CalendarOfEvents: { shows: 'Встреча владельцев на набережной' },
  PublicationDetails: [
    { params: { id: 'news-winter', title: 'Новости' }, shows: 'памятку для водителя' },
    { variant: 'bare', params: { id: 'news-hours' }, shows: (texts) => texts.arvel.scheduleTestdrive },
  ],
};
