import type { BrandCode } from './brands';
import { dayFromNow, toDealerDate } from './dates';
import { FRIEND_ID, OWNER_ID } from './users';

/** One car for all services, which identify it by its VIN. */
export interface Car {
  vin: string;
  /** The user whose garage contains the car. Null if only the dealer system knows it. */
  ownerId: string | null;
  /** The car's id in the users service, and the name that the user gave it. */
  backendId: string;
  name: string;
  isPrimary: boolean;
  /** The car's id and client in the dealer system. Null if no dealer knows the car. */
  dealer: { carId: number; clientId: number } | null;
  /** The dealer system lists the car for its client, but with another person as the owner. */
  isOwnedByOther?: true;
  brandId: BrandCode;
  /** Ids of the dealer system, see `carModels.ts`. */
  familyId: number;
  versionId: number;
  colorId: number;
  year: number;
  plate: string;
  mileage: number;
  /** "dd.MM.yyyy" */
  warrantyBeginDate: string;
  hasRecall: boolean;
  hasPurchaseSurvey?: boolean;
  /** The telematics system that the car is connected to, and the car's id there. */
  telematics: { system: 'zelto' | 'zavoz'; unitId: string } | null;
  /** The telematics system that the car can be connected to. */
  connectableTo: 'zelto' | 'zavoz' | null;
  position: { latitude: number; longitude: number };
}

export const yearsAgo = (years: number) => {
  const day = dayFromNow(Math.round(-365.25 * years));
  return { year: day.getFullYear(), warrantyBeginDate: toDealerDate(day) };
};

export const createCars = (): Car[] => [
  {
    vin: 'XAVX12E47N0000101',
    ownerId: OWNER_ID,
    backendId: '2b8c1f04-7f0e-4f59-8a34-5c1f6b9a0101',
    name: 'Семейный X12',
    isPrimary: true,
    dealer: { carId: 70101, clientId: 51001 },
    brandId: 301,
    familyId: 12,
    versionId: 1202,
    colorId: 1,
    ...yearsAgo(2.1),
    plate: 'А101АА77',
    mileage: 28250,
    hasRecall: false,
    telematics: { system: 'zelto', unitId: 'zelto-70101' },
    connectableTo: null,
    position: { latitude: 55.7601, longitude: 37.6187 },
  },
  {
    vin: 'XLNY23C31P0000102',
    ownerId: OWNER_ID,
    backendId: '2b8c1f04-7f0e-4f59-8a34-5c1f6b9a0102',
    name: 'LUNARO Y23',
    isPrimary: false,
    dealer: { carId: 70102, clientId: 51002 },
    brandId: 302,
    familyId: 23,
    versionId: 2301,
    colorId: 2,
    ...yearsAgo(0.6),
    plate: 'В102ВВ77',
    mileage: 8120,
    hasRecall: false,
    telematics: { system: 'zavoz', unitId: '90102' },
    connectableTo: null,
    position: { latitude: 55.7312, longitude: 37.5871 },
  },
  {
    vin: 'XAVX14A22K0000103',
    ownerId: OWNER_ID,
    backendId: '2b8c1f04-7f0e-4f59-8a34-5c1f6b9a0103',
    name: 'ARVEL X14',
    isPrimary: false,
    dealer: { carId: 70103, clientId: 51001 },
    brandId: 301,
    familyId: 14,
    versionId: 1401,
    colorId: 3,
    ...yearsAgo(4.2),
    plate: 'С103СС77',
    mileage: 61400,
    hasRecall: true,
    telematics: null,
    connectableTo: 'zelto',
    position: { latitude: 55.7903, longitude: 37.5401 },
  },
  {
    vin: 'XLNY25B18R0000104',
    ownerId: FRIEND_ID,
    backendId: '2b8c1f04-7f0e-4f59-8a34-5c1f6b9a0104',
    name: 'LUNARO Y25',
    isPrimary: true,
    dealer: { carId: 70104, clientId: 51004 },
    brandId: 302,
    familyId: 25,
    versionId: 2501,
    colorId: 4,
    ...yearsAgo(0.05),
    plate: 'Е104ЕЕ78',
    mileage: 900,
    hasRecall: false,
    telematics: null,
    connectableTo: 'zavoz',
    position: { latitude: 59.9386, longitude: 30.3141 },
  },
  {
    vin: 'XTVT03B18R0000105',
    ownerId: null,
    backendId: '2b8c1f04-7f0e-4f59-8a34-5c1f6b9a0105',
    name: '',
    isPrimary: false,
    dealer: { carId: 70105, clientId: 51003 },
    brandId: 340,
    familyId: 43,
    versionId: 4301,
    colorId: 5,
    ...yearsAgo(0.2),
    plate: 'К105КК16',
    mileage: 410,
    hasRecall: false,
    telematics: null,
    connectableTo: null,
    position: { latitude: 55.7963, longitude: 49.1088 },
  },
];

/** Printed on the card that is sold with an aftermarket unit. */
export const ACTIVATION_CARD_CODE = 'ZV-2468-1357';
