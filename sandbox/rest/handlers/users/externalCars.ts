/*
 * Presents the cars that dealers know for a user, with their specifications, maintenance history
 * and recalls. Handlers start from findDealerCars, mostly through findCar, so a car outside that
 * list is treated as not found. Maintenance is not stored as a table: listMaintenances derives it
 * from the service visits for two of the endpoints. Nothing here changes the world.
 */
import type { MaintenanceInfoResponse } from '@/api/users/externalCarRecords';
import { ExternalCarsApi } from '@/api/users/ExternalCarsApi';

import { findColor, findModel } from '../../../data/carModels';
import type { Car } from '../../../data/cars';
import { getDueMonths } from '../../../data/service/maintenance';
import type { World } from '../../../data/world';
import { refuse } from '../../../Refusal';
import { describeCar, type DealerCar, findDealerCars, findDealerClient } from '../../dealerCars';
import { handlersFor, paginate, type RestCall } from '../../routing/handler';

const toExternalCar = (car: DealerCar) => ({
  vin: car.vin,
  carId: car.dealer.carId,
  carDescr: describeCar(car),
  isOwner: !car.isOwnedByOther,
  brandId: car.brandId,
  familyId: car.familyId,
  versionId: car.versionId,
  colorId: car.colorId,
  colorDescr: findColor(car.colorId).name,
  colorValue: findColor(car.colorId).hex,
  licensePlate: car.plate,
  productionYear: car.year,
  warrantyBeginDate: car.warrantyBeginDate,
  hasServiceEvent: car.hasRecall,
  hasSurveySSI: car.hasPurchaseSurvey ?? false,
});

/** Sorted by column: completed maintenances, those missed before them, and the next one. */
function listMaintenances(world: World, car: Car | undefined): MaintenanceInfoResponse[] {
  if (!car) return [];
  const visits = world.serviceVisits.filter(({ Vin }) => Vin === car.vin);
  // The -1 covers a car without visits: next becomes 0 and the table has a single column. Visits
  // without a maintenance number also count as -1 and so do not move it.
  const next = Math.max(-1, ...visits.map(({ maintenanceNumber = -1 }) => maintenanceNumber)) + 1;
  // With maintenances 0 and 2 done, next is 3 and there are four columns: 0 and 2 passed, 1
  // missed, 3 next.
  return Array.from({ length: next + 1 }, (_, column) => {
    const visit = visits.find(({ maintenanceNumber }) => maintenanceNumber === column);
    return {
      columnNumber: column,
      dateClose: visit?.closedAt,
      isPassed: !!visit,
      isNext: column === next,
      isMissed: !visit && column < next,
      mileage: visit?.Odometer,
      monthCondition: getDueMonths(column),
      workorderId: visit?.WorkOrderId,
    };
  });
}

const findCar = ({ world, user }: RestCall, isWanted: (car: DealerCar) => boolean) =>
  findDealerCars(world, user).find(isWanted);

export const handlers = handlersFor(ExternalCarsApi, {
  externalCarsControllerFindManyFromLs: ({ world, user, query }) => {
    const search = query.get('search')?.trim().toLowerCase() ?? '';
    // The search runs on the converted cars because the description exists only there. An empty
    // search is contained in any text, so it keeps them all.
    const cars = findDealerCars(world, user)
      .map(toExternalCar)
      .filter(({ vin, licensePlate, carDescr }) =>
        [vin, licensePlate, carDescr].some((text) => text.toLowerCase().includes(search)),
      );
    return paginate(cars, query);
  },
  externalCarsControllerGetCarsCount: ({ world, user }) => ({ count: findDealerCars(world, user).length }),

  externalCarsControllerGetById: (call) => {
    // Here carId is the dealer's own number for the car, while the maintenance endpoints compare a
    // parameter of the same name with backendId.
    const car = findCar(call, ({ dealer }) => String(dealer.carId) === call.params.carId);
    if (!car) return refuse(404, 'not_found', 'The user has no such car at a dealer.');
    const model = findModel(car.familyId);
    // The assertion relies on the car data: versionId must exist among the versions of its model.
    const version = model.versions.find(({ id }) => id === car.versionId)!;
    // A client without a personal dealer gets an undefined pointId, and the dealer's name is then
    // undefined too.
    const pointId = call.world.personalDealers[findDealerClient(call.world, call.user)!.id];
    return {
      vin: car.vin,
      modelId: car.familyId,
      versionId: car.versionId,
      colorId: car.colorId,
      modelName: describeCar(car),
      dealerPointId: pointId,
      dealerPointName: call.world.dealers.find((dealer) => dealer.pointId === pointId)?.name,
      price: version.price,
      transmissionName: version.transmission,
      engineVolumeName: version.engineVolume,
      enginePower: version.enginePower,
      gearTypeName: version.drive,
      bodyTypeName: model.bodyType,
      yearProd: car.year,
      colorName: findColor(car.colorId).name,
      colorHex: findColor(car.colorId).hex,
      fuelName: version.fuel,
      maxAcceleration: version.acceleration,
    };
  },

  externalCarsControllerGetMaintenanceInfo: (call) =>
    paginate(
      listMaintenances(
        call.world,
        findCar(call, ({ vin }) => vin === call.query.get('vin')),
      ),
      call.query,
    ),
  // Returns the bare array and finds the car by path id, unlike the paginated variant above, which
  // takes a VIN from the query.
  externalCarsControllerGetMaintenanceInfoNew: (call) =>
    listMaintenances(
      call.world,
      findCar(call, ({ backendId }) => backendId === call.params.carId),
    ),
  externalCarsControllerGetMaintenanceInfoDetail: (call) => {
    const car = findCar(call, ({ backendId }) => backendId === call.params.carId);
    // The visit must match both the car and the work order, so the order number of another car's
    // visit leads to the 404.
    const visit = call.world.serviceVisits.find(
      ({ Vin, WorkOrderId }) => Vin === car?.vin && String(WorkOrderId) === call.params.workorderId,
    );
    if (!car || !visit) return refuse(404, 'not_found', 'The car has no such visit.');
    const lines = (visit.Rows ?? []).map(({ Descr, TotalSum }) => ({
      name: Descr ?? '',
      sum: TotalSum ?? 0,
    }));
    // Works are told from parts by the start of the name, case included: "Замена масла" is a work,
    // while "Масло моторное" is a spare part.
    const isWork = ({ name }: { name: string }) => /^(Замена|Диагностика)/.test(name);
    return {
      brandName: describeCar(car).split(' ')[0],
      modelName: findModel(car.familyId).name,
      licencePlate: car.plate,
      dealerAddress: call.world.dealers.find(({ pointId }) => pointId === visit.DealerPointId)?.address,
      works: lines.filter(isWork),
      spareParts: lines.filter((line) => !isWork(line)),
    };
  },

  externalCarsControllerGetServiceEvents: (call) => {
    const car = findCar(call, ({ vin }) => vin === call.query.get('vin'));
    const recall = {
      serviceEventId: 9001,
      header: 'Отзывная кампания',
      docNumber: 'ОК-14/2',
      notes: 'Бесплатная замена датчика давления топлива. Работа занимает около часа.',
    };
    // A car without a recall and an unknown VIN both give an empty page.
    return paginate(car?.hasRecall ? [recall] : [], call.query);
  },
});
