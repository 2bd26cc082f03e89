/*
 * Describes the stops around maintenance: calculator, timelines, warranty and service records.
 * Small helpers build the params that several stops share, and dates that must stay current are
 * counted from this year. The stops of the calculator come from a module of their own.
 */
import type { MaintenanceRouteParams } from '@/features/maintenance/routeParams';
import { fleetOwner } from '@sandbox/data/users';

import { calculatorStops } from '../calculatorStops';
import type { TourTable } from '../stop';

/**
 * Needs exactly four digits, which complete the last group of the id: `0101` gives `5c1f6b9a0101`.
 */
const getBackendId = (serial: string) => `2b8c1f04-7f0e-4f59-8a34-5c1f6b9a${serial}`;
/**
 * Serials starting with 1 belong to the fleet: `1011` is opened as `fleetOwner`, while `0102`
 * leaves the user undefined.
 */
const timelineOf = (variant: string, serial: string) => ({
  variant,
  user: serial.startsWith('1') ? fleetOwner : undefined,
  params: { backendCarId: getBackendId(serial) },
  shows: { testId: 'TIMELINE.MARKER' },
});

const item = { id: 'regulation-12-2', maintenanceNumber: 2, pastMonths: 24, pastMileage: 20_000 };
/**
 * Common to both stops of `HistoryTODetail`, the coming maintenance and the performed one.
 */
const planned = { item, timeCondition: '24 мес.', mileage: 24_120 };
/**
 * Months count from 0, so 3 is April. From 2020, the base warranty runs until April 2023 and the
 * extended one from there until April 2027.
 */
const warrantyFrom = (year: number, isBaseActive: boolean) => ({
  baseGuaranteeStart: new Date(year, 3, 29).toISOString(),
  baseGuaranteeEnd: new Date(year + 3, 3, 29).toISOString(),
  extendedGuaranteeStart: new Date(year + 3, 3, 29).toISOString(),
  extendedGuaranteeEnd: new Date(year + 7, 3, 29).toISOString(),
  isBaseActive,
  isExtendedGuaranteeConditionNotMet: true,
  millage: 100_000,
  hasReducedAdditionalSupport: false,
});
/**
 * Keeps the warranty stops from ageing. A warranty begun last year still has its base period
 * running throughout this year.
 */
const thisYear = new Date().getFullYear();

export const maintenanceTour: TourTable<MaintenanceRouteParams> = {
  CalculatorTO: calculatorStops,
  CarPicker: { shows: 'Семейный X12' },
  HistoryTO: [
    { params: { backendCarId: getBackendId('0101') }, shows: { testId: 'NEXT_MAINTENANCE' } },
    timelineOf('young', '0102'),
    timelineOf('never serviced', '0103'),
    timelineOf('upcoming', '1011'),
    timelineOf('one missed', '1012'),
    timelineOf('past the warranty', '1013'),
    {
      variant: 'guest',
      user: 'guest',
      // A guest has to pick a model before the timeline can appear.
      act: (page) => page.getByRole('button', { name: 'ARVEL X14' }).click(),
      shows: { testId: 'TIMELINE.ROW.7' },
    },
  ],
  HistoryTOGuarantee: [
    {
      params: warrantyFrom(thisYear - 1, true),
      // The conditions must be opened first. In the pattern below, the dot accepts whatever
      // separates the thousands in either language.
      act: (page, { guarantee }) => page.getByText(guarantee.baseGuarantee.conditions.title).click(),
      shows: /100.000/,
    },
    {
      variant: 'forfeited',
      params: warrantyFrom(thisYear - 4, false),
      // Begun four years ago, the base period ended last year. The extended one has years left,
      // but its condition is marked as not met, so the passed status is expected.
      shows: ({ guarantee }) => guarantee.status.passed,
    },
  ],
  ServiceHistoryDetails: { params: { wid: 880101 }, shows: 'ЗН-880101' },
  HistoryTODetail: [
    {
      params: { ...planned, isNext: true, deadline: `${thisYear + 1}-04-29T10:00:00.000Z` },
      shows: 'Тормозная жидкость',
    },
    {
      variant: 'performed',
      params: {
        ...planned,
        carId: getBackendId('0101'),
        maintenance: {
          columnNumber: 2,
          dateClose: '2025-04-29T10:00:00.000Z',
          workorderId: 880101,
          isPassed: true,
          isNext: false,
          isMissed: false,
        },
      },
      shows: 'Моторное масло, 5 л',
    },
  ],
  ScheduleService: { params: { categoryId: '2' }, shows: 'Техническое обслуживание' },
  ServiceHistory: [
    { params: { carId: 70101 }, shows: 'ЗН-880102' },
    { variant: 'empty', params: { carId: 70102 }, shows: ({ carService }) => carService.serviceHistoryStub },
  ],
  ServiceRecords: { params: { carId: 70102 }, shows: 'Два Бренда Юг' },
};
