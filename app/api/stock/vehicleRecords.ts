import type { CollectionReference } from '@/api/client/defineCollectionApi';

/** A car in dealer stock. Prices are in roubles. */
export interface StockVehicle {
  brand: CollectionReference;
  model: CollectionReference;
  version?: CollectionReference;
  engine?: CollectionReference;
  gearbox?: CollectionReference;
  drivetrain?: CollectionReference;
  exterior?: CollectionReference;
  /** The delivery stage; its warehouse decides where the car can be booked. */
  logisticStatus?: CollectionReference;
  tags?: CollectionReference[];
  /** In display order. */
  media?: CollectionReference[];
  /** Picture addresses, for cars without media. */
  images?: string[];
  price: number;
  /** Shown as the "from" price in place of `price`. */
  minPrice?: number;
  /** Begins with the four digits of the model year. */
  productionDate?: string;
  vin?: string;
  sku?: string;
  specifications?: StockSpecificationGroup[];
  /** Standard equipment. */
  baseOptions?: { name: string; options: { name: string }[] }[];
}

export interface StockSpecificationGroup {
  /** Comes as a number or as its text. */
  sku: string | number;
  name: string;
  options: { sku: string | number; name: string; value?: string | number }[];
}

/** A record of which only the name is read: a brand, a drivetrain, a gearbox or a version. */
export interface StockNamedRecord {
  name: string;
}

export interface StockModel extends StockNamedRecord {
  /** Shown in place of `name`. */
  alternateName?: string;
  sku?: string;
  brand: CollectionReference;
}

export interface StockEngine extends StockNamedRecord {
  /** Horsepower. */
  enginePower?: string | number;
  /** Newton metres. */
  torque?: string | number;
}

/** An exterior or a logistic status. */
export interface StockColoredRecord extends StockNamedRecord {
  color?: string;
}

export interface StockTag extends StockNamedRecord {
  backgroundColor?: string;
  borderColor?: string;
  fontColor?: string;
}

/** A picture; also what the references operations of other collections give for media references. */
export interface StockMedia {
  file?: { url: string };
}

/** Marketing figures of one or more models. */
export interface StockMarketingInfo {
  /** The models described. */
  for?: CollectionReference[];
  media?: CollectionReference[];
  /** The "from" price in roubles. */
  priceMin?: number;
  name?: string;
  description?: string;
  params?: { id: string; value: string }[];
}
