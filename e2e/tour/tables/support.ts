import type { SupportRouteParams } from '@/features/support/routeParams';

import type { TourTable } from '../stop';

export const supportTour: TourTable<SupportRouteParams> = {
  Surveys: 'unbuilt',
  Survey: 'unbuilt',
  Notifications: 'unbuilt',
  NotificationSettings: 'unbuilt',
  AppSurveyOnboarding: 'unbuilt',
  CSIFeedbackOnboarding: 'unbuilt',
  SupportEntry: 'unbuilt',
  AskQuestion: 'unbuilt',
  SSISurvey: 'unbuilt',
  CSISurvey: 'unbuilt',
  WriteToDevelopers: 'unbuilt',
  AppSurvey: 'unbuilt',
  Contacts: 'unbuilt',
  MyAppeals: 'unbuilt',
  AppealChat: 'unbuilt',
  AppealCreate: 'unbuilt',
};
