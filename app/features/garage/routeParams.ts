import type { RouteId } from '@/navigation/routeId';

export type GarageRouteParams = {
  CarPaint: undefined;
  JobsList: undefined;
  JobDetail: { id: RouteId; type?: string };
  CarRename: { carId: RouteId; search?: string };
  EnterLicensePlate: { carId: RouteId; search?: string };
  AddCar: undefined;
  CarDetails: { carId: RouteId; brandId?: number; imageUrl?: string; search?: string };
};
