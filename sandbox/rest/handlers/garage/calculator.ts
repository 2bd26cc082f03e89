/*
 * Prices scheduled maintenance by dealer and takes orders for it. A client goes from a car family
 * and version to a column of the service book, then to dealer prices, additional works and the
 * order. Nothing is remembered between these steps: each request repeats the ids, and the column
 * and dealer are looked up again. An unknown column or dealer is a 404 when reading, while
 * createOrder reports problems as ErrorInfo in a normal answer.
 */
import { differenceInMonths } from 'date-fns/differenceInMonths';
import { format } from 'date-fns/format';

import { DefaultApi } from '@/api/garage/DefaultApi';

import { readDealerMoment, toDealerDate } from '../../../data/dates';
import {
  additionalWorks,
  calculate,
  calculatorFamilies,
  hasPrices,
  listServiceBook,
  timeRecordsByDealer,
  VIN_WITHOUT_VERSION,
} from '../../../data/service/calculator';
import { refuse } from '../../../Refusal';
import { findDealerCar } from '../../dealerCars';
import { readBrand } from '../../dealerSystem';
import { handlersFor, openToGuests, type RestCall } from '../../routing/handler';

const SHORTEST_VIN_END = 6;

/**
 * A missing parameter becomes 0, and text that is not a number becomes NaN, which equals nothing,
 * so lookups with it find no entry.
 */
const readNumber = ({ query }: RestCall, name: string) => Number(query.get(name));
const sum = (lines: { Price?: number | null }[]) =>
  lines.reduce((total, { Price }) => total + (Price ?? 0), 0);
/**
 * Used for both the dealers' price list and the order check, so the two agree for the same dealer
 * and column.
 */
const sumUp = ({ MainWorks, MainItems }: ReturnType<typeof calculate>) => sum([...MainWorks, ...MainItems]);

/**
 * The version must belong to the family in the query; otherwise the list is empty, even if that
 * version exists in another family.
 */
const listColumns = (call: RestCall, versionId: number) =>
  calculatorFamilies
    .find(({ FamilyId }) => FamilyId === readNumber(call, 'familyId'))
    ?.CarVersions?.some(({ VersionId }) => VersionId === versionId)
    ? listServiceBook(versionId)
    : [];

/**
 * The version id comes as serviceBookId here, whereas the request for maintenance info sends it as
 * versionId.
 */
const findColumn = (call: RestCall) =>
  listColumns(call, readNumber(call, 'serviceBookId')).find(
    ({ ServiceBookColumnId }) => ServiceBookColumnId === readNumber(call, 'serviceBookColumnId'),
  );

/**
 * A dealer without prices is treated as unknown, so calculate is not called for one.
 */
const findDealer = (call: RestCall) =>
  call.world.dealers.find(
    (dealer) => dealer.pointId === readNumber(call, 'dealerPointId') && hasPrices(dealer),
  );

const requireColumn = (call: RestCall) =>
  findColumn(call) ?? refuse(404, 'not_found', 'Такого ТО нет в сервисной книжке');
const requireDealer = (call: RestCall) =>
  findDealer(call) ?? refuse(404, 'not_found', 'Дилер не проводит это ТО');

/**
 * Runs its checks in turn and returns the first problem. The visit is stored only after all of
 * them have passed.
 */
function createOrder(call: RestCall) {
  const { world, user, query } = call;
  const [dealer, column] = [findDealer(call), findColumn(call)];
  if (!dealer || !column) return { ErrorInfo: 'Дилер не проводит это ТО' };
  const car = findDealerCar(world, user, query.get('carId'));
  // A carId is optional, but if sent it must lead to a car with the given VIN. A car that is not
  // found fails too: its vin is undefined, while query.get returns text or null.
  if (query.has('carId') && car?.vin !== query.get('vin')) return { ErrorInfo: 'Автомобиль не найден' };

  const time = query.get('orderDatetime') ?? '';
  // Only a full time with seconds and no zone is accepted, and Date reads that form as local time.
  // Other text becomes NaN, and an impossible month such as 13 gives an invalid date too; both are
  // caught by the next check.
  const moment = new Date(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d$/.test(time) ? time : NaN);
  if (Number.isNaN(moment.getTime())) return { ErrorInfo: 'Укажите дату и время визита' };
  if (moment.getTime() < Date.now()) return { ErrorInfo: 'Это время уже прошло' };

  // The works come as ids separated by commas. Unknown ids add nothing to the price, and a
  // repeated id counts once, because the filter goes over the works and not the ids.
  const workIds = query.get('additionalWorks')?.split(',') ?? [];
  const price =
    sumUp(calculate(dealer, column)) +
    sum(additionalWorks.filter(({ WorkId }) => workIds.includes(String(WorkId))));
  // The match must be exact: with 10000 for the maintenance and 1500 for the chosen works, only
  // 11500 is accepted.
  if (readNumber(call, 'price') !== price) return { ErrorInfo: 'Стоимость изменилась, повторите расчёт' };

  // Visits for other cars than the user's own are not stored: only the dealer knows them.
  if (car) {
    // The counter holds the last id given out and is raised before use: 41 becomes 42, and the
    // record gets 42.
    world.serviceRecords.push({
      EventId: ++world.lastServiceRecordId,
      CarId: car.dealer.carId,
      CreateDate: toDealerDate(new Date()),
      WishDate: toDealerDate(moment),
      WishTime: format(moment, 'HH:mm'),
      Miliage: car.mileage,
      DealerDescr: dealer.name,
      CategoryDescr: 'Техническое обслуживание',
      Notes: column.Descr,
      YearProd: car.year,
      LicencePlate: query.get('licensePlate'),
      VinNumber: car.vin,
    });
  }
  return { UserInfo: `Заявка передана дилеру «${dealer.name}»` };
}

export const handlers = handlersFor(DefaultApi, {
  v1ServiceMaintenanceCalculatorNewGetCarFamilyAndVersionListGet: openToGuests(({ query }) =>
    calculatorFamilies.filter(({ BrandId }) => BrandId === readBrand(query)),
  ),

  v1ServiceMaintenanceCalculatorNewGetCarInfoGet: openToGuests(({ world, query }) => {
    const end = query.get('vin')?.trim().toUpperCase() ?? '';
    if (end.length < SHORTEST_VIN_END)
      return { ErrorMessage: 'Укажите не менее шести последних символов VIN' };
    // Tested before the cars of the world, so this VIN is answered without a VersionId.
    if (VIN_WITHOUT_VERSION.endsWith(end)) return { FamilyId: 14, Vin: VIN_WITHOUT_VERSION };
    const car = world.cars.find(({ vin }) => vin.endsWith(end));
    return car
      ? { FamilyId: car.familyId, VersionId: car.versionId, Vin: car.vin }
      : { ErrorMessage: 'Автомобиль с таким VIN не найден' };
  }),

  v1ServiceMaintenanceCalculatorNewGetMaintenanceInfoGet: openToGuests((call) => {
    const columns = listColumns(call, readNumber(call, 'versionId'));
    const car = findDealerCar(call.world, call.user, call.query.get('carId'));
    // Without a car there is nothing to compare, so no column is marked as selected.
    if (!car) return columns;
    // Counts full months. If the warranty date cannot be read, the current time is used and the
    // age is 0.
    const CurrentCarAge = differenceInMonths(
      new Date(),
      readDealerMoment(car.warrantyBeginDate, '00:00') ?? new Date(),
    );
    // Columns state their mileage in thousands, so 14600 becomes 15.
    const CurrentCarMileage = Math.round(car.mileage / 1000);
    // Picks the first column the car has exceeded in neither mileage nor age, which needs columns
    // in ascending order. With columns of 15/12, 30/24 and 45/36, a car at 15 thousand and 30
    // months gets 45/36. A car beyond them all gets the last one.
    const due =
      columns.find(({ Mileage, Monthes }) => Mileage! >= CurrentCarMileage && Monthes! >= CurrentCarAge) ??
      columns.at(-1);
    // The due column is found by reference and copied before fields are added, so the service book
    // data stays unchanged.
    return columns.map((column) =>
      column === due ? { ...column, IsSelected: true, CurrentCarAge, CurrentCarMileage } : column,
    );
  }),

  v1ServiceMaintenanceCalculatorNewGetMaintenancePriceGet: openToGuests((call) => {
    // Resolved before the dealers, so an unknown column is a 404 and not an empty price list.
    const column = requireColumn(call);
    return call.world.dealers
      .filter((dealer) => hasPrices(dealer) && dealer.brandIds.includes(readBrand(call.query)))
      .map((dealer) => ({ DealerPointId: dealer.pointId, Price: sumUp(calculate(dealer, column)) }));
  }),

  v1ServiceMaintenanceCalculatorNewGetAdditionalWorksGet: openToGuests((call) => {
    // Called only for its refusal; the list of works does not depend on the dealer.
    requireDealer(call);
    // At the first maintenance no additional works are recommended.
    return requireColumn(call).Monthes === 12 ? [] : additionalWorks;
  }),

  v1ServiceMaintenanceCalculatorNewGetCalculationGet: openToGuests((call) => {
    const dealer = requireDealer(call);
    // Adds the dealer's time records to the calculation, so one answer holds both the price lines
    // and the times.
    return { ...calculate(dealer, requireColumn(call)), TimeRecords: timeRecordsByDealer[dealer.pointId] };
  }),

  v1ServiceMaintenanceCalculatorNewCreateMaintenanceOrderPost: openToGuests(createOrder),
});
