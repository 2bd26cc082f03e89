import { DefaultApi } from './DefaultApi';
import { FAQApi } from './FAQApi';
import { ZODEXApi } from './ZODEXApi';

export const garageApis = [DefaultApi, FAQApi, ZODEXApi];
