/*
 * Gathers the API classes of the content service into one array, so that code can handle them as a
 * group. The module only imports and lists them; each class keeps its own table of operations.
 */
import { AppVersionsApi } from './AppVersionsApi';
import { CarFeaturesApi } from './CarFeaturesApi';
import { CarImagesApi } from './CarImagesApi';
import { CarMaintenanceRegulationApi } from './CarMaintenanceRegulationApi';
import { CarStickersApi } from './CarStickersApi';
import { ConfigApi } from './ConfigApi';
import { ContentDataApi } from './ContentDataApi';
import { DocumentsApi } from './DocumentsApi';
import { ElectricEconomicsApi } from './ElectricEconomicsApi';
import { ManualsApi } from './ManualsApi';
import { ManualsV2Api } from './ManualsV2Api';
import { ModelDocumentsApi } from './ModelDocumentsApi';
import { ModelsApi } from './ModelsApi';
import { PublicationsApi } from './PublicationsApi';
import { PublicationTagsApi } from './PublicationTagsApi';
import { ReferalApi } from './ReferalApi';
import { StoriesApi } from './StoriesApi';
import { TechWorksApi } from './TechWorksApi';
import { TopDealersApi } from './TopDealersApi';
import { VersionsApi } from './VersionsApi';

/**
 * Holds the classes themselves, not instances. Nothing is found automatically: a new class needs
 * both an import above and an entry here. Without `as const`, the type is an array of the union of
 * these classes, so it records neither their positions nor their number.
 */
export const contentApis = [
  AppVersionsApi,
  CarFeaturesApi,
  CarImagesApi,
  CarMaintenanceRegulationApi,
  CarStickersApi,
  ConfigApi,
  ContentDataApi,
  DocumentsApi,
  ElectricEconomicsApi,
  ManualsApi,
  ManualsV2Api,
  ModelDocumentsApi,
  ModelsApi,
  PublicationTagsApi,
  PublicationsApi,
  ReferalApi,
  StoriesApi,
  TechWorksApi,
  TopDealersApi,
  VersionsApi,
];
