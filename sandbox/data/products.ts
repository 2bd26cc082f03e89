/*
 * Generates the shop's catalogue and the offers that point into it. `createProducts` turns a
 * running index into a brand, an index within the brand and an id; `createProduct` derives
 * everything else from these by remainders, so stock, discounts and tabs vary but repeat exactly
 * on each run. Offers refer to products and categories by literal ids, which therefore depend on
 * the order of `kinds` and on the first id.
 */
import type { ShopProductResponse } from '@/api/shop/catalogRecords';
import type { ShopBestOfferResponse } from '@/api/shop/ShopBestOffersApi';
import type { ShopSpecialOfferResponse } from '@/api/shop/ShopSpecialOffersApi';

import { shopRootCategories } from './shop';
import type { GoodsShape } from '../pictures/goods';
import { square } from '../pictures/pictures';

export interface Product extends ShopProductResponse {
  rootCategoryId: string;
  /** The section and the subcategory. */
  categoryIds: string[];
  color: keyof typeof productColors;
  material: keyof typeof productMaterials;
  /** Taken off sale: gone from the lists, and not to be ordered from a cart. */
  isDisabled: boolean;
}

export interface Cart {
  id: string;
  /** Null for a guest's. */
  userId: string | null;
  /** Price and percentage are those that the buyer has last been told. */
  lines: { id: string; count: number; price: number; bonusesPercent: number }[];
}

/**
 * The position of a colour matters, since products pick theirs by index. `hex` has no leading #
 * because it becomes part of picture names.
 */
export const productColors = {
  graphite: { name: 'Графит', hex: '39414F' },
  blue: { name: 'Синий', hex: '3683F6' },
  red: { name: 'Красный', hex: 'E4574C' },
  teal: { name: 'Бирюзовый', hex: '3F9CB3' },
};

/** Ids that are numbers, as the real service has them for some filters. */
export const productMaterials = { 11: 'Текстиль', 12: 'Керамика', 13: 'Полимер', 14: 'Бумага' };

type Kind = [
  shape: GoodsShape,
  name: string,
  root: 'Driver' | 'Vehicle',
  /** The digits of its section and its subcategory. */
  category: number,
  price: number,
  material: Product['material'],
];

/**
 * Names contain HTML entities, so they have to be decoded before being shown as plain text. The
 * order fixes the product ids: the cap at index 2 becomes product 1003.
 */
const kinds: Kind[] = [
  ['shirt', 'Футболка &quot;Дорога&quot;', 'Driver', 11, 1500, 11],
  ['mug', 'Кружка', 'Driver', 21, 990, 12],
  ['cap', 'Бейсболка', 'Driver', 12, 1290, 11],
  ['umbrella', 'Зонт-трость', 'Driver', 22, 2490, 11],
  ['backpack', 'Рюкзак &quot;Город &amp; горы&quot;', 'Driver', 23, 5900, 11],
  ['mat', 'Коврики в салон', 'Vehicle', 11, 6400, 13],
  ['roofbox', 'Бокс на крышу', 'Vehicle', 12, 38_900, 13],
  ['charger', 'Зарядная станция', 'Vehicle', 21, 54_000, 13],
  ['tracker', 'Телематика Zavoz', 'Vehicle', 22, 24_900, 13],
  ['voucher', 'Сертификат на ТО', 'Vehicle', 23, 12_000, 14],
];

/**
 * Object.keys returns plain strings, hence the cast. String keys like these keep the order in
 * which they are written.
 */
const colors = Object.keys(productColors) as Product['color'][];

/** The service sends its HTML with the markup escaped. */
const describe = (brand: string) =>
  `<p>Оригинальный аксессуар <b>${brand}</b>, проверенный в дальней дороге.</p><ul><li>Гарантия один год</li><li>Фирменная упаковка</li></ul>`
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;');

/** Thirty of a brand: each of the ten kinds in three variants. */
function createProduct(brand: 'arvel' | 'lunaro', index: number, id: number): Product {
  const [shape, title, root, category, basePrice, material] = kinds[index % kinds.length]!;
  // Is 0, 1 or 2 for the index range 0 to 29. It raises the price by 200 a step and also sets the
  // number of extra photos: two, one or none.
  const variant = Math.floor(index / kinds.length);
  // Adding `variant` keeps the three variants of a kind apart. For kind 0 the sums without the
  // brand shift are 0, 11 and 22, with remainders 0, 3 and 2; without `variant` they would be 0,
  // 10 and 20, and the first and third would share a colour. The brand shift gives the two brands
  // different colours for the same index.
  const color = colors[(index + variant + (brand === 'arvel' ? 1 : 2)) % colors.length]!;
  // The category ids are computed from this number. With a root of 610, category 23 would give the
  // section 612 and the subcategory 6123, so a subcategory is its section's id with one more
  // digit.
  const rootId = shopRootCategories[`${brand}${root}`];
  // Certificates are numbered in the name instead of showing a colour there, and no part of their
  // price can be paid with bonuses.
  const isCertificate = shape === 'voucher';
  const price = basePrice + variant * 200;
  const { name: colorName, hex } = productColors[color];
  // The remainders spread the special cases. Index 2 has three pieces left and an old price about
  // a quarter higher, rounded to tens: 1290 gives 161 times 10, so 1610. Index 3 is sold out, and
  // index 8 has an empty vendor code.
  return {
    id: String(id),
    name: `${title} ${brand.toUpperCase()}, ${isCertificate ? `ТО-${variant + 1}` : colorName.toLowerCase()}`,
    price,
    oldPrice: index % 4 === 2 ? Math.round(price * 0.125) * 10 : undefined,
    vendorCode: index % 9 === 8 ? '' : `${brand[0]!.toUpperCase()}C-${id}`,
    quantity: index % 7 === 3 ? 0 : index % 7 === 2 ? 3 : 20,
    bonusesPercent: isCertificate ? 0 : 30,
    mainPhoto: square(`${shape}-${hex}`),
    photos: [square(`gift-${hex}`), square(`road-${hex}-${id}`)].slice(0, 2 - variant),
    tabs: index % 6 === 0 ? ['top-week'] : index % 6 === 1 ? ['top-month'] : [],
    type: isCertificate ? 'certificate' : 'product',
    properties: [
      { name: 'Цвет', value: colorName },
      { name: 'Материал', value: productMaterials[material] },
      { name: 'Размер', value: shape === 'shirt' ? 'M' : '' },
    ],
    description: describe(brand.toUpperCase()),
    rootCategoryId: String(rootId),
    categoryIds: [rootId + Math.floor(category / 10), rootId * 10 + category].map(String),
    color,
    material,
    isDisabled: false,
  };
}

const FIRST_ID = 1001;
/**
 * Three times the number of kinds. Change both together, or the variants will no longer be 0 to 2.
 */
const OF_A_BRAND = 30;

/**
 * By default ids 1001 to 1030 are ARVEL and 1031 to 1060 LUNARO. A larger count starts the pattern
 * again under new ids: index 60 repeats the first product as 1061.
 */
export const createProducts = (count = 2 * OF_A_BRAND): Product[] =>
  Array.from({ length: count }, (_, index) =>
    createProduct(
      index % (2 * OF_A_BRAND) < OF_A_BRAND ? 'arvel' : 'lunaro',
      index % OF_A_BRAND,
      FIRST_ID + index,
    ),
  );

/**
 * `filters` is present only where the offer also limits the price, so code that reads it has to
 * accept its absence.
 */
export const bestOffers: ShopBestOfferResponse[] = [
  {
    id: 'offer-x12',
    name: 'ARVEL X12',
    rudeModelId: 'stock-model-12',
    filters: { price: { lt: 3_300_000 } },
  },
  { id: 'offer-x14', name: 'ARVEL X14', rudeModelId: 'stock-model-14' },
  { id: 'offer-y23', name: 'LUNARO Y23', rudeModelId: 'stock-model-23' },
  {
    id: 'offer-sold',
    name: 'LUNARO Y25',
    rudeModelId: 'stock-model-25',
    filters: { price: { lt: 1_000_000 } },
  },
];

/**
 * Shows both ways to set a target: the first offer opens a filtered list, the second a single
 * product by id and has no title. The id 1003 is the ARVEL cap, as long as `kinds` and `FIRST_ID`
 * stay as they are.
 */
export const specialOffers: ShopSpecialOfferResponse[] = [
  {
    title: 'Всё для путешествия',
    text: 'Рюкзаки, боксы и коврики для дальней дороги',
    color: 'MAIN',
    filters: {
      rootCategoryIds: [String(shopRootCategories.arvelDriver)],
      rootCategoryId: String(shopRootCategories.arvelVehicle),
      categoryIds: ['6123', '621'],
    },
  },
  { text: 'Бейсболка по сниженной цене', color: 'RED', image: square('cap-39414F'), shopProductId: '1003' },
];
