import type { ShopTreeCategoryResponse } from '@/api/shop/catalogRecords';

/** The shop of each brand has two root categories: for the driver and for the car. */
export const shopRootCategories = {
  arvelDriver: 610,
  arvelVehicle: 620,
  lunaroDriver: 630,
  lunaroVehicle: 640,
};

const category = (
  id: number,
  name: string,
  children: ShopTreeCategoryResponse[] = [],
): ShopTreeCategoryResponse => ({ id: String(id), name, children });

/** A section's id is the id of its root with one more digit. A subcategory adds another digit. */
const tree = (root: number, name: string, sections: Record<string, string[]>) =>
  category(
    root,
    name,
    Object.entries(sections).map(([section, children], index) => {
      const id = root + index + 1;
      return category(
        id,
        section,
        children.map((child, place) => category(id * 10 + place + 1, child)),
      );
    }),
  );

const ofBrand = (brand: string, driverRoot: number, vehicleRoot: number) => [
  tree(driverRoot, `${brand} для водителя`, {
    [`Одежда ${brand}`]: ['Футболки', 'Бейсболки'],
    [`Аксессуары ${brand}`]: ['Кружки', 'Зонты', 'Рюкзаки'],
  }),
  tree(vehicleRoot, `${brand} для автомобиля`, {
    [`Салон и багаж ${brand}`]: ['Коврики', 'Багажные системы'],
    [`Электроника и сервис ${brand}`]: ['Зарядные станции', 'Телематика', 'Сертификаты'],
  }),
];

export const shopCategories: ShopTreeCategoryResponse[] = [
  ...ofBrand('ARVEL', shopRootCategories.arvelDriver, shopRootCategories.arvelVehicle),
  ...ofBrand('LUNARO', shopRootCategories.lunaroDriver, shopRootCategories.lunaroVehicle),
];
