import { endOfMonth } from 'date-fns/endOfMonth';
import { startOfMonth } from 'date-fns/startOfMonth';
import { subMonths } from 'date-fns/subMonths';

import type { TopDealersPeriodResponse } from '@/api/content/TopDealersApi';

import { ORIGIN } from '../pictures/pictures';

/** `first` and `last` are numbers of months ago. */
const period = (first: number, last = first) => ({
  dateFrom: startOfMonth(subMonths(new Date(), first)).toISOString(),
  dateUntil: endOfMonth(subMonths(new Date(), last)).toISOString(),
});

/** The third dealer of each list has no website. */
const rank = (...dealers: [name: string, city: string][]) =>
  dealers.map(([name, city], index) => ({
    id: `top-${name}`,
    name,
    city,
    website: index === 2 ? null : `${ORIGIN}/pages/website`,
  }));

/** Newest first. The current month has no dealers yet. */
export const listTopDealers = (): TopDealersPeriodResponse[] => [
  { brand: 'ARVEL', ...period(0), dealers: [] },
  {
    brand: 'arvel',
    ...period(1),
    dealers: rank(
      ['Арвел Центр Север', 'Москва'],
      ['Невский Автодом', 'Санкт-Петербург'],
      ['Волга Моторс', 'Казань'],
      ['Урал Авто', 'Екатеринбург'],
      ['Сибирский тракт', 'Новосибирск'],
    ),
  },
  {
    brand: 'LUNARO',
    ...period(3, 1),
    dealers: rank(
      ['Лунаро Премиум', 'Москва'],
      ['Балтика Авто', 'Калининград'],
      ['Южный берег', 'Краснодар'],
      ['Стрелка Моторс', 'Нижний Новгород'],
    ),
  },
  { brand: 'ARVEL', ...period(2), dealers: rank(['Дон Авто', 'Ростов-на-Дону']) },
];
