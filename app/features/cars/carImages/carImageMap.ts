import type { CarImageResponse } from '@/api/content/carRecords';

import type { ClientCar } from '../ClientCar';

type DealerSystemId = string | number | null | undefined;

/** Picture addresses by `getCarImageId`. */
export type CarImagesMap = Record<string, string | undefined>;

/** Absent ids are not sent. */
export interface CarImagesFilter {
  filterModels?: DealerSystemId[];
  filterVersions?: DealerSystemId[];
  filterColors?: DealerSystemId[];
  filterBrands?: DealerSystemId[];
  filterTags?: string[];
}

export const ANY_CAR_VERSION_KEY = 0;

/** "301.8.12.5"; without version and colour "301.8.0.". */
export const getCarImageId = (
  brand?: DealerSystemId,
  family?: DealerSystemId,
  version?: DealerSystemId,
  color?: DealerSystemId,
): string => [brand, family, version ?? ANY_CAR_VERSION_KEY, color].join('.');

export const getCarImagesRequestParam = (cars?: readonly ClientCar[] | null): CarImagesFilter => ({
  filterModels: [...new Set(cars?.map(({ familyId }) => familyId))],
  filterVersions: [
    ...new Set([
      ANY_CAR_VERSION_KEY,
      ...(cars ?? []).map(({ versionId }) => versionId ?? ANY_CAR_VERSION_KEY),
    ]),
  ],
  filterTags: ['default'],
});

/** The first picture of a version, and of a family, also stands in for those that have none. */
export function toCarImagesMap(records: readonly CarImageResponse[]): CarImagesMap {
  const map: CarImagesMap = {};
  for (const { image, model, version, color } of records) {
    if (!image || !model) continue;
    const address = image.fullUrlPresets?.x3;
    const brand = model.brand?.lsId;
    map[getCarImageId(brand, model.lsId, version?.lsId, color?.lsId)] = address;
    map[getCarImageId(brand, model.lsId, version?.lsId)] ??= address;
    map[getCarImageId(brand, model.lsId)] ??= address;
  }
  return map;
}

/** The picture in the car's own colour, else of its version, else of its family. */
export const extractCarImageOrFallback = (
  {
    brandId,
    familyId,
    versionId,
    colorId,
  }: Pick<ClientCar, 'brandId' | 'familyId' | 'versionId' | 'colorId'>,
  map?: CarImagesMap,
): string | undefined =>
  map?.[getCarImageId(brandId, familyId, versionId, colorId)] ??
  map?.[getCarImageId(brandId, familyId, versionId)] ??
  map?.[getCarImageId(brandId, familyId)];
