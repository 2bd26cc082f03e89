/** The roots of the stock's keys. */
export const stockKeysEnum = {
  /** Whatever changes when a car is booked. */
  vehiclesAll: 'vehicles/all',
  vehiclesDetail: 'vehicles/detail',
  modelsAll: 'models/all',
  marketingDetail: 'marketing/detail',
  tagsDetail: 'tags/detail',
} as const;

export const contentKeysEnum = { carFeaturesAll: 'car-features/all' } as const;

/** Of one record of any collection, by its own id. */
export const getVehicleDetailRudeQueryKey = (id = '', isDraft = false) =>
  [stockKeysEnum.vehiclesDetail, isDraft, id] as const;
