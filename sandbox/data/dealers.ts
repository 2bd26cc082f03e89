import type { BrandCode } from './brands';

export interface City {
  id: string;
  name: string;
  latitude: number;
  longitude: number;
}

export interface Dealer {
  id: string;
  /** The dealer point's number, the same in the dealer system and in the users service's dealer list. */
  pointId: number;
  cityId: string;
  name: string;
  brandIds: BrandCode[];
  address: string;
  phone: string;
  workingHours: string;
  latitude: number;
  longitude: number;
}

export const cities: City[] = [
  { id: 'moscow', name: 'Москва', latitude: 55.7558, longitude: 37.6173 },
  { id: 'petersburg', name: 'Санкт-Петербург', latitude: 59.9386, longitude: 30.3141 },
  { id: 'kazan', name: 'Казань', latitude: 55.7963, longitude: 49.1088 },
];

export const dealers: Dealer[] = [
  {
    id: '9d3c5e70-1c44-4d0a-b7f1-3a2e4c5d0201',
    pointId: 4201,
    cityId: 'moscow',
    name: 'Арвел Центр Север',
    brandIds: [301],
    address: 'Москва, Образцовая улица, 1',
    phone: '+7 900 000-02-01',
    workingHours: '09:00-21:00',
    latitude: 55.8105,
    longitude: 37.5902,
  },
  {
    id: '9d3c5e70-1c44-4d0a-b7f1-3a2e4c5d0202',
    pointId: 4202,
    cityId: 'moscow',
    name: 'Два Бренда Юг',
    brandIds: [301, 302],
    address: 'Москва, Примерный проезд, 12',
    phone: '+7 900 000-02-02',
    workingHours: '08:00-20:00',
    latitude: 55.6604,
    longitude: 37.6109,
  },
  {
    id: '9d3c5e70-1c44-4d0a-b7f1-3a2e4c5d0203',
    pointId: 4203,
    cityId: 'petersburg',
    name: 'Лунаро Нева',
    brandIds: [302, 340],
    address: 'Санкт-Петербург, Учебная набережная, 5',
    phone: '+7 900 000-02-03',
    workingHours: '09:00-21:00',
    latitude: 59.9011,
    longitude: 30.3402,
  },
  {
    id: '9d3c5e70-1c44-4d0a-b7f1-3a2e4c5d0204',
    pointId: 4204,
    cityId: 'kazan',
    name: 'Таврин Казань',
    brandIds: [340, 301],
    address: 'Казань, Макетная улица, 30',
    phone: '+7 900 000-02-04',
    workingHours: '09:00-20:00',
    latitude: 55.8214,
    longitude: 49.1403,
  },
];

/** Invented streets, for addresses that somebody looks up. */
export const streets = [
  'Образцовая улица',
  'Примерный проезд',
  'Учебная набережная',
  'Макетная улица',
  'Черновой переулок',
];
