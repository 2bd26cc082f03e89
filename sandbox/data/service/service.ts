/*
 * Produces the sandbox's service data: categories, completed visits, one booked service record and
 * the promotions of dealers. Visits come from two sources, the seeds written by hand and those
 * derived from the service books of the fleet, and `createServiceVisits` turns both into work
 * orders. The cars are passed in by the caller and must include the VINs and dealer ids used here,
 * otherwise the lookups throw. Categories and promotions are built once at module load, which also
 * reads a picture from disk.
 */
import { addMonths } from 'date-fns/addMonths';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { LSMarketingAction } from '@/api/garage/dealerRecords';
import type { LSServiceCategory, LSServiceRecord, LSWorkOrder } from '@/api/garage/serviceRecords';

import type { Car } from '../cars';
import { dayFromNow, readDealerMoment, toDealerDate } from '../dates';
import { dealers } from '../dealers';
import { fleetServiceBooks, getDueKilometres, getDueMonths } from './maintenance';
import { landscape } from '../../pictures/pictures';

/** The category of products that are service certificates. */
export const CERTIFICATE_SERVICE_CATEGORY = 2;

export const serviceCategories: LSServiceCategory[] = [
  { CategoryId: 1, Descr: 'Диагностика' },
  { CategoryId: CERTIFICATE_SERVICE_CATEGORY, Descr: 'Техническое обслуживание' },
  { CategoryId: 3, Descr: 'Кузовной ремонт' },
  { CategoryId: 4, Descr: 'Шиномонтаж' },
  { CategoryId: 5, Descr: 'Гарантийный ремонт' },
  { CategoryId: 6, Descr: 'Установка дополнительного оборудования' },
];

/** A completed visit. `maintenanceNumber` is its column of the service book. Repairs have none. */
export interface ServiceVisit extends LSWorkOrder {
  maintenanceNumber?: number;
  /**
   * The closing day of `DateClose`, as a full ISO timestamp.
   */
  closedAt: string;
}

/** The visit of the first owner whose survey is open. */
export const VISIT_TO_RATE_ID = 880101;

const RATED_VISIT = 1;
const OTHER_VISIT = 2;
/**
 * Goes into the work order as `CsiStatusId`.
 */
export const SurveyState = { none: 0, open: 1, passed: 2 };

/**
 * One visit before its dates, car and dealer are looked up.
 */
interface VisitSeed {
  id: number;
  vin: string;
  /**
   * Days since the visit was closed. It was opened one day earlier.
   */
  daysAgo: number;
  mileage: number;
  maintenanceNumber?: number;
  type: number;
  survey: number;
  reason: string;
  pointId: number;
  /**
   * Their prices add up to the total of the order, so no total is stored in the seed.
   */
  rows: [name: string, price: number][];
}

/**
 * The first two visits belong to one car, and their mileage must grow towards the later one: 14120
 * at 390 days ago, 28010 at 3 days ago.
 */
const visitSeeds: VisitSeed[] = [
  {
    id: VISIT_TO_RATE_ID,
    vin: 'XAVX12E47N0000101',
    daysAgo: 3,
    mileage: 28010,
    maintenanceNumber: 2,
    type: RATED_VISIT,
    survey: SurveyState.open,
    reason: 'Плановое ТО-2',
    pointId: 4201,
    rows: [
      ['Замена масла и масляного фильтра', 5400],
      ['Замена воздушного фильтра', 1900],
      ['Моторное масло, 5 л', 6300],
    ],
  },
  {
    id: 880102,
    vin: 'XAVX12E47N0000101',
    daysAgo: 390,
    mileage: 14120,
    maintenanceNumber: 1,
    type: RATED_VISIT,
    survey: SurveyState.passed,
    reason: 'Плановое ТО-1',
    pointId: 4201,
    rows: [
      ['Замена масла и масляного фильтра', 4900],
      ['Моторное масло, 5 л', 5700],
    ],
  },
  {
    id: 880103,
    vin: 'XAVX14A22K0000103',
    daysAgo: 120,
    mileage: 58300,

    type: OTHER_VISIT,
    survey: SurveyState.none,
    reason: 'Шум при торможении',
    pointId: 4202,
    rows: [
      ['Диагностика тормозной системы', 1800],
      ['Замена передних колодок', 3200],
    ],
  },
];

/** Each visit is a week before its due date. */
const listFleetVisits = (cars: Car[]): VisitSeed[] =>
  Object.entries(fleetServiceBooks).flatMap(([number, columns]) => {
    // Service book 11 belongs to the car with dealer id 71011. If no car has that id, the
    // destructuring throws, so a new book in `fleetServiceBooks` needs its car as well.
    const { vin, warrantyBeginDate } = cars.find(({ dealer }) => dealer?.carId === 71_000 + Number(number))!;
    // The start of the warranty stands for the purchase date, from which due dates are counted.
    const purchase = readDealerMoment(warrantyBeginDate, '00:00')!;
    // If maintenance 2 fell due 30 days ago, its visit was 37 days ago, at 20,000 - 240 = 19,760
    // km. The car must be old enough for its columns: a due date more than seven days ahead makes
    // `daysAgo` negative and puts the visit in the future. Car 13 and column 2 give id 881132, and
    // ids stay unique while columns are below 10.
    return columns.map((column): VisitSeed => ({
      id: 881_000 + Number(number) * 10 + column,
      vin,
      daysAgo: differenceInCalendarDays(new Date(), addMonths(purchase, getDueMonths(column))) + 7,
      mileage: getDueKilometres(column) - 240,
      maintenanceNumber: column,
      type: RATED_VISIT,
      survey: SurveyState.passed,
      reason: `Плановое ТО-${column}`,
      pointId: 4202,
      rows: [
        ['Замена масла и масляного фильтра', 5100],
        ['Диагностика ходовой части', 1600],
        ['Моторное масло, 5 л', 6100],
      ],
    }));
  });

export const createServiceVisits = (cars: Car[]): ServiceVisit[] =>
  [...visitSeeds, ...listFleetVisits(cars)].map((seed) => {
    // Each seed's VIN must be among the cars, and that car must have a `dealer`, because its id is
    // read below without a check.
    const car = cars.find(({ vin }) => vin === seed.vin)!;
    // Serves as both the access date and the opening date. With `daysAgo` 3, the order was opened
    // four days ago and closed three days ago.
    const opened = toDealerDate(dayFromNow(-seed.daysAgo - 1));
    return {
      WorkOrderId: seed.id,
      CarId: car.dealer!.carId,
      TypeId: seed.type,
      CsiStatusId: seed.survey,
      DateAccess: opened,
      DateOpen: opened,
      DateClose: toDealerDate(dayFromNow(-seed.daysAgo)),
      closedAt: dayFromNow(-seed.daysAgo, 17).toISOString(),
      TotalSum: seed.rows.reduce((sum, [, price]) => sum + price, 0),
      Odometer: seed.mileage,
      DealerDescr: dealers.find(({ pointId }) => pointId === seed.pointId)!.name,
      DealerPointId: seed.pointId,
      WorkorderNumber: `ЗН-${seed.id}`,
      Reason: seed.reason,
      Vin: car.vin,
      LicencePlate: car.plate,
      TypeDescr: seed.maintenanceNumber === undefined ? 'Ремонт' : 'Техническое обслуживание',
      Rows: seed.rows.map(([name, price], index) => ({ RowId: index + 1, Descr: name, TotalSum: price })),
      maintenanceNumber: seed.maintenanceNumber,
    };
  });

/**
 * A single booking, made yesterday for five days from now. Mileage, plate and year are read from
 * the car, so they agree with what the caller holds.
 */
export const createServiceRecords = (cars: Car[]): LSServiceRecord[] => {
  const car = cars.find(({ vin }) => vin === 'XLNY23C31P0000102')!;
  return [
    {
      EventId: 550101,
      CarId: car.dealer!.carId,
      CreateDate: toDealerDate(dayFromNow(-1)),
      WishDate: toDealerDate(dayFromNow(5)),
      WishTime: '11:00',
      Miliage: car.mileage,
      DealerDescr: dealers.find(({ pointId }) => pointId === 4202)!.name,
      CategoryDescr: 'Техническое обслуживание',
      Notes: 'Проверьте, пожалуйста, давление в шинах',
      YearProd: car.year,
      LicencePlate: car.plate,
      VinNumber: car.vin,
    },
  ];
};

/**
 * Templates without an id or dealer, which are added below for each dealer.
 */
const promotions: LSMarketingAction[] = [
  {
    Descr: 'Скидка 15% на сезонное хранение шин',
    Notes: 'Оставьте шины у нас до следующего сезона. Мойка колёс и проверка дисков входят в стоимость.',
    ActionImage: landscape('tyres-3683F6').fullUrlOriginal,
  },
  {
    Descr: 'Бесплатная проверка перед дальней дорогой',
    Notes: 'Двадцать пунктов проверки за полчаса, без записи по будням с 9 до 12.',
    ActionImage: landscape('road-F39222-check').fullUrlOriginal,
  },
  {
    Descr: 'Мойка в подарок к каждому ТО',
    Notes: 'Вернём автомобиль чистым: кузов, коврики и стёкла за наш счёт.',
    // Some dealers send the picture itself as Base64.
    ActionImage: readFileSync(join(__dirname, '../../pictures/carWash.jpg'), 'base64'),
  },
];

/**
 * Every dealer with promotions gets its own copy of all three. `dealerIndex` counts after the
 * filter, so ids have no gaps: the first dealer has 3001 to 3003, the second starts at 3001 + 1 *
 * 3 + 0 = 3004.
 */
export const marketingActions = dealers
  .filter(({ hasPromotions }) => hasPromotions)
  .flatMap(({ pointId }, dealerIndex) =>
    promotions.map((promotion, index) => ({
      ...promotion,
      ActionId: 3001 + dealerIndex * promotions.length + index,
      dealerPointId: pointId,
    })),
  );
