/*
 * Answers lookups of car pictures, models and versions from the static carModels table. The
 * picture list is built once, when the module loads, and requests only filter it through isWanted.
 * In that list the Set keeps the first of equal entries, so the colour of showColorId leads and is
 * not repeated, provided findColor returns the same object that carColors holds.
 */
import { CarImagesApi } from '@/api/content/CarImagesApi';
import type { CarImageResponse } from '@/api/content/carRecords';
import { ModelsApi } from '@/api/content/ModelsApi';
import { VersionsApi } from '@/api/content/VersionsApi';

import { carColors, carModels, findColor } from '../../../data/carModels';
import { landscape } from '../../../pictures/pictures';
import { handlersFor, openToGuests, paginate, type RestCall } from '../../routing/handler';

/**
 * A picture for each colour of each model, with and without a version. The first one of a model is used if
 * the app does not know the colour.
 */
const carImages: CarImageResponse[] = carModels.flatMap(
  ({ familyId, brandId, versions, showColorId, silhouette }) =>
    [null, ...versions].flatMap((version) =>
      [...new Set([findColor(showColorId), ...carColors])].map((color) => ({
        image: landscape(`studio-${color.hex.slice(1)}-${silhouette}`),
        model: { lsId: familyId, brand: { lsId: brandId } },
        version: version && { lsId: version.id },
        color: { lsId: color.id },
      })),
    ),
);

/** Whether the filter contains the value. Without the filter, every value matches. */
function isWanted(query: RestCall['query'], key: string, value: number | string): boolean {
  // Empty values are dropped, so a filter sent without a value counts as absent. Query values are
  // text, so the number 14 is compared as "14".
  const wanted = query.getAll(key).filter(Boolean);
  return wanted.length === 0 || wanted.includes(String(value));
}

/**
 * Different filters must all match, while one matching value within a filter is enough. A picture
 * without a version is compared as 0, so filtering by a real version id leaves it out. The only
 * tag is "default": asking just for another tag gives an empty page.
 */
export const handlers = {
  ...handlersFor(CarImagesApi, {
    carImageControllerFindMany: openToGuests(({ query }) =>
      paginate(
        carImages.filter(
          ({ model, version, color }) =>
            isWanted(query, 'filter[models][]', model!.lsId) &&
            isWanted(query, 'filter[brands][]', model!.brand.lsId) &&
            isWanted(query, 'filter[colors][]', color!.lsId) &&
            isWanted(query, 'filter[versions][]', version?.lsId ?? 0) &&
            isWanted(query, 'filter[tags][]', 'default'),
        ),
        query,
      ),
    ),
  }),

  ...handlersFor(ModelsApi, {
    modelControllerFindMany: openToGuests(({ query }) =>
      paginate(
        carModels
          .filter(({ brandId }) => isWanted(query, 'filter[brands][]', brandId))
          .map(({ familyId, name, brandId }) => ({
            id: `model-${familyId}`,
            name,
            lsId: familyId,
            brand: { lsId: brandId },
          })),
        query,
      ),
    ),
  }),

  ...handlersFor(VersionsApi, {
    versionControllerFindMany: openToGuests(({ query }) =>
      paginate(
        carModels
          .filter(({ familyId }) => isWanted(query, 'filter[modelLsId]', familyId))
          .flatMap(({ versions }) => versions.filter(({ id }) => isWanted(query, 'filter[lsId]', id)))
          .map(({ name }) => ({ name })),
        query,
      ),
    ),
  }),
};
