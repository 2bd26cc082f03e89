import type { TechWorkResponseEntitiesEnum } from './enumerations';

/** Notice that closes some sections of the app. */
export interface TechWorkResponse {
  entities: TechWorkResponseEntitiesEnum[];
  title: string;
  subTitle: string;
}
