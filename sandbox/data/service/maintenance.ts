/*
 * Holds the maintenance rules of the sandbox: when each maintenance is due, what is done at it,
 * and which ones the fleet cars have completed. The number of a maintenance drives everything: the
 * due functions turn it into months and kilometres, and `listOperations` picks the work for it.
 */
import type { MaintenanceRegulationResponse, MaintenanceRegulationSet } from '@/api/content/carRecords';
import { MaintenanceOperationResponseTypeEnum } from '@/api/content/enumerations';

import { brandNames } from '../brands';
import { carModels } from '../carModels';

const { Check, Replace, None } = MaintenanceOperationResponseTypeEnum;
/**
 * Sets run from 0 to this number, so each has eight regulations.
 */
const LAST_MAINTENANCE = 7;

/** Maintenance 0 is due after three months, the following ones once a year. */
export const getDueMonths = (maintenanceNumber: number) => maintenanceNumber * 12 || 3;
/**
 * The product is 0 for maintenance 0, and `||` then gives 2500. Maintenance 3 is due at 30,000.
 */
export const getDueKilometres = (maintenanceNumber: number) => maintenanceNumber * 10_000 || 2500;

export const getSetId = (familyId: number) => `set-${familyId}`;

/** One for each model family. */
export const regulationSets: MaintenanceRegulationSet[] = carModels.map(({ familyId, brandId, name }) => ({
  id: getSetId(familyId),
  name: `${brandNames[brandId]} ${name}`,
  guarantee: 3,
  extendedGuarantee: brandId === 340 ? 0 : 4,
  regulations: Array.from({ length: LAST_MAINTENANCE + 1 }, (_, number) => ({
    id: `regulation-${familyId}-${number}`,
    maintenanceNumber: number,
    pastMonths: getDueMonths(number),
    pastMileage: getDueKilometres(number),
  })),
}));

/** `every`: 2 means at every second maintenance. Maintenance 0 includes only those with 1. */
const operations: [name: string, type: MaintenanceOperationResponseTypeEnum, every: number][] = [
  ['Моторное масло и масляный фильтр', Replace, 1],
  ['Воздушный и салонный фильтры', Replace, 2],
  ['Тормозная жидкость', Replace, 2],
  ['Свечи зажигания', Replace, 3],
  ['Масло в коробке передач', Replace, 4],
  ['Тормозные колодки и диски', Check, 1],
  ['Подвеска и рулевое управление', Check, 1],
  ['Аккумулятор и световые приборы', Check, 1],
  ['Сброс сервисного интервала', None, 1],
];

/**
 * Since 0 is divisible by everything, maintenance 0 would get the whole list, so it is counted as
 * 1. Maintenance 6 gets the operations with 1, 2 and 3, but not the one with 4.
 */
export const listOperations = (maintenanceNumber: number): MaintenanceRegulationResponse['operations'] =>
  operations
    .filter(([, , every]) => (maintenanceNumber || 1) % every === 0)
    .map(([name, type]) => ({ name, type }));

/** Completed maintenances by fleet car number. `fleet.ts` sets the age of these cars. */
export const fleetServiceBooks: Record<number, number[]> = {
  11: [0],
  12: [0, 2],
  13: [0, 1, 2, 3],
  14: [0, 1],
  15: [0],
};
