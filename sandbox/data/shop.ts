/*
 * Builds the category tree of the shop from four numeric roots. Child ids are counted up from
 * their root, so the whole tree follows from `shopRootCategories`.
 */
import type { ShopTreeCategoryResponse } from '@/api/shop/catalogRecords';

/** A brand's shop has two root categories: for the driver and for the car. */
export const shopRootCategories = {
  arvelDriver: 610,
  arvelVehicle: 620,
  lunaroDriver: 630,
  lunaroVehicle: 640,
};

/**
 * Ids are numbers here but strings in the response.
 */
const category = (
  id: number,
  name: string,
  children: ShopTreeCategoryResponse[] = [],
): ShopTreeCategoryResponse => ({ id: String(id), name, children });

/**
 * Root 610 gets children 611 to 613.
 */
const forDriver = (root: number) => [
  category(root + 1, 'Одежда'),
  category(root + 2, 'Сувениры'),
  category(root + 3, 'Для путешествий'),
];
/**
 * Root 620 gets 621 to 624. Roots are ten apart, so more than nine children would run into the
 * next root.
 */
const forVehicle = (root: number) => [
  category(root + 1, 'Коврики'),
  category(root + 2, 'Багажные системы'),
  category(root + 3, 'Зарядка и электроника'),
  category(root + 4, 'Телематика'),
];

export const shopCategories: ShopTreeCategoryResponse[] = [
  category(shopRootCategories.arvelDriver, 'ARVEL для водителя', forDriver(shopRootCategories.arvelDriver)),
  category(
    shopRootCategories.arvelVehicle,
    'ARVEL для автомобиля',
    forVehicle(shopRootCategories.arvelVehicle),
  ),
  category(
    shopRootCategories.lunaroDriver,
    'LUNARO для водителя',
    forDriver(shopRootCategories.lunaroDriver),
  ),
  category(
    shopRootCategories.lunaroVehicle,
    'LUNARO для автомобиля',
    forVehicle(shopRootCategories.lunaroVehicle),
  ),
];
