/*
 * Maps a rated visit or a purchased car to the flat field names of the marketing platform. Both
 * functions accept undefined as their source: the fields copied straight from it are then
 * undefined, while the current time is still filled in.
 */
import type { LSWorkOrder } from '@/api/garage/serviceRecords';
import type { ExternalCarDetailResponse } from '@/api/users/externalCarRecords';
import { formatMindboxDateTime, formatMindboxPrice } from '@/services/marketing/mindboxFormats';

/** Fields for the marketing platform about a rated visit. Car and owner are added elsewhere. */
export const getCsiMarketingFields = (order: LSWorkOrder | undefined) => ({
  applicationDateAndTime: order?.DateAccess,
  dateAndTime: formatMindboxDateTime(Date.now()),
  dateOfTheApplication: order?.DateAccess,
  dealer: order?.DealerDescr,
  iDOfApplication: order?.WorkOrderId,
  iDOfCar: order?.CarId,
  iDOfReparCategory: order?.TypeId,
  iDPointOfDealer: order?.DealerPointId,
  licensePlateNumber: order?.LicencePlate,
  mileage: order?.Odometer,
  nameOfRepairCategory: order?.TypeDescr,
  namOOfTheCar: order?.CarDescr,
  price: formatMindboxPrice(order?.TotalSum),
  reasonOfTheApplication: order?.Reason,
  sum: formatMindboxPrice(order?.TotalSum),
  typeOfRepair: order?.TypeDescr,
  vIN: order?.Vin,
  workOrderClosingDate: order?.DateClose,
  workOrderNumber: order?.WorkorderNumber,
  workOrderOpenDate: order?.DateOpen,
});

/**
 * The car id comes as its own argument, so it is present even when the detail is undefined.
 */
export function getSsiMarketingFields(lsCarId: number, detail: ExternalCarDetailResponse | undefined) {
  // Read once, so that the three date fields below carry the same moment.
  const now = formatMindboxDateTime(Date.now());
  // One price fills both price and sum, as the total does for a visit.
  const price = formatMindboxPrice(detail?.price);
  return {
    applicationDateAndTime: now,
    dateAndTime: now,
    dateOfTheApplication: now,
    dealer: detail?.dealerPointName,
    iDOfCar: lsCarId,
    iDPointOfDealer: detail?.dealerPointId,
    modelName: detail?.modelName,
    price,
    sum: price,
  };
}
