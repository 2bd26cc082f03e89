import type { MaintenanceRouteParams } from '@/features/maintenance/routeParams';

import type { TourTable } from '../stop';

export const maintenanceTour: TourTable<MaintenanceRouteParams> = {
  CalculatorTO: 'unbuilt',
  CarPicker: 'unbuilt',
  HistoryTO: 'unbuilt',
  HistoryTOGuarantee: 'unbuilt',
  ServiceHistoryDetails: 'unbuilt',
  HistoryTODetail: 'unbuilt',
  ScheduleService: 'unbuilt',
  ServiceHistory: 'unbuilt',
  ServiceRecords: 'unbuilt',
};
