import type { RouteId } from '@/navigation/routeId';

export type MaintenanceRouteParams = {
  CalculatorTO: { dealerPointId?: RouteId } | undefined;
  CarPicker:
    | { nextScreen?: string; backPickerToScreen?: string; title?: string; additionalParams?: object }
    | undefined;
  HistoryTO: { backendCarId?: RouteId } | undefined;
  HistoryTOGuarantee: {
    isBaseActive?: boolean;
    baseGuaranteeStart?: string;
    baseGuaranteeEnd?: string;
    extendedGuaranteeStart?: string;
    extendedGuaranteeEnd?: string | null;
    millage?: number;
    hasReducedAdditionalSupport?: boolean;
    isExtendedGuaranteeConditionNotMet?: boolean;
  };
  ServiceHistoryDetails: { wid: RouteId; title?: string };
  HistoryTODetail: {
    carId?: RouteId;
    item?: object;
    maintenance?: object;
    mileage?: number;
    deadline?: string;
    timeCondition?: string;
    isMissed?: boolean;
    isNext?: boolean;
    isUpcoming?: boolean;
  };
  ScheduleService:
    | {
        carId?: RouteId;
        categoryId?: RouteId;
        search?: string;
        notificationTitle?: string;
        dealerPointId?: RouteId;
      }
    | undefined;
  ServiceHistory: { carId: RouteId };
  ServiceRecords: { carId: RouteId; search?: string };
};
