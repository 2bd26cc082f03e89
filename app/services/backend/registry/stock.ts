import { ContentOrdersBookingRequestsApi } from '@/api/stock/ContentOrdersBookingRequestsApi';
import { ContentDealersCitiesApi } from '@/api/stock/dealerCollections';
import { ContentMediaApi } from '@/api/stock/generalCollections';
import {
  ContentVehiclesBenefitsApi,
  ContentVehiclesBrandsApi,
  ContentVehiclesDrivetrainsApi,
  ContentVehiclesEnginesApi,
  ContentVehiclesExteriorsApi,
  ContentVehiclesGearboxesApi,
  ContentVehiclesLogisticStatusesApi as ContentVehiclesLogisticStatusesApiClass,
  ContentVehiclesMarketingInfoApi,
  ContentVehiclesModelsApi,
  ContentVehiclesOptionsApi,
  ContentVehiclesOptionsGroupsApi,
  ContentVehiclesSpecificationsApi,
  ContentVehiclesSpecificationsGroupsApi,
  ContentVehiclesSpecificationsValuesApi,
  ContentVehiclesTagsApi,
  ContentVehiclesVehiclesApi,
  ContentVehiclesVersionsApi,
} from '@/api/stock/vehicleCollections';

import { createAuthorisedApi, createPublicApi } from '../createApi';

export const VehiclesApi = createPublicApi(ContentVehiclesVehiclesApi);
export const RudeBenefitsApi = createPublicApi(ContentVehiclesBenefitsApi);
export const RudeSpecificationValuesApi = createPublicApi(ContentVehiclesSpecificationsValuesApi);
export const RudeSpecificationGroupsApi = createPublicApi(ContentVehiclesSpecificationsGroupsApi);
export const RudeSpecificationNamesApi = createPublicApi(ContentVehiclesSpecificationsApi);
export const RudeVehiclesOptionsApi = createPublicApi(ContentVehiclesOptionsApi);
export const RudeVehiclesOptionGroupsApi = createPublicApi(ContentVehiclesOptionsGroupsApi);
export const RudeMediaApi = createPublicApi(ContentMediaApi);
export const RudeBrandsApi = createPublicApi(ContentVehiclesBrandsApi);
export const RudeModelsApi = createPublicApi(ContentVehiclesModelsApi);
export const RudeMarketingApi = createPublicApi(ContentVehiclesMarketingInfoApi);
export const RudeCitiesApi = createPublicApi(ContentDealersCitiesApi);
export const ContentVehiclesLogisticStatusesApi = createPublicApi(ContentVehiclesLogisticStatusesApiClass);
export const VehiclesTagsApi = createPublicApi(ContentVehiclesTagsApi);
export const RudeDrivetrainsApi = createPublicApi(ContentVehiclesDrivetrainsApi);
export const RudeEnginesApi = createPublicApi(ContentVehiclesEnginesApi);
export const RudeExteriorsApi = createPublicApi(ContentVehiclesExteriorsApi);
export const RudeGearboxesApi = createPublicApi(ContentVehiclesGearboxesApi);
export const RudeVersionsApi = createPublicApi(ContentVehiclesVersionsApi);

export const RudeBookingRequestsApi = createAuthorisedApi(ContentOrdersBookingRequestsApi);
