/*
 * Defines the showcase operations as a plain object, which the sales `DefaultApi` spreads into its
 * own table. Every operation takes the brand first, and all arguments are optional. The query
 * names keep the service's mixed capitals, while the argument names start in lower case:
 * `PageNumber` is passed as `pageNumber`. The list of cars takes 22 positional arguments, so a new
 * parameter belongs at the end, or existing calls shift.
 */
import { json, op, query } from '@/api/client/operation';

/**
 * Neighbours such as `priceMin` and `priceMax` share this type, so the compiler does not notice
 * when a caller swaps them.
 */
type Value = string | number;

/**
 * To filter the list by model alone, `modelId` is the fifth argument: `(brand, undefined,
 * undefined, undefined, modelId)`.
 */
const brand = query('brand');

/** Cars in stock, as listed by the dealer system. */
export const showcaseOperations = {
  v1ShowcaseCarsCarRequestPost: op<[brand?: string, body?: Record<string, unknown>]>(
    'POST',
    '/v1/ShowcaseCars/CarRequest',
    [brand, json('body')],
  ),
  v1ShowcaseCarsGetCarShowcaseCarInfoGet: op<[brand?: string, carId?: Value]>(
    'GET',
    '/v1/ShowcaseCars/GetCarShowcaseCarInfo',
    [brand, query('carId')],
  ),
  v1ShowcaseCarsGetCarShowcaseListGet: op<
    [
      brand?: string,
      mode?: Value,
      sortOrder?: Value,
      pageNumber?: Value,
      modelId?: Value,
      versionId?: Value,
      dealerPointId?: Value,
      priceMin?: Value,
      priceMax?: Value,
      logisticStatusId?: Value,
      transmissionTypeTd?: Value,
      bodyTypeId?: Value,
      gearTypeId?: Value,
      engineVolumeId?: Value,
      enginePowerMin?: Value,
      enginePowerMax?: Value,
      colorId?: Value,
      city?: string,
      interiorId?: Value,
      prodYear?: Value,
      vin?: string,
      switchOffCache?: boolean,
    ]
  >('GET', '/v1/ShowcaseCars/GetCarShowcaseList', [
    brand,
    query('mode'),
    query('sortOrder'),
    query('PageNumber'),
    query('ModelId'),
    query('VersionId'),
    query('DealerPointId'),
    query('PriceMin'),
    query('PriceMax'),
    query('LogisticStatusId'),
    // "Td" is the service's spelling.
    query('TransmissionTypeTd'),
    query('BodyTypeId'),
    query('GearTypeId'),
    query('EngineVolumeId'),
    query('EnginePowerMin'),
    query('EnginePowerMax'),
    query('ColorId'),
    query('City'),
    query('InteriorId'),
    query('ProdYear'),
    query('Vin'),
    query('switchOffCache'),
  ]),
  v1ShowcaseCarsGetClearFileCacheGet: op<[brand?: string]>('GET', '/v1/ShowcaseCars/GetClearFileCache', [
    brand,
  ]),
  v1ShowcaseCarsGetClearObjectCacheGet: op<[brand?: string]>('GET', '/v1/ShowcaseCars/GetClearObjectCache', [
    brand,
  ]),
  v1ShowcaseCarsGetDictionariesGet: op<[brand?: string]>('GET', '/v1/ShowcaseCars/GetDictionaries', [brand]),
  v1ShowcaseCarsGetModelFreeQntListGet: op<[brand?: string, mode?: Value, city?: string]>(
    'GET',
    '/v1/ShowcaseCars/GetModelFreeQntList',
    [brand, query('mode'), query('city')],
  ),
};
