/*
 * Types for the params of the maintenance routes. The route table and the screens build on the
 * same map, so a changed param shows up as a type error on both sides. A route whose type includes
 * undefined can be opened without params, and its screen must cope with that.
 */
import type { MaintenanceRegulationSet } from '@/api/content/carRecords';
import type { MaintenanceInfoResponse } from '@/api/users/externalCarRecords';
import type { RouteId } from '@/navigation/routeId';

import type { CarWarrantyData } from './warranty/CarWarrantyData';

/** The routes that accept a chosen car. */
export type CarPickerTarget = 'HistoryTO' | 'RoadAssistance' | 'ScheduleService';

/**
 * Both targets are optional. If neither is set, the picker can only show an error when the user
 * continues.
 */
export interface CarPickerParams {
  title?: string;
  /** Opens on top of the picker. Has priority over `backPickerToScreen`. */
  nextScreen?: CarPickerTarget;
  backPickerToScreen?: CarPickerTarget;
  /** Added to the params of the opened route. */
  additionalParams?: object;
}

export type MaintenanceRouteParams = {
  CalculatorTO: { dealerPointId?: RouteId } | undefined;
  CarPicker: CarPickerParams | undefined;
  /**
   * The backend's id of the car, unlike `carId` in the service history routes.
   */
  HistoryTO: { backendCarId?: RouteId } | undefined;
  HistoryTOGuarantee: CarWarrantyData;
  ServiceHistoryDetails: { wid: RouteId; title?: string };
  HistoryTODetail: {
    carId?: RouteId;
    item: MaintenanceRegulationSet['regulations'][number];
    /**
     * Its presence decides what the screen shows: the visit if it is set, the planned works if
     * not.
     */
    maintenance?: MaintenanceInfoResponse;
    mileage: number;
    deadline?: string;
    timeCondition: string;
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
  ServiceHistory: { carId: RouteId; search?: string };
  ServiceRecords: { carId: RouteId; search?: string };
};
