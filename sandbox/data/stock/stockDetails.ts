/*
 * Supplies the descriptive details of cars: specifications, basic equipment, features and the
 * texts shown with a model. createVehicles in stock.ts calls getSpecifications for each car, where
 * acceleration, fuel and drive come from the version and the other values are the same for all.
 * The remaining exports are constants built once on load.
 */
import type { CarFeatureResponse } from '@/api/content/carRecords';
import type { ShopModelInfoResponse } from '@/api/shop/ShopModelInfoApi';
import type { StockVehicle } from '@/api/stock/vehicleRecords';

import { landscape } from '../../pictures/pictures';
import type { CarVersion } from '../carModels';

/** Like the real platform, returns some numbers as strings and some names in capitals. */
export const getSpecifications = ({
  acceleration,
  drive,
  fuel,
}: CarVersion): StockVehicle['specifications'] => [
  {
    sku: 1,
    name: 'РАЗМЕРЫ И ОБЪЁМЫ',
    options: [
      { sku: 101, name: 'Длина, мм', value: 4780 },
      { sku: 104, name: 'Дорожный просвет, мм', value: 200 },
      { sku: '106', name: 'Объём багажника, л', value: 520 },
    ],
  },
  {
    sku: '5',
    name: 'Динамика и расход',
    options: [
      { sku: 115, name: 'Разгон до 100 км/ч, с', value: acceleration },
      { sku: 118, name: 'Расход на 100 км, л', value: '7,8' },
      { sku: 119, name: 'Топливо', value: fuel },
      { sku: 120, name: 'Привод', value: drive },
    ],
  },
];

/**
 * Each key becomes a group and each string an object with a name. All stock cars hold this same
 * array, so changing it through one car changes it for the rest.
 */
export const baseOptions: StockVehicle['baseOptions'] = Object.entries({
  Комфорт: ['Двухзонный климат-контроль', 'Подогрев руля и всех сидений', 'Панорамная крыша'],
  Безопасность: ['Шесть подушек безопасности', 'Камеры кругового обзора', 'Адаптивный круиз-контроль'],
}).map(([name, options]) => ({ name, options: options.map((option) => ({ name: option })) }));

export const carFeatures: CarFeatureResponse[] = [
  {
    id: 'feature-winter',
    name: 'Готов к зиме',
    description: 'Прогрейте салон и сиденья из приложения, пока пьёте кофе.',
    image: landscape('winter-3683F6-feature'),
  },
  {
    id: 'feature-road',
    name: 'Для дальних дорог',
    description: 'Сам держит полосу и дистанцию, а в салоне тихо на любой скорости.',
    image: landscape('road-F39222-feature'),
  },
];

/**
 * The trade-in benefit promises 100 000 ₽, the same amount that createVehicles takes off the price
 * to get minPrice. Change them together.
 */
export const modelInfo: ShopModelInfoResponse = {
  description: 'Цена указана с выгодой за обмен вашего автомобиля. Подробности расскажет дилер.',
  checkoutInfo: 'Автомобиль будет закреплён за вами, а дилер свяжется с вами в течение рабочего дня.',
  benefits: [
    {
      name: 'trade-in',
      label: 'Выгода за обмен',
      description: '100 000 ₽ при сдаче вашего автомобиля дилеру.',
    },
    { name: 'winter-tyres', label: 'Зимние шины в подарок', description: 'Комплект шин и первое хранение.' },
  ],
};
