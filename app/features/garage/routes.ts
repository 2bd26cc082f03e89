import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { GarageRouteParams } from './routeParams';

export const GarageTab = lazyScreen(async () => (await import('./screens/MyGarage')).MyGarage);

export const garageRoutes: RouteTable<GarageRouteParams> = {
  CarPaint: { screen: lazyScreen(async () => (await import('./screens/CarPaint')).CarPaint) },
  JobsList: {
    screen: lazyScreen(async () => (await import('./screens/JobsList')).JobsListScreen),
    needsAccount: true,
  },
  JobDetail: {
    screen: lazyScreen(async () => (await import('./screens/JobDetail')).JobDetailScreen),
    needsAccount: true,
  },
  CarRename: {
    screen: lazyScreen(async () => (await import('./screens/CarRename')).CarRename),
    isModal: true,
  },
  EnterLicensePlate: {
    screen: lazyScreen(async () => (await import('./screens/EnterLicensePlate')).EnterLicensePlate),
    isModal: true,
  },
  AddCar: { screen: lazyScreen(async () => (await import('./screens/AddCar')).AddCar) },
  CarDetails: { screen: lazyScreen(async () => (await import('./screens/CarDetails')).CarDetails) },
};
