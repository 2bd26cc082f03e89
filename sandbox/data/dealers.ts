/*
 * Builds the list of dealers, once, when the module loads. Four dealers are written out in full
 * because other seeds need their exact values; the rest are short rows that the map in `dealers`
 * expands with the help of the row's index and its city. Nothing is random, so the same rows give
 * the same ids, positions and ratings on each start. The price is that row order matters: a row
 * added in the middle renumbers and moves those after it.
 */
import type { BrandCode } from './brands';

export interface City {
  id: string;
  name: string;
  latitude: number;
  longitude: number;
}

export interface Dealer {
  id: string;
  /** The dealer's id in the dealer system and in the users service. */
  pointId: number;
  /**
   * Must be the id of an entry in `cities` or `towns`, because `findCity` searches just these two.
   */
  cityId: string;
  name: string;
  brandIds: BrandCode[];
  address: string;
  phone: string;
  workingHours: string;
  /**
   * Filled in even for dealers with `isOffMap`, so code that builds a dealer list has to look at
   * that flag and not at the value.
   */
  latitude: number;
  longitude: number;
  /** The dealer has not entered coordinates, so dealer lists contain none. */
  isOffMap?: true;
  /** Monday is 0. */
  daysOff: number[];
  /** From 1 to 10. 0 means no rating. */
  ratings: [service: number, sales: number];
  isInCalculator: boolean;
  hasPromotions: boolean;
}

/** The cities with most dealers. The seeded cars and places are here. */
export const cities: City[] = [
  { id: 'moscow', name: 'Москва', latitude: 55.7558, longitude: 37.6173 },
  { id: 'petersburg', name: 'Санкт-Петербург', latitude: 59.9386, longitude: 30.3141 },
  { id: 'kazan', name: 'Казань', latitude: 55.7963, longitude: 49.1088 },
];

/**
 * Latitude comes before longitude. Both are plain numbers, so the compiler does not notice a swap.
 */
const town = (id: string, name: string, latitude: number, longitude: number): City => ({
  id,
  name,
  latitude,
  longitude,
});

/** Other towns, with one or two dealers each. */
export const towns: City[] = [
  town('novgorod', 'Нижний Новгород', 56.3269, 44.0059),
  town('yekaterinburg', 'Екатеринбург', 56.8389, 60.6057),
  town('samara', 'Самара', 53.1959, 50.1002),
  town('rostov', 'Ростов-на-Дону', 47.2357, 39.7015),
  town('krasnodar', 'Краснодар', 45.0355, 38.9753),
  town('novosibirsk', 'Новосибирск', 55.0302, 82.9204),
  town('voronezh', 'Воронеж', 51.6608, 39.2003),
  town('ufa', 'Уфа', 54.7351, 55.9587),
  town('perm', 'Пермь', 58.0105, 56.2502),
  town('tver', 'Тверь', 56.8587, 35.9176),
  town('yaroslavl', 'Ярославль', 57.6261, 39.8845),
  town('tula', 'Тула', 54.1931, 37.6173),
];

/**
 * The `!` hides a failed search from the type checker: an unknown id returns undefined, and the
 * expansion below would then throw on `city.name` while the module loads.
 */
export const findCity = (cityId: string) => [...cities, ...towns].find(({ id }) => id === cityId)!;

/** Invented streets for the address search. */
export const streets = [
  'Ольховая улица',
  'Прибрежный проезд',
  'Тихая набережная',
  'Малиновая улица',
  'Цветочный переулок',
];

/**
 * The spread copies the reference to `daysOff`, so the named dealers share one array. Replace it
 * for a dealer instead of pushing into it.
 */
const alwaysOpen = { daysOff: [], isInCalculator: true, hasPromotions: true };

/** Dealers that other seeds refer to. */
const namedDealers: Dealer[] = [
  {
    id: '9d3c5e70-1c44-4d0a-b7f1-3a2e4c5d0201',
    pointId: 4201,
    ...alwaysOpen,
    ratings: [9.4, 8.8],
    cityId: 'moscow',
    name: 'Арвел Центр Север',
    brandIds: [301],
    address: 'Москва, Ольховая улица, 1',
    phone: '+7 900 000-02-01',
    workingHours: '09:00-21:00',
    latitude: 55.8105,
    longitude: 37.5902,
  },
  {
    id: '9d3c5e70-1c44-4d0a-b7f1-3a2e4c5d0202',
    pointId: 4202,
    ...alwaysOpen,
    ratings: [8.1, 6.5],
    cityId: 'moscow',
    name: 'Два Бренда Юг',
    brandIds: [301, 302],
    address: 'Москва, Прибрежный проезд, 12',
    phone: '+7 900 000-02-02',
    workingHours: '08:00-20:00',
    latitude: 55.6604,
    longitude: 37.6109,
  },
  {
    id: '9d3c5e70-1c44-4d0a-b7f1-3a2e4c5d0203',
    pointId: 4203,
    ...alwaysOpen,
    ratings: [9, 9.6],
    cityId: 'petersburg',
    name: 'Лунаро Нева',
    brandIds: [302, 340],
    address: 'Санкт-Петербург, Тихая набережная, 5',
    phone: '+7 900 000-02-03',
    workingHours: '09:00-21:00',
    latitude: 59.9011,
    longitude: 30.3402,
  },
  {
    id: '9d3c5e70-1c44-4d0a-b7f1-3a2e4c5d0204',
    pointId: 4204,
    ...alwaysOpen,
    ratings: [7, 3.9],
    cityId: 'kazan',
    name: 'Таврин Казань',
    brandIds: [340, 301],
    address: 'Казань, Малиновая улица, 30',
    phone: '+7 900 000-02-04',
    workingHours: '09:00-20:00',
    latitude: 55.8214,
    longitude: 49.1403,
  },
];

/**
 * `as const` keeps the literal types 301, 302 and 340; as plain numbers they would not fit a list
 * of specific brand codes.
 */
const [ARVEL, LUNARO, TAVRIN] = [301, 302, 340] as const;

/**
 * Puts two dealers of different brands at exactly one address and position, a case that the
 * computed scatter would not give.
 */
const sharedSpot = { address: 'Москва, Малиновая улица, 40', latitude: 55.7712, longitude: 37.7803 };

/**
 * `peculiar` is spread last in the expansion, so it wins over each computed value, as `sharedSpot`
 * does over the address and the coordinates. Append new rows at the end to keep existing ids
 * stable.
 */
const furtherDealers: [cityId: string, name: string, brandIds: BrandCode[], peculiar?: Partial<Dealer>][] = [
  ['moscow', 'Арвел Восток', [ARVEL], sharedSpot],
  ['moscow', 'Лунаро Восток', [LUNARO], sharedSpot],
  ['moscow', 'Арвел Кольцо', [ARVEL], { hasPromotions: false, ratings: [0, 0] }],
  ['moscow', 'Арвел Выездной сервис', [ARVEL], { isOffMap: true }],
  ['moscow', 'Автодом Запад', [ARVEL, LUNARO]],
  ['moscow', 'Лунаро Парк', [LUNARO, TAVRIN]],
  ['moscow', 'Арвел Сити', [ARVEL]],
  ['moscow', 'Лунаро Высота', [LUNARO]],
  ['moscow', 'Автодом Речной', [ARVEL, LUNARO, TAVRIN]],
  ['petersburg', 'Арвел Балтика', [ARVEL]],
  ['petersburg', 'Автодом Маяк', [ARVEL, LUNARO]],
  ['petersburg', 'Лунаро Острова', [LUNARO]],
  ['petersburg', 'Арвел Залив', [ARVEL]],
  ['kazan', 'Лунаро Казань', [LUNARO]],
  ['kazan', 'Автодом Слобода', [ARVEL, LUNARO]],
  ['novgorod', 'Арвел Стрелка', [ARVEL]],
  ['novgorod', 'Лунаро Ока', [LUNARO, TAVRIN]],
  ['yekaterinburg', 'Арвел Урал', [ARVEL]],
  ['yekaterinburg', 'Лунаро Малахит', [LUNARO]],
  ['yekaterinburg', 'Автодом Исеть', [ARVEL, LUNARO]],
  ['samara', 'Арвел Волга', [ARVEL]],
  ['samara', 'Лунаро Самара', [LUNARO]],
  ['rostov', 'Арвел Дон', [ARVEL]],
  ['rostov', 'Лунаро Степь', [LUNARO], { isOffMap: true }],
  ['krasnodar', 'Арвел Кубань', [ARVEL]],
  ['krasnodar', 'Лунаро Солнечный', [LUNARO, TAVRIN]],
  ['novosibirsk', 'Арвел Сибирь', [ARVEL]],
  ['novosibirsk', 'Лунаро Обь', [LUNARO]],
  ['voronezh', 'Автодом Черноземье', [ARVEL, LUNARO]],
  ['ufa', 'Арвел Уфа', [ARVEL]],
  ['ufa', 'Лунаро Белая река', [LUNARO]],
  ['perm', 'Автодом Кама', [ARVEL, LUNARO]],
  ['tver', 'Арвел Тверь', [ARVEL]],
  ['yaroslavl', 'Лунаро Ярославль', [LUNARO]],
  ['tula', 'Автодом Тула', [ARVEL, LUNARO]],
  ['tula', 'Таврин Тула', [TAVRIN]],
];

/**
 * The lists here have 3, 10 and 5 entries and are walked by the same index, so hours, days off and
 * ratings combine differently from row to row.
 */
const HOURS = ['09:00-21:00', '08:00-20:00', '10:00-19:00'];
/** Every day of the week is some dealer's day off, so that there is always a closed dealer. */
const DAYS_OFF = [[], [6], [5, 6], [], [0], [1], [], [2], [3], [4]];
/**
 * Includes a dealer with a sales rating but no service rating, [0, 9], so each of the two has to
 * be checked for 0 separately.
 */
const RATINGS: Dealer['ratings'][] = [
  [9.7, 9.1],
  [6.8, 8.2],
  [3.6, 5.5],
  [0, 9],
  [8.5, 7.4],
];
/**
 * In radians, about 137.5 degrees. Turning by it for each row keeps the dealers of one city from
 * lining up in the same direction.
 */
const GOLDEN_ANGLE = 2.4;

/**
 * Needs a non-empty list and an index of at least 0. It returns the item itself, so rows with the
 * same remainder share one array of days off or ratings.
 */
const cycle = <Item>(items: Item[], index: number) => items[index % items.length]!;

/**
 * The named dealers come first and hold the numbers 01 to 04.
 */
export const dealers: Dealer[] = [
  ...namedDealers,
  ...furtherDealers.map(([cityId, name, brandIds, peculiar], index): Dealer => {
    const city = findCity(cityId);
    // Continues after the named dealers: row 0 gets "05", which gives the pointId 4205 and an id
    // ending in 0205. The id pattern has room for two digits, so it works up to 99 dealers.
    const number = String(namedDealers.length + index + 1).padStart(2, '0');
    // Takes the values 0.035, 0.055, 0.075 and 0.095 in turn, so neighbouring rows also differ in
    // distance.
    const degreesFromCentre = 0.035 + (index % 4) * 0.02;
    // Row 4 in Moscow has the distance 0.035 and the angle 9.6, whose cosine is about -0.985:
    // 55.7558 - 0.0345 gives the latitude 55.7213. Longitude is stretched by 1.7 because a degree
    // of longitude is shorter than one of latitude this far north.
    const scatter = (centre: number, share: number) =>
      Number((centre + share * degreesFromCentre).toFixed(4));
    return {
      id: `9d3c5e70-1c44-4d0a-b7f1-3a2e4c5d02${number}`,
      pointId: Number(`42${number}`),
      cityId,
      name,
      brandIds,
      address: `${city.name}, ${cycle(streets, index)}, ${index * 2 + 3}`,
      phone: `+7 900 000-02-${number}`,
      workingHours: cycle(HOURS, index),
      latitude: scatter(city.latitude, Math.cos(index * GOLDEN_ANGLE)),
      longitude: scatter(city.longitude, Math.sin(index * GOLDEN_ANGLE) * 1.7),
      daysOff: cycle(DAYS_OFF, index),
      ratings: cycle(RATINGS, index),
      isInCalculator: index % 3 !== 2,
      hasPromotions: index % 5 !== 3,
      ...peculiar,
    };
  }),
];
