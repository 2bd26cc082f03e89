/** Where a list was opened from. Each mode has its own filters. */
export enum ShopFilterProductsMode {
  Default = 'unknown',
  Popularity = 'popularity',
  ArvelProducts = 'arvel',
  LunaroProducts = 'lunaro',
  Vehicle = 'vehicle',
  Driver = 'driver',
}
