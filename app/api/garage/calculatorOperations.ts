import { op, query } from '@/api/client/operation';

import type {
  LSAdditionalWork,
  LSCalculatorCarFamily,
  LSCalculatorCarInfo,
  LSDealerPointPrice,
  LSMaintenanceCalculation,
  LSMaintenanceKind,
} from './calculatorRecords';
import type { LSCommandReply } from './clientRecords';

const carVersion = [query('brand'), query('familyId', 'required'), query('versionId', 'required')];
const maintenance = [query('serviceBookId', 'required'), query('serviceBookColumnId', 'required')];

/**
 * Prices and bookings of scheduled maintenance. `brand` is the brand name of the dealer system, except in the
 * search by VIN, which takes the app's brand name.
 */
export const calculatorOperations = {
  v1ServiceMaintenanceCalculatorNewGetCarFamilyAndVersionListGet: op<
    [brand?: string],
    LSCalculatorCarFamily[]
  >('GET', '/v1/ServiceMaintenanceCalculatorNew/GetCarFamilyAndVersionList', [query('brand')]),
  /** The last characters of the VIN are enough. */
  v1ServiceMaintenanceCalculatorNewGetCarInfoGet: op<[vin: string, brand?: string], LSCalculatorCarInfo>(
    'GET',
    '/v1/ServiceMaintenanceCalculatorNew/GetCarInfo',
    [query('vin', 'required'), query('brand')],
  ),
  v1ServiceMaintenanceCalculatorNewGetMaintenanceInfoGet: op<
    [familyId: number, versionId: number, brand?: string, carId?: number | null],
    LSMaintenanceKind[]
  >('GET', '/v1/ServiceMaintenanceCalculatorNew/GetMaintenanceInfo', [...carVersion, query('carId')]),
  v1ServiceMaintenanceCalculatorNewGetMaintenancePriceGet: op<
    [
      familyId: number,
      versionId: number,
      serviceBookId: number,
      serviceBookColumnId: number,
      brand?: string,
      cityDescr?: string,
    ],
    LSDealerPointPrice[]
  >('GET', '/v1/ServiceMaintenanceCalculatorNew/GetMaintenancePrice', [
    ...carVersion,
    query('cityDescr'),
    ...maintenance,
  ]),
  v1ServiceMaintenanceCalculatorNewGetAdditionalWorksGet: op<
    [
      familyId: number,
      versionId: number,
      dealerPointId: number,
      serviceBookId: number,
      serviceBookColumnId: number,
      brand?: string,
    ],
    LSAdditionalWork[]
  >('GET', '/v1/ServiceMaintenanceCalculatorNew/GetAdditionalWorks', [
    ...carVersion,
    query('dealerPointId', 'required'),
    ...maintenance,
  ]),
  /** `additionalWorks` contains ids joined by ",". */
  v1ServiceMaintenanceCalculatorNewGetCalculationGet: op<
    [
      familyId: number,
      versionId: number,
      dealerPointId: number,
      serviceBookId: number,
      serviceBookColumnId: number,
      brand?: string,
      additionalWorks?: string,
    ],
    LSMaintenanceCalculation
  >('GET', '/v1/ServiceMaintenanceCalculatorNew/GetCalculation', [
    ...carVersion,
    query('dealerPointId', 'required'),
    ...maintenance,
    query('additionalWorks'),
  ]),
  /**
   * `carTypeId` is the brand code. `orderDatetime` is the local time of the dealer, so pass a string: a
   * `Date` would be sent in UTC.
   */
  v1ServiceMaintenanceCalculatorNewCreateMaintenanceOrderPost: op<
    [
      dealerPointId: number,
      clientDescr: string,
      phone: string,
      email: string,
      licensePlate: string,
      carTypeId: number,
      familyId: number,
      orderDatetime: Date | string,
      serviceBookId: number,
      serviceBookColumnId: number,
      price: number,
      clientId?: number,
      vin?: string,
      carId?: number | null,
      versionId?: number,
      notes?: string,
      additionalWorks?: string,
    ],
    LSCommandReply
  >('POST', '/v1/ServiceMaintenanceCalculatorNew/CreateMaintenanceOrder', [
    query('dealerPointId', 'required'),
    query('clientDescr', 'required', 'secret'),
    query('phone', 'required', 'secret'),
    query('email', 'required', 'secret'),
    query('clientId'),
    query('vin'),
    query('licensePlate', 'required', 'secret'),
    query('carId'),
    query('carTypeId', 'required'),
    query('familyId', 'required'),
    query('versionId'),
    query('orderDatetime', 'required'),
    query('notes'),
    ...maintenance,
    query('additionalWorks'),
    query('price', 'required'),
  ]),
  v1ServiceMaintenanceCalculatorGetCarFamilyListGet: op(
    'GET',
    '/v1/ServiceMaintenanceCalculator/GetCarFamilyList',
  ),
  v1ServiceMaintenanceCalculatorGetMaintenanceInfoGet: op<
    [serviceBookId?: number, serviceBookColumnId?: number, withAddtitionalService?: boolean]
  >('GET', '/v1/ServiceMaintenanceCalculator/GetMaintenanceInfo', [
    query('serviceBookId'),
    query('serviceBookColumnId'),
    query('withAddtitionalService'),
  ]),
};
