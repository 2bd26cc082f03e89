/*
 * Shows a client's service visits and books, lists and deletes service records. Access goes
 * through the client's cars: `findCarIds` collects their ids, and visits and records are filtered
 * by them. Booking needs a client with a personal dealer, and it appends to
 * `world.serviceRecords`, where listing and deletion find the record. Wrong input to a booking
 * gives `ErrorInfo`, but an unknown visit is refused with a 404.
 */
import { DefaultApi } from '@/api/garage/DefaultApi';

import { readDealerMoment, toDealerDate } from '../../../data/dates';
import { serviceCategories } from '../../../data/service/service';
import { refuse } from '../../../Refusal';
import {
  describeCar,
  findDealerCar,
  findDealerCars,
  findDealerClient,
  findDealerVisit,
} from '../../dealerCars';
import { handlersFor, type RestCall } from '../../routing/handler';

/** Tolerance, so that a visit can be booked for the current minute. */
const MINUTE = 60_000;

const findCarIds = ({ world, user }: RestCall) =>
  findDealerCars(world, user).map(({ dealer }) => dealer.carId);

function findVisits(call: RestCall) {
  const carIds = findCarIds(call);
  return call.world.serviceVisits.filter(({ CarId }) => carIds.includes(CarId));
}

export const handlers = handlersFor(DefaultApi, {
  v1ServiceHistoryGet: (call) => {
    // The filter relies on `DateClose` ending with the year. A visit without that date is left
    // out, whatever the year.
    const year = call.query.get('year') ?? '';
    return findVisits(call)
      .filter(({ DateClose }) => DateClose?.endsWith(year))
      .map(({ Rows: _, maintenanceNumber: __, closedAt: ___, ...visit }) => visit);
  },
  v1WorkOrderInfoGet: (call) => {
    const visit = findDealerVisit(call.world, call.user, call.query.get('wid'));
    if (!visit) return refuse(404, 'not_found', 'The client has no such visit.');
    // The car may be absent from the world; `CarDescr` is then undefined and the visit is still
    // returned.
    const car = call.world.cars.find(({ vin }) => vin === visit.Vin);
    return { ...visit, CarDescr: car && describeCar(car) };
  },
  v1ServiceRecordGet: (call) => {
    const carIds = findCarIds(call);
    // Without an event id all records of the client's cars are returned.
    const eventId = call.query.get('eventId');
    return call.world.serviceRecords.filter(
      ({ CarId, EventId }) => carIds.includes(CarId) && (!eventId || String(EventId) === eventId),
    );
  },
  /** The request contains no dealer: the visit is booked at the client's personal dealer. */
  v1ServiceRecordPost: ({ world, user, query, body }) => {
    const client = findDealerClient(world, user);
    const car = findDealerCar(world, user, query.get('carid'));
    if (!client || !car) return { ErrorInfo: 'Автомобиль не найден' };
    // If no personal dealer is saved, the lookup compares with undefined, finds nothing, and the
    // client is told to choose one first.
    const dealer = world.dealers.find(({ pointId }) => pointId === world.personalDealers[client.id]);
    if (!dealer) return { ErrorInfo: 'Сначала выберите дилера' };
    const category = serviceCategories.find(({ CategoryId }) => String(CategoryId) === query.get('catid'));
    if (!category) return { ErrorInfo: 'Укажите причину обращения' };
    const [WishDate, WishTime] = [query.get('wd'), query.get('wt')];
    const moment = readDealerMoment(WishDate, WishTime);
    if (!moment) return { ErrorInfo: 'Укажите дату и время визита' };
    // A wish for 12:30 is still accepted at 12:30:40, because the limit is 12:31:00, but not at
    // 12:31:01.
    if (moment.getTime() + MINUTE < Date.now()) return { ErrorInfo: 'Это время уже прошло' };

    // The counter is raised before use: after 7 the new record gets 8. Deletion doesn't lower it,
    // so a freed id isn't given out again. A missing or unreadable mileage is saved as 0.
    world.serviceRecords.push({
      EventId: ++world.lastServiceRecordId,
      CarId: car.dealer.carId,
      CreateDate: toDealerDate(new Date()),
      WishDate,
      WishTime,
      Miliage: Number(query.get('m')) || 0,
      DealerDescr: dealer.name,
      CategoryDescr: category.Descr,
      Notes: typeof body === 'string' ? body : null,
      YearProd: car.year,
      LicencePlate: query.get('lp') || car.plate,
      VinNumber: car.vin,
    });
    return { UserInfo: `Заявка передана дилеру «${dealer.name}»` };
  },
  /** The request contains no id: the client's first record is deleted. */
  v1ServiceRecordDelete: (call) => {
    const carIds = findCarIds(call);
    // First means first in the stored list across all the client's cars, not the nearest visit.
    const index = call.world.serviceRecords.findIndex(({ CarId }) => carIds.includes(CarId));
    // This has to come before `splice`, which would take -1 as the last record, possibly another
    // client's.
    if (index < 0) return { ErrorInfo: 'У вас нет записей на сервис' };
    call.world.serviceRecords.splice(index, 1);
    return { UserInfo: 'Запись на сервис отменена' };
  },
  v1ServiceRecordCategoryListGet: () => serviceCategories,
});
