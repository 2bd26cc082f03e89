/*
 * Maps the name of each support screen to the params that it takes: `undefined` stands for none,
 * and a union with `undefined` for params that may be left out.
 */
import type { RouteId } from '@/navigation/routeId';

export type SupportRouteParams = {
  Surveys: undefined;
  Survey: { id: RouteId };
  Notifications: { filters?: string[] } | undefined;
  NotificationSettings: undefined;
  AppSurveyOnboarding: undefined;
  CSIFeedbackOnboarding: { workOrderId: number };
  SupportEntry: undefined;
  AskQuestion: { vin?: string; dealerPointId?: RouteId } | undefined;
  SSISurvey: { lsCarId: RouteId };
  CSISurvey: { workOrderId: number };
  WriteToDevelopers: undefined;
  AppSurvey: undefined;
  Contacts: undefined;
  MyAppeals: undefined;
  AppealChat: { id: RouteId };
  AppealCreate: { dealerPointId?: RouteId } | undefined;
};
