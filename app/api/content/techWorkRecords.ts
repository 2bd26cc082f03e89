import type { TechWorkResponseEntitiesEnum } from './enumerations';

/** Maintenance work that closes some sections of the app. */
export interface TechWorkResponse {
  entities: TechWorkResponseEntitiesEnum[];
  title: string;
  subTitle: string;
}
