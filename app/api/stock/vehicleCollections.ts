import { defineCollectionApi, defineUnfilteredCollectionApi } from '@/api/client/defineCollectionApi';

import type {
  StockColoredRecord,
  StockEngine,
  StockMarketingInfo,
  StockModel,
  StockNamedRecord,
  StockTag,
  StockVehicle,
} from './vehicleRecords';

export class ContentVehiclesBenefitsApi extends defineCollectionApi('VehiclesBenefits') {}
export class ContentVehiclesBrandsApi extends defineCollectionApi<'VehiclesBrands', StockNamedRecord>(
  'VehiclesBrands',
) {}
export class ContentVehiclesDrivetrainsApi extends defineCollectionApi<
  'VehiclesDrivetrains',
  StockNamedRecord
>('VehiclesDrivetrains') {}
export class ContentVehiclesEnginesApi extends defineCollectionApi<'VehiclesEngines', StockEngine>(
  'VehiclesEngines',
) {}
export class ContentVehiclesExteriorsApi extends defineCollectionApi<'VehiclesExteriors', StockColoredRecord>(
  'VehiclesExteriors',
) {}
export class ContentVehiclesFiltersApi extends defineCollectionApi('VehiclesFilters') {}
export class ContentVehiclesGearboxesApi extends defineCollectionApi<'VehiclesGearboxes', StockNamedRecord>(
  'VehiclesGearboxes',
) {}
export class ContentVehiclesImagesApi extends defineCollectionApi('VehiclesImages') {}
export class ContentVehiclesInteriorsApi extends defineCollectionApi('VehiclesInteriors') {}
export class ContentVehiclesLogisticStatusesApi extends defineCollectionApi<
  'VehiclesLogisticStatuses',
  StockColoredRecord
>('VehiclesLogisticStatuses') {}
export class ContentVehiclesMarketingInfoApi extends defineCollectionApi<
  'VehiclesMarketingInfo',
  StockMarketingInfo
>('VehiclesMarketingInfo') {}
export class ContentVehiclesMediaApi extends defineUnfilteredCollectionApi('VehiclesMedia') {}
export class ContentVehiclesModelsApi extends defineCollectionApi<'VehiclesModels', StockModel>(
  'VehiclesModels',
) {}
export class ContentVehiclesOptionsApi extends defineCollectionApi('VehiclesOptions') {}
export class ContentVehiclesOptionsGroupsApi extends defineCollectionApi('VehiclesOptionsGroups') {}
export class ContentVehiclesPackagesApi extends defineCollectionApi('VehiclesPackages') {}
export class ContentVehiclesSpecificationsApi extends defineCollectionApi('VehiclesSpecifications') {}
export class ContentVehiclesSpecificationsGroupsApi extends defineCollectionApi(
  'VehiclesSpecificationsGroups',
) {}
export class ContentVehiclesSpecificationsValuesApi extends defineCollectionApi(
  'VehiclesSpecificationsValues',
) {}
export class ContentVehiclesTagsApi extends defineCollectionApi<'VehiclesTags', StockTag>('VehiclesTags') {}
export class ContentVehiclesVehiclesApi extends defineCollectionApi<'VehiclesVehicles', StockVehicle>(
  'VehiclesVehicles',
) {}
export class ContentVehiclesVersionsApi extends defineCollectionApi<'VehiclesVersions', StockNamedRecord>(
  'VehiclesVersions',
) {}
