/*
 * Holds the catalogue of car models and paint colours that other data refers to by number. Each
 * model carries its versions, and its showColorId points into carColors. findModel and findColor
 * turn such numbers back into records. The arrays are shared module constants, not built anew per
 * call, so a change to a record would be seen by all its users.
 */
import type { BrandCode } from './brands';
import type { SilhouetteName } from '../pictures/silhouettes';

export interface CarVersion {
  /** The id in the dealer system. */
  id: number;
  name: string;
  /**
   * Ready display text with its unit, such as "2.0 л", unlike the numeric power and price.
   */
  engineVolume: string;
  /** Kilowatts. */
  enginePower: number;
  transmission: string;
  drive: string;
  fuel: string;
  /** Seconds from 0 to 100 km/h. */
  acceleration: number;
  /** Roubles. */
  price: number;
}

/** A model family with the ids of the dealer system. Stock and content refer to the same models. */
export interface CarModel {
  /**
   * The key that findModel searches by, so it has to be unique across all brands, not just within
   * one.
   */
  familyId: number;
  brandId: BrandCode;
  name: string;
  bodyType: string;
  /**
   * Limited to the names that the pictures module defines, so a model cannot name a missing
   * silhouette.
   */
  silhouette: SilhouetteName;
  /** The colour in advertising pictures. */
  showColorId: number;
  slogan: string;
  /**
   * Version ids follow the family here: family 12 has 1201 and 1202, family 8 has 801. Cars store
   * both numbers, so the two must belong together.
   */
  versions: CarVersion[];
}

/**
 * Spread first in each version, so a version can override either value by naming it afterwards.
 * Power and volume differ between versions and are written out there.
 */
const petrol = { fuel: 'Бензин', transmission: 'Робот, 7 ступеней' };

/**
 * The order follows neither id nor brand: family 8 comes last, after 43. Look models up by
 * familyId and not by position.
 */
export const carModels: CarModel[] = [
  {
    familyId: 12,
    brandId: 301,
    name: 'X12',
    bodyType: 'Внедорожник 5-дв',
    silhouette: 'crossover',
    showColorId: 1,
    slogan: 'Просторный салон, тихий ход и полный привод уже в базовой комплектации.',
    versions: [
      {
        ...petrol,
        id: 1201,
        name: 'X12 2.0 Комфорт',
        engineVolume: '2.0 л',
        enginePower: 147,
        drive: 'Полный',
        acceleration: 8.4,
        price: 3_190_000,
      },
      {
        ...petrol,
        id: 1202,
        name: 'X12 2.0 Престиж',
        engineVolume: '2.0 л',
        enginePower: 175,
        drive: 'Полный',
        acceleration: 7.6,
        price: 3_590_000,
      },
    ],
  },
  {
    familyId: 14,
    brandId: 301,
    name: 'X14',
    bodyType: 'Седан 5-дв',
    silhouette: 'sedan',
    showColorId: 3,
    slogan: 'Лёгкий и экономичный: создан для города и тесных парковок.',
    versions: [
      {
        ...petrol,
        id: 1401,
        name: 'X14 1.5 Город',
        engineVolume: '1.5 л',
        enginePower: 108,
        drive: 'Передний',
        acceleration: 9.8,
        price: 2_290_000,
      },
    ],
  },
  {
    familyId: 23,
    brandId: 302,
    name: 'Y23',
    bodyType: 'Внедорожник 5-дв',
    silhouette: 'offRoader',
    showColorId: 2,
    slogan: 'Высокий просвет и багажник, в который входят коляска и лыжи.',
    versions: [
      {
        ...petrol,
        id: 2301,
        name: 'Y23 1.6 Актив',
        engineVolume: '1.6 л',
        enginePower: 137,
        drive: 'Передний',
        acceleration: 8.9,
        price: 2_740_000,
      },
    ],
  },
  {
    familyId: 25,
    brandId: 302,
    name: 'Y25',
    bodyType: 'Внедорожник 5-дв',
    silhouette: 'large',
    showColorId: 4,
    slogan: 'Панорамная крыша и запас хода для путешествия через всю страну.',
    versions: [
      {
        ...petrol,
        id: 2501,
        name: 'Y25 2.0 Путешествие',
        engineVolume: '2.0 л',
        enginePower: 180,
        drive: 'Полный',
        acceleration: 7.9,
        price: 3_980_000,
      },
    ],
  },
  {
    familyId: 43,
    brandId: 340,
    name: 'T3',
    bodyType: 'Кроссовер 5-дв',
    silhouette: 'hatchback',
    showColorId: 4,
    slogan: 'Первый автомобиль, в котором есть всё нужное и ничего лишнего.',
    versions: [
      {
        ...petrol,
        id: 4301,
        name: 'T3 1.5 Старт',
        engineVolume: '1.5 л',
        enginePower: 105,
        drive: 'Передний',
        acceleration: 10.4,
        price: 1_990_000,
      },
    ],
  },
  {
    familyId: 8,
    brandId: 301,
    name: 'X8',
    bodyType: 'Внедорожник 5-дв',
    silhouette: 'large',
    showColorId: 4,
    slogan: 'Семь полноценных мест и свой климат для каждого ряда.',
    versions: [
      {
        ...petrol,
        id: 801,
        name: 'X8 2.0 Семья',
        engineVolume: '2.0 л',
        enginePower: 160,
        drive: 'Полный',
        acceleration: 8.8,
        price: 3_790_000,
      },
    ],
  },
];

export interface CarColor {
  /** The id in the dealer system. */
  id: number;
  name: string;
  hex: string;
}

/**
 * Cars and models store these ids, so renumbering a colour means changing colorId and showColorId
 * wherever they are used.
 */
export const carColors: CarColor[] = [
  { id: 1, name: 'Серый графит', hex: '#5B6168' },
  { id: 2, name: 'Синий лёд', hex: '#6495ED' },
  { id: 3, name: 'Белый', hex: '#FFFFF0' },
  { id: 4, name: 'Красный', hex: '#C8102E' },
  { id: 5, name: 'Чёрный', hex: '#000000' },
];

/**
 * The exclamation mark only silences the type checker. An id outside the catalogue, such as 99,
 * still yields undefined, so callers must pass a familyId that is listed above.
 */
export const findModel = (familyId: number) => carModels.find((model) => model.familyId === familyId)!;
/**
 * The same precondition holds here: only ids 1 to 5 give a colour.
 */
export const findColor = (colorId: number) => carColors.find(({ id }) => id === colorId)!;
