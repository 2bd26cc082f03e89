import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { GarageRouteParams } from './routeParams';

export const GarageTab = lazyScreen(() => import('./screens/MyGarage'), 'MyGarage');

export const garageRoutes: RouteTable<GarageRouteParams> = {
  CarPaint: { screen: lazyScreen(() => import('./screens/CarPaint'), 'CarPaint') },
  JobsList: {
    screen: lazyScreen(() => import('./screens/JobsList'), 'JobsListScreen'),
    needsAccount: true,
  },
  JobDetail: {
    screen: lazyScreen(() => import('./screens/JobDetail'), 'JobDetailScreen'),
    needsAccount: true,
  },
  CarRename: {
    screen: lazyScreen(() => import('./screens/CarRename'), 'CarRename'),
    isModal: true,
    needsAccount: true,
  },
  EnterLicensePlate: {
    screen: lazyScreen(() => import('./screens/EnterLicensePlate'), 'EnterLicensePlate'),
    isModal: true,
    needsAccount: true,
  },
  AddCar: { screen: lazyScreen(() => import('./screens/AddCar'), 'AddCar') },
  CarDetails: { screen: lazyScreen(() => import('./screens/CarDetails'), 'CarDetails') },
};
