/*
 * Builds the collections of the stock platform as linked records: a car holds references to its
 * brand, model, version, colour and so on, and each target is found by collection name and id. The
 * small id helpers are used both where a record is created and where it is referred to, which
 * keeps the two sides matching. createStock assembles everything and calls createVehicles for the
 * cars, whose data is varied by index. Each call returns new records, though nested values such as
 * baseOptions are shared between cars.
 */
import type { CollectionReference } from '@/api/client/defineCollectionApi';
import type { CollectionItem, CollectionListResponse } from '@/api/client/responses';
import type { StockVehicle } from '@/api/stock/vehicleRecords';

import { type BrandCode, brandNames } from '../brands';
import { carColors, carModels, findColor, findModel } from '../carModels';
import { dayFromNow } from '../dates';
import { dealers } from '../dealers';
import { baseOptions, getSpecifications } from './stockDetails';
import { ORIGIN, picture } from '../../pictures/pictures';
import { silhouettes } from '../../pictures/silhouettes';

/** Collections of the stock platform by name. Records refer to each other by `CollectionReference`. */
export type StockCollections = Record<string, CollectionListResponse['items']>;

/**
 * The gaps table reaches index 6, so fewer than seven cars would lose some of the incomplete ones.
 */
const CARS_PER_MODEL = 7;

/**
 * Copies the top level only: replacing a field of a record leaves the source object alone, but
 * changing a nested array or object does not.
 */
const item = (id: string, data: object): CollectionItem => ({ id, data: { ...data } });
const refer = (collectionId: string, id: string): CollectionReference => ({
  id,
  collectionId,
  disabled: false,
});

/**
 * The id follows the brand's name, so renaming a brand changes it. The bookings compare against
 * the literal "brand-tavrin".
 */
const brandId = (code: BrandCode) => `brand-${brandNames[code].toLowerCase()}`;
/**
 * The best offers in products.ts spell out ids of this form, such as "stock-model-12".
 */
const modelId = (familyId: number) => `stock-model-${familyId}`;

/**
 * The first scene is also the car's single direct image and the picture in the marketing record.
 */
const SCENES = ['showroom', 'city', 'winter'];
/** The names are also the ids of the stock's media. */
const listPictures = (hex: string, silhouette: string) =>
  SCENES.map((scene) => `${scene}-${hex.slice(1)}-${silhouette}`);
const draw = (name: string) => picture(ORIGIN, name, 1200, 1000).fullUrlOriginal;

/**
 * This family id selects the model that receives an alternate name in createStock.
 */
const RENAMED_MODEL = 120;
const UNPRICED_MODEL = 140;

/** Two models are only in the stock: one with an alternate name, and one without a price. */
const stockModels = [
  ...carModels,
  { ...findModel(12), familyId: RENAMED_MODEL, name: 'X12 II' },
  { ...findModel(14), familyId: UNPRICED_MODEL, name: 'X14 GT' },
];

/** Missing fields of the last cars of each model, by index. */
const gaps: Record<number, Partial<StockVehicle>> = {
  4: { vin: undefined },
  5: { gearbox: undefined },
  6: { media: undefined, minPrice: undefined },
};

const stockTags = [
  { id: 'stock-tag-trade-in', name: 'Выгода за обмен', backgroundColor: '#E6F5D4', fontColor: '#293038' },
  { id: 'stock-tag-gift', name: 'Подарок', backgroundColor: '#CADFFF', fontColor: '#293038' },
];

/** Delivery status of a stock car, also used for warehouses. */
export const logisticStatuses = [
  { id: 'status-at-dealer', name: 'У дилера', color: '#69C400', cities: [] as string[], dealers: [] },
  {
    id: 'status-on-the-way',
    name: 'В пути',
    color: '#FFB800',
    cities: ['Москва', 'Казань'],
    dealers: dealers
      .filter(({ cityId, pointId }) => cityId === 'kazan' || pointId === 4202)
      .map(({ pointId }) => pointId),
  },
];

/**
 * Cars refer to "gearbox-0" directly, so this list must keep at least one entry.
 */
const transmissions = ['Робот, 7 ступеней'];
/**
 * The position gives the drivetrain id: "Полный" is drivetrain-0. A version whose drive is not
 * listed here would refer to "drivetrain--1", which has no record.
 */
const drives = ['Полный', 'Передний'];

/**
 * Makes seven cars for every stock model. The fourth car of family 12 (index 3) costs its
 * version's price plus 45 000, has no tags because 3 % 3 is 0, is on the way because 3 % 2 is 1,
 * and gets the id "vehicle-12-4".
 */
function createVehicles(): CollectionItem[] {
  return stockModels.flatMap((model, modelIndex) =>
    Array.from({ length: CARS_PER_MODEL }, (_, index) => {
      const version = model.versions[index % model.versions.length]!;
      // The model's index shifts the start, so neighbouring models do not begin with the same
      // colour.
      const color = carColors[(index + modelIndex) % carColors.length]!;
      const price = version.price + index * 15_000;
      const pictures = listPictures(color.hex, model.silhouette);
      // The order of the last two spreads matters. Gaps overwrite the defaults with undefined, and
      // the zero prices come after them, so the last car of the unpriced model has a minPrice of 0
      // and not undefined. That car still has no media, and createBookings skips cars without it.
      const vehicle: StockVehicle = {
        brand: refer('vehicles_brands', brandId(model.brandId)),
        model: refer('vehicles_models', modelId(model.familyId)),
        version: refer('vehicles_versions', `version-${version.id}`),
        engine: refer('vehicles_engines', `engine-${version.id}`),
        gearbox: refer('vehicles_gearboxes', 'gearbox-0'),
        drivetrain: refer('vehicles_drivetrains', `drivetrain-${drives.indexOf(version.drive)}`),
        exterior: refer('vehicles_exteriors', `exterior-${color.id}`),
        logisticStatus: refer('vehicles_logistic_statuses', logisticStatuses[index % 2]!.id),
        tags: stockTags.slice(0, index % 3).map(({ id }) => refer('vehicles_tags', id)),
        media: pictures.map((name) => refer('media', name)),
        images: [draw(pictures[0]!)],
        specifications: getSpecifications(version),
        baseOptions,
        price,
        minPrice: price - 100_000,
        productionDate: dayFromNow(-60).toISOString().slice(0, 10),
        vin: `XST${model.familyId}0000000${index}${model.brandId}`,
        sku: `${model.familyId}-${index + 1}`,
        ...gaps[index],
        ...(model.familyId === UNPRICED_MODEL && { price: 0, minPrice: 0 }),
      };
      return item(`vehicle-${model.familyId}-${index + 1}`, vehicle);
    }),
  );
}

/**
 * Versions and engines come from carModels, not stockModels: the two extra models reuse the
 * versions of families 12 and 14, and listing them again would duplicate ids. An engine's name
 * shows kilowatts, while its enginePower is that number times 1.36, rounded: 100 becomes 136.
 * Media covers every silhouette, colour and scene, so a car's picture names resolve as long as its
 * silhouette is a key of silhouettes.
 */
export const createStock = (): StockCollections => ({
  vehicles_brands: Object.entries(brandNames).map(([code, name]) =>
    item(brandId(Number(code) as BrandCode), { name }),
  ),
  vehicles_models: stockModels.map((model) =>
    item(modelId(model.familyId), {
      name: model.name,
      alternateName: model.familyId === RENAMED_MODEL ? 'X12 NEW' : undefined,
      sku: model.name,
      brand: refer('vehicles_brands', brandId(model.brandId)),
    }),
  ),
  vehicles_versions: carModels.flatMap(({ versions }) =>
    versions.map(({ id, name }) => item(`version-${id}`, { name })),
  ),
  vehicles_engines: carModels.flatMap(({ versions }) =>
    versions.map(({ id, engineVolume, enginePower }) =>
      item(`engine-${id}`, {
        name: `${engineVolume}, ${enginePower} кВт`,
        enginePower: Math.round(enginePower * 1.36),
        torque: 290,
      }),
    ),
  ),
  vehicles_gearboxes: transmissions.map((name, index) => item(`gearbox-${index}`, { name })),
  vehicles_drivetrains: drives.map((name, index) => item(`drivetrain-${index}`, { name })),
  vehicles_exteriors: carColors.map(({ id, name, hex }) => item(`exterior-${id}`, { name, color: hex })),
  vehicles_logistic_statuses: logisticStatuses.map(({ id, name, color }) => item(id, { name, color })),
  vehicles_tags: stockTags.map(({ id, ...tag }) => item(id, tag)),
  vehicles_marketing_info: carModels.map((model) =>
    item(`marketing-${model.familyId}`, {
      for: [refer('vehicles_models', modelId(model.familyId))],
      media: [refer('media', listPictures(findColor(model.showColorId).hex, model.silhouette)[0]!)],
      name: model.name,
      priceMin: model.versions[0]!.price - 100_000,
      description: model.slogan,
      params: [{ id: 'positioning', value: model.bodyType }],
    }),
  ),
  vehicles_vehicles: createVehicles(),
  media: Object.keys(silhouettes).flatMap((silhouette) =>
    carColors
      .flatMap(({ hex }) => listPictures(hex, silhouette))
      .map((name) => item(name, { file: { url: draw(name) } })),
  ),
});
