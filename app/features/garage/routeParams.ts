import type { UserJobTypeEnum } from '@/api/users/enumerations';
import type { RouteId } from '@/navigation/routeId';

export type GarageRouteParams = {
  /** `dealerPointId` is what the dealer picker brings back. */
  CarPaint: { dealerPointId?: RouteId } | undefined;
  JobsList: undefined;
  JobDetail: { id: RouteId; type?: UserJobTypeEnum };
  /** The one route whose `carId` is the backend's id of the car, not the dealer system's. */
  CarRename: { carId: RouteId; search?: string };
  EnterLicensePlate: { carId: RouteId; search?: string };
  AddCar: undefined;
  CarDetails: { carId: RouteId; brandId?: number; imageUrl?: string; search?: string };
};
