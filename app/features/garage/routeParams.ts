import type { UserJobTypeEnum } from '@/api/users/enumerations';
import type { RouteId } from '@/navigation/routeId';

export type GarageRouteParams = {
  /** `dealerPointId` is the dealer that the user has chosen on the map. */
  CarPaint: { dealerPointId?: RouteId } | undefined;
  JobsList: undefined;
  JobDetail: { id: RouteId; type?: UserJobTypeEnum };
  /** Here `carId` is the backend's id, not the dealer system's as in all other routes. */
  CarRename: { carId: RouteId; search?: string };
  EnterLicensePlate: { carId: RouteId; search?: string };
  AddCar: undefined;
  CarDetails: { carId: RouteId; brandId?: number; imageUrl?: string; search?: string };
};
