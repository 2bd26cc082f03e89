import { DefaultApi } from '@/api/garage/DefaultApi';

import { serviceCategories } from '../../../data/service';
import { refuse } from '../../../Refusal';
import { describeCar, findDealerCars } from '../../dealerCars';
import { handlersFor, type RestCall } from '../../handler';

const findCarIds = ({ world, user }: RestCall) =>
  findDealerCars(world, user).map(({ dealer }) => dealer.carId);

function findVisits(call: RestCall) {
  const carIds = findCarIds(call);
  return call.world.serviceVisits.filter(({ CarId }) => carIds.includes(CarId));
}

export const handlers = handlersFor(DefaultApi, {
  v1ServiceHistoryGet: (call) => {
    const year = call.query.get('year') ?? '';
    return findVisits(call)
      .filter(({ DateClose }) => DateClose?.endsWith(year))
      .map(({ Rows: _, maintenanceNumber: __, closedAt: ___, ...visit }) => visit);
  },
  v1WorkOrderInfoGet: (call) => {
    const visit = findVisits(call).find(({ WorkOrderId }) => String(WorkOrderId) === call.query.get('wid'));
    if (!visit) return refuse(404, 'not_found', 'The client has no such visit.');
    const car = call.world.cars.find(({ vin }) => vin === visit.Vin);
    return { ...visit, CarDescr: car && describeCar(car) };
  },
  v1ServiceRecordGet: (call) => {
    const carIds = findCarIds(call);
    const eventId = call.query.get('eventId');
    return call.world.serviceRecords.filter(
      ({ CarId, EventId }) => carIds.includes(CarId) && (!eventId || String(EventId) === eventId),
    );
  },
  v1ServiceRecordCategoryListGet: () => serviceCategories,
});
