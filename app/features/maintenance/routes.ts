import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { MaintenanceRouteParams } from './routeParams';

export const maintenanceRoutes: RouteTable<MaintenanceRouteParams> = {
  CalculatorTO: {
    screen: lazyScreen(async () => (await import('./screens/CalculatorTO')).CalculatorTO),
    options: { gestureEnabled: false },
  },
  CarPicker: { screen: lazyScreen(async () => (await import('./screens/CarPickerScreen')).CarPickerScreen) },
  HistoryTO: { screen: lazyScreen(async () => (await import('./screens/HistoryTOScreen')).HistoryTOScreen) },
  HistoryTOGuarantee: {
    screen: lazyScreen(
      async () => (await import('./screens/HistoryTOGuaranteeScreen')).HistoryTOGuaranteeScreen,
    ),
    isModal: true,
  },
  ServiceHistoryDetails: {
    screen: lazyScreen(async () => (await import('./screens/ServiceHistoryDetails')).ServiceHistoryDetails),
    isModal: true,
  },
  HistoryTODetail: {
    screen: lazyScreen(async () => (await import('./screens/HistoryTODetailScreen')).HistoryTODetailScreen),
    isModal: true,
  },
  ScheduleService: {
    screen: lazyScreen(async () => (await import('./screens/ScheduleService')).ScheduleService),
    needsAccount: true,
  },
  ServiceHistory: {
    screen: lazyScreen(async () => (await import('./screens/ServiceHistory')).ServiceHistory),
  },
  ServiceRecords: {
    screen: lazyScreen(async () => (await import('./screens/ServiceRecords')).ServiceRecords),
  },
};
