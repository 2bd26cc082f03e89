import { AppVersionsApi as AppVersionsApiClass } from '@/api/content/AppVersionsApi';
import { CarMaintenanceRegulationApi } from '@/api/content/CarMaintenanceRegulationApi';
import { CarStickersApi as CarStickersApiClass } from '@/api/content/CarStickersApi';
import { ConfigApi as ConfigApiClass } from '@/api/content/ConfigApi';
import { ContentDataApi as ContentDataApiClass } from '@/api/content/ContentDataApi';
import { ManualsV2Api as ManualsV2ApiClass } from '@/api/content/ManualsV2Api';
import { ReferalApi } from '@/api/content/ReferalApi';
import { StoriesApi as StoriesApiClass } from '@/api/content/StoriesApi';
import { TechWorksApi as TechWorksApiClass } from '@/api/content/TechWorksApi';
import { TopDealersApi as TopDealersApiClass } from '@/api/content/TopDealersApi';
import { VersionsApi as VersionsApiClass } from '@/api/content/VersionsApi';

import { createAuthorisedApi, createPublicApi } from '../createApi';

export const ConfigApi = createPublicApi(ConfigApiClass);
export const AppVersionsApi = createPublicApi(AppVersionsApiClass);
export const TechWorksApi = createPublicApi(TechWorksApiClass);
export const TopDealersApi = createPublicApi(TopDealersApiClass);
export const VersionsApi = createPublicApi(VersionsApiClass);
export const ContentDataApi = createPublicApi(ContentDataApiClass);
export const ReferralApi = createPublicApi(ReferalApi);
export const MaintenanceRegulationApi = createPublicApi(CarMaintenanceRegulationApi);
export const StoriesApi = createAuthorisedApi(StoriesApiClass);
export const CarStickersApi = createAuthorisedApi(CarStickersApiClass);
export const ManualsV2Api = createAuthorisedApi(ManualsV2ApiClass);

export const createContentApiInstance = createAuthorisedApi;
