import type { CarImageResponse } from '@/api/content/carRecords';

import type { ClientCar } from '../ClientCar';

type DealerSystemId = string | number | null | undefined;

/** `getCarImageId` → picture URL. */
export type CarImagesMap = Record<string, string | undefined>;

/** Null and undefined ids are not sent. */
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

/** The first picture of a version or a family is also used for cars without an own picture. */
export function toCarImagesMap(records: readonly CarImageResponse[]): CarImagesMap {
  const map: CarImagesMap = {};
  for (const { image, model, version, color } of records) {
    if (!image || !model) continue;
    const url = image.fullUrlPresets?.x3;
    const brand = model.brand?.lsId;
    map[getCarImageId(brand, model.lsId, version?.lsId, color?.lsId)] = url;
    map[getCarImageId(brand, model.lsId, version?.lsId)] ??= url;
    map[getCarImageId(brand, model.lsId)] ??= url;
  }
  return map;
}

/** The picture with the car's colour, otherwise of its version, otherwise of its family. */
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
