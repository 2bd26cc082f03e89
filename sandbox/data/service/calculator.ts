import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type {
  LSAdditionalWork,
  LSCalculatorCarFamily,
  LSMaintenanceKind,
} from '@/api/garage/calculatorRecords';

import { carModels } from '../carModels';
import { type Dealer, dealers } from '../dealers';

/** The search by VIN finds this car's model family, but not its version. */
export const VIN_WITHOUT_VERSION = 'XAVX14A00K0000999';

const COLUMNS = 8;

export const calculatorFamilies: LSCalculatorCarFamily[] = [
  ...carModels.map(({ familyId, brandId, name, versions }) => ({
    FamilyId: familyId,
    BrandId: brandId,
    Descr: name,
    CarVersions: versions.map(({ id, name: Descr }) => ({ VersionId: id, Descr })),
  })),
  // Only the dealer system knows these two models. The first has its own picture in the response.
  {
    FamilyId: 16,
    BrandId: 301,
    Descr: 'X16',
    ImageUrl: readFileSync(join(__dirname, '../../pictures/greenCar.png'), 'base64'),
    CarVersions: [{ VersionId: 1601, Descr: 'X16 2.0 Флагман' }],
  },
  { FamilyId: 18, BrandId: 301, Descr: 'X18', CarVersions: [] },
];

/** The service book of a car version, with one column for each year or 10,000 km. */
export const listServiceBook = (versionId: number): LSMaintenanceKind[] =>
  Array.from({ length: COLUMNS }, (_, index) => ({
    ServiceBookId: versionId,
    ServiceBookColumnId: versionId * 100 + index + 1,
    Descr: `ТО-${index + 1} (${10 * (index + 1)} 000 км)`,
    Mileage: 10 * (index + 1),
    Monthes: 12 * (index + 1),
  }));

export const additionalWorks: LSAdditionalWork[] = [
  { WorkId: 3, Descr: 'Очистка и заправка кондиционера', Price: 3900 },
  { WorkId: 7, Descr: 'Проверка и регулировка углов установки колёс', Price: 2800 },
  { WorkId: 12, Descr: 'Осмотр лакокрасочного покрытия', Price: null },
];

const [freeDealer, dealerWithoutPrice] = dealers
  .filter(({ isInCalculator, isOffMap, brandIds }) => isInCalculator && !isOffMap && brandIds.includes(301))
  .slice(-2);

export const hasPrices = ({ pointId, isInCalculator }: Dealer) =>
  isInCalculator && pointId !== dealerWithoutPrice?.pointId;

/** Free times by dealer id. Other dealers return none. */
export const timeRecordsByDealer: Partial<Record<number, string[]>> = {
  4202: ['09:00:00', '10:30:00', '14:30:00', '17:00:00'],
  4203: [],
};

/** Prices of works and parts of one maintenance. Every second maintenance is a large one. */
export function calculate({ pointId }: Dealer, { ServiceBookColumnId }: LSMaintenanceKind) {
  const rate = pointId === freeDealer?.pointId ? 0 : 1 + (pointId % 5) / 20;
  const isLarge = ServiceBookColumnId % 2 === 0;
  const price = (lines: [string, number][], largeOnly: [string, number][]) =>
    [...lines, ...(isLarge ? largeOnly : [])].map(([Descr, roubles]) => ({
      Descr,
      Price: Math.round(roubles * rate),
    }));
  return {
    MainWorks: price(
      [
        ['Замена моторного масла и масляного фильтра', 1800],
        ['Замена салонного фильтра', 600],
        ['Компьютерная диагностика и осмотр ходовой части', 2400],
      ],
      [
        ['Замена свечей зажигания', 1200],
        ['Замена тормозной жидкости', 1600],
      ],
    ),
    MainItems: price(
      [
        ['Масло моторное 5W-30, 5 л', 5200],
        ['Фильтр масляный', 800],
        ['Фильтр салонный', 1400],
      ],
      [
        ['Свечи зажигания, 4 шт.', 3600],
        ['Жидкость тормозная, 1 л', 1000],
      ],
    ),
  };
}
