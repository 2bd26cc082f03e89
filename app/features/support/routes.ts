import type { RouteTable } from '@/navigation/routeTable';
import { UnbuiltScreen } from '@/navigation/UnbuiltScreen';

import type { SupportRouteParams } from './routeParams';

export const supportRoutes: RouteTable<SupportRouteParams> = {
  Surveys: { screen: UnbuiltScreen },
  Survey: { screen: UnbuiltScreen },
  Notifications: { screen: UnbuiltScreen },
  NotificationSettings: { screen: UnbuiltScreen },
  AppSurveyOnboarding: { screen: UnbuiltScreen },
  CSIFeedbackOnboarding: { screen: UnbuiltScreen },
  SupportEntry: { screen: UnbuiltScreen },
  AskQuestion: { screen: UnbuiltScreen },
  SSISurvey: { screen: UnbuiltScreen },
  CSISurvey: { screen: UnbuiltScreen },
  WriteToDevelopers: { screen: UnbuiltScreen, isModal: true },
  AppSurvey: { screen: UnbuiltScreen, isModal: true },
  Contacts: { screen: UnbuiltScreen },
  MyAppeals: { screen: UnbuiltScreen },
  AppealChat: { screen: UnbuiltScreen },
  AppealCreate: { screen: UnbuiltScreen },
};
