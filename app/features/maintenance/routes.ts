import type { RouteTable } from '@/navigation/routeTable';
import { UnbuiltScreen } from '@/navigation/UnbuiltScreen';

import type { MaintenanceRouteParams } from './routeParams';

export const maintenanceRoutes: RouteTable<MaintenanceRouteParams> = {
  CalculatorTO: { screen: UnbuiltScreen, options: { gestureEnabled: false } },
  CarPicker: { screen: UnbuiltScreen },
  HistoryTO: { screen: UnbuiltScreen },
  HistoryTOGuarantee: { screen: UnbuiltScreen, isModal: true },
  ServiceHistoryDetails: { screen: UnbuiltScreen, isModal: true },
  HistoryTODetail: { screen: UnbuiltScreen, isModal: true },
  ScheduleService: { screen: UnbuiltScreen },
  ServiceHistory: { screen: UnbuiltScreen },
  ServiceRecords: { screen: UnbuiltScreen },
};
