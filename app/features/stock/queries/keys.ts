/** Prefixes of the query keys for cars in stock. */
export const stockKeysEnum = {
  /** All data that changes after a booking. */
  vehiclesAll: 'vehicles/all',
  vehiclesDetail: 'vehicles/detail',
  modelsAll: 'models/all',
  marketingDetail: 'marketing/detail',
  tagsDetail: 'tags/detail',
} as const;

export const contentKeysEnum = { carFeaturesAll: 'car-features/all' } as const;

/** Key of a single item of any collection. `id` is the item's id, which is unique in all collections. */
export const getVehicleDetailRudeQueryKey = (id = '', isDraft = false) =>
  [stockKeysEnum.vehiclesDetail, isDraft, id] as const;
