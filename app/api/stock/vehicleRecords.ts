import type { CollectionReference } from '@/api/client/defineCollectionApi';

/** A new car in stock. Prices are in roubles. */
export interface StockVehicle {
  brand: CollectionReference;
  model: CollectionReference;
  version?: CollectionReference;
  engine?: CollectionReference;
  gearbox?: CollectionReference;
  drivetrain?: CollectionReference;
  exterior?: CollectionReference;
  /** Delivery status. Its warehouse determines where the car can be booked. */
  logisticStatus?: CollectionReference;
  tags?: CollectionReference[];
  /** Sorted for display. */
  media?: CollectionReference[];
  /** URLs of pictures, for cars without `media`. */
  images?: string[];
  price: number;
  /** If present, shown as "from …" in place of `price`. */
  minPrice?: number;
  /** The first four characters are the model year. */
  productionDate?: string;
  vin?: string;
  sku?: string;
  specifications?: StockSpecificationGroup[];
  baseOptions?: { name: string; options: { name: string }[] }[];
}

export interface StockSpecificationGroup {
  /** A number, also as a string. */
  sku: string | number;
  name: string;
  options: { sku: string | number; name: string; value?: string | number }[];
}

/** A record with a name: a brand, drive type, gearbox or version. */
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

/** An exterior colour or a delivery status. */
export interface StockColoredRecord extends StockNamedRecord {
  color?: string;
}

export interface StockTag extends StockNamedRecord {
  backgroundColor?: string;
  borderColor?: string;
  fontColor?: string;
}

/** A picture. The references operations return it for references in `media`. */
export interface StockMedia {
  file?: { url: string };
}

export interface StockMarketingInfo {
  for?: CollectionReference[];
  media?: CollectionReference[];
  /** The "from …" price in roubles. */
  priceMin?: number;
  name?: string;
  description?: string;
  params?: { id: string; value: string }[];
}
