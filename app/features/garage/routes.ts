import type { RouteTable } from '@/navigation/routeTable';
import { UnbuiltScreen } from '@/navigation/UnbuiltScreen';

import type { GarageRouteParams } from './routeParams';

export const garageRoutes: RouteTable<GarageRouteParams> = {
  CarPaint: { screen: UnbuiltScreen },
  JobsList: { screen: UnbuiltScreen },
  JobDetail: { screen: UnbuiltScreen },
  CarRename: { screen: UnbuiltScreen, isModal: true },
  EnterLicensePlate: { screen: UnbuiltScreen, isModal: true },
  AddCar: { screen: UnbuiltScreen },
  CarDetails: { screen: UnbuiltScreen },
};
