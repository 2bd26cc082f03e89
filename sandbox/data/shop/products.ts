/*
 * Generates the shop's products and holds the offers that go with them. createProducts turns a
 * running number into a brand, an index within that brand and an id, and createProduct derives the
 * rest from these, mostly by remainders, so the same count gives the same catalogue. Ids depend on
 * the order of kinds, and both the promo codes in shopOrders.ts and the second special offer refer
 * to products by number. Category ids have to follow the numbering of the tree in shop.ts.
 */
import type { ShopProductResponse } from '@/api/shop/catalogRecords';
import type { ShopBestOfferResponse } from '@/api/shop/ShopBestOffersApi';
import type { ShopSpecialOfferResponse } from '@/api/shop/ShopSpecialOffersApi';

import { shopRootCategories } from './shop';
import type { GoodsShape } from '../../pictures/goods';
import { square } from '../../pictures/pictures';

export interface Product extends ShopProductResponse {
  rootCategoryId: string;
  /** Ids of the section and the subcategory. */
  categoryIds: string[];
  color: keyof typeof productColors;
  material: (typeof productMaterials)[number];
  /** Empty for everything but clothes. */
  size: string;
  /** A disabled product is not listed and cannot be ordered, even if it is in a cart. */
  isDisabled: boolean;
}

export interface Cart {
  id: string;
  /** Null for a guest. */
  userId: string | null;
  /** Price and percentage as last reported to the buyer. */
  lines: { id: string; count: number; price: number; bonusesPercent: number }[];
}

export const productColors = {
  Графитовый: '39414F',
  Синий: '3683F6',
  Красный: 'E4574C',
  Бирюзовый: '3F9CB3',
};

export const productMaterials = ['Текстиль', 'Керамика', 'Полимер', 'Бумага'] as const;

/** By variant. Some filters of the real service have numeric ids, and these sizes produce such ids. */
export const productSizes: Partial<Record<GoodsShape, string[]>> = {
  shirt: ['48', '50', '52'],
  cap: ['56', '58', '60'],
};

type Kind = [
  shape: GoodsShape,
  name: string,
  root: 'Driver' | 'Vehicle',
  /** The last digits of the section and the subcategory. */
  category: number,
  price: number,
  material: Product['material'],
];

/**
 * Position decides the id: the roof box is at index 6, so ARVEL has it as 1007, 1017 and 1027, the
 * ids that ROOF15 lists. Inserting a row moves the ids of those after it. Names already contain
 * escaped quotes and ampersands.
 */
const kinds: Kind[] = [
  ['shirt', 'Футболка &quot;Дорога&quot;', 'Driver', 11, 1500, 'Текстиль'],
  ['mug', 'Кружка', 'Driver', 21, 990, 'Керамика'],
  ['cap', 'Бейсболка', 'Driver', 12, 1290, 'Текстиль'],
  ['umbrella', 'Зонт-трость', 'Driver', 22, 2490, 'Текстиль'],
  ['backpack', 'Рюкзак &quot;Город &amp; горы&quot;', 'Driver', 23, 5900, 'Текстиль'],
  ['mat', 'Коврики в салон', 'Vehicle', 11, 6400, 'Полимер'],
  ['roofbox', 'Бокс на крышу', 'Vehicle', 12, 38_900, 'Полимер'],
  ['charger', 'Зарядная станция', 'Vehicle', 21, 54_000, 'Полимер'],
  ['tracker', 'Телематика Zavoz', 'Vehicle', 22, 24_900, 'Полимер'],
  ['voucher', 'Сертификат', 'Vehicle', 23, 12_000, 'Бумага'],
];

/**
 * Keys come in the order of declaration, so reordering productColors repaints the products.
 */
const colors = Object.keys(productColors) as Product['color'][];

/** Russian adjectives must agree with the gender and number of the product's name. */
function agreeWith(shape: GoodsShape, color: string): string {
  const word = color.toLowerCase();
  // The mats are plural: "красный" becomes "красные" and "синий" becomes "синие".
  if (shape === 'mat') return word.replace(/й$/, 'е');
  const isMasculine = ['umbrella', 'backpack', 'roofbox'].includes(shape);
  // Handles the endings that productColors has now. A colour with another ending would stay
  // unchanged for feminine names.
  return isMasculine ? word : word.replace(/ый$/, 'ая').replace(/ий$/, 'яя');
}

/** Like the real service, returns HTML with escaped tags. */
const describe = (brand: string) =>
  `<p>Оригинальный аксессуар <b>${brand}</b>, проверенный в дальней дороге.</p><ul><li>Гарантия один год</li><li>Фирменная упаковка</li></ul>`
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;');

/** Thirty products for each brand: ten kinds in three variants. */
function createProduct(brand: 'arvel' | 'lunaro', index: number, id: number): Product {
  const [shape, title, root, category, basePrice, material] = kinds[index % kinds.length]!;
  const variant = Math.floor(index / kinds.length);
  // Adding the variant keeps the variants of one kind apart. ARVEL shirts at indexes 0, 10 and 20
  // get colours 1, 0 and 3; without it the first and the third would both get colour 1.
  const color = colors[(index + variant + (brand === 'arvel' ? 1 : 2)) % colors.length]!;
  const rootId = shopRootCategories[`${brand}${root}`];
  const isCertificate = shape === 'voucher';
  const price = basePrice + variant * 200;
  const hex = productColors[color];
  const size = productSizes[shape]?.[variant] ?? '';
  // For ARVEL index 2 the result is cap 1003 at 1290, with an old price of round(161.25) * 10 =
  // 1610 and a quantity of 3. Its category 12 under root 610 gives section 611 and subcategory
  // 6112. Photos shrink with the variant: two, one, then none.
  return {
    id: String(id),
    name: `${title} ${brand.toUpperCase()}${isCertificate ? ` на ТО-${variant + 1}` : `, ${agreeWith(shape, color)}`}`,
    price,
    oldPrice: index % 4 === 2 ? Math.round(price * 0.125) * 10 : undefined,
    vendorCode: index % 9 === 8 ? '' : `${brand[0]!.toUpperCase()}C-${id}`,
    quantity: index % 7 === 3 ? 0 : index % 7 === 2 ? 3 : 20,
    bonusesPercent: isCertificate ? 0 : 30,
    mainPhoto: square(`${shape}-${hex}-${brand}`),
    photos: [square(`gift-${hex}`), square(`road-${hex}-${id}`)].slice(0, 2 - variant),
    tabs: index % 6 === 0 ? ['top-week'] : index % 6 === 1 ? ['top-month'] : [],
    type: isCertificate ? 'certificate' : 'product',
    properties: [
      { name: 'Цвет', value: color },
      { name: 'Материал', value: material },
      { name: 'Размер', value: size },
    ],
    description: describe(brand.toUpperCase()),
    rootCategoryId: String(rootId),
    categoryIds: [rootId + Math.floor(category / 10), rootId * 10 + category].map(String),
    color,
    material,
    size,
    isDisabled: false,
  };
}

const FIRST_ID = 1001;
/**
 * Must stay equal to three times the number of kinds, or the last variant is cut short or a fourth
 * one appears.
 */
const OF_A_BRAND = 30;

/**
 * With the default count, ids 1001 to 1030 are ARVEL and 1031 to 1060 are LUNARO. A larger count
 * starts again from the first ARVEL product, but with new ids.
 */
export const createProducts = (count = 2 * OF_A_BRAND): Product[] =>
  Array.from({ length: count }, (_, index) =>
    createProduct(
      index % (2 * OF_A_BRAND) < OF_A_BRAND ? 'arvel' : 'lunaro',
      index % OF_A_BRAND,
      FIRST_ID + index,
    ),
  );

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
 * The first offer selects by category: 6123 is the ARVEL backpacks, and 621 is the section with
 * mats and roof boxes. The second points to one product, the cap with an old price.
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
