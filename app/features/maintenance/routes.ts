/*
 * Connects each maintenance route name to its screen and presentation flags. The screen modules
 * sit behind import functions, and the second argument of `lazyScreen` names the export to take
 * from the module.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { MaintenanceRouteParams } from './routeParams';

/**
 * The type argument ties the keys to `MaintenanceRouteParams`, so a new route has to be added in
 * both places. The calculator turns the back gesture off, because a swipe would leave the whole
 * calculator, while its header button goes back one step.
 */
export const maintenanceRoutes: RouteTable<MaintenanceRouteParams> = {
  CalculatorTO: {
    screen: lazyScreen(() => import('./screens/CalculatorTO'), 'CalculatorTO'),
    options: { gestureEnabled: false },
  },
  CarPicker: { screen: lazyScreen(() => import('./screens/CarPickerScreen'), 'CarPickerScreen') },
  HistoryTO: { screen: lazyScreen(() => import('./screens/HistoryTOScreen'), 'HistoryTOScreen') },
  HistoryTOGuarantee: {
    screen: lazyScreen(() => import('./screens/HistoryTOGuaranteeScreen'), 'HistoryTOGuaranteeScreen'),
    isModal: true,
  },
  ServiceHistoryDetails: {
    screen: lazyScreen(() => import('./screens/ServiceHistoryDetails'), 'ServiceHistoryDetails'),
    isModal: true,
  },
  HistoryTODetail: {
    screen: lazyScreen(() => import('./screens/HistoryTODetailScreen'), 'HistoryTODetailScreen'),
    isModal: true,
  },
  ScheduleService: {
    screen: lazyScreen(() => import('./screens/ScheduleService'), 'ScheduleService'),
    needsAccount: true,
  },
  ServiceHistory: {
    screen: lazyScreen(() => import('./screens/ServiceHistory'), 'ServiceHistory'),
  },
  ServiceRecords: {
    screen: lazyScreen(() => import('./screens/ServiceRecords'), 'ServiceRecords'),
  },
};
