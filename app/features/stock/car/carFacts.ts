import type { StockModel, StockVehicle } from '@/api/stock/vehicleRecords';
import { lookUp } from '@/services/utils/lookUp';
import { formattedPrice } from '@/services/utils/numberFormats';

const SUV = 'Внедорожник 5-дв';
const SEDAN = 'Седан 5-дв';

/** In Russian in both languages. */
export const stockBodyTypes: Record<string, string> = {
  'ARVEL X12 NEW': SUV,
  'ARVEL X12': SUV,
  'ARVEL X14': SEDAN,
  'ARVEL X14 GT': SEDAN,
  'LUNARO Y23': SUV,
  'LUNARO Y25': SUV,
};

/** `label` is the brand and the model, like "ARVEL X14". */
export const getStockBodyType = (label = ''): string => lookUp(stockBodyTypes, label) ?? SUV;

export const getModelName = (model?: Partial<StockModel>): string | undefined =>
  model?.alternateName || model?.name;

/** Not parsed as a date: in time zones west of Greenwich, 1 January would be in the previous year. */
export const getProductionYear = (vehicle?: Pick<StockVehicle, 'productionDate'>): string | undefined =>
  vehicle?.productionDate?.slice(0, 4) || undefined;

/** In Russian in both languages. */
export const formatFromPrice = (price?: number): string => `от ${formattedPrice(price)}`;
