import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { SupportRouteParams } from './routeParams';

export const supportRoutes: RouteTable<SupportRouteParams> = {
  Surveys: { screen: lazyScreen(async () => (await import('./screens/Surveys')).Surveys) },
  Survey: { screen: lazyScreen(async () => (await import('./screens/Survey')).Survey), needsAccount: true },
  Notifications: { screen: lazyScreen(async () => (await import('./screens/Notifications')).Notifications) },
  NotificationSettings: {
    screen: lazyScreen(async () => (await import('./screens/NotificationSettings')).NotificationSettings),
  },
  AppSurveyOnboarding: {
    screen: lazyScreen(async () => (await import('./screens/AppSurveyOnboarding')).AppSurveyOnboarding),
  },
  CSIFeedbackOnboarding: {
    screen: lazyScreen(async () => (await import('./screens/CSIFeedbackOnboarding')).CSIFeedbackOnboarding),
  },
  SupportEntry: {
    screen: lazyScreen(async () => (await import('./screens/SupportEntry')).SupportEntryScreen),
  },
  AskQuestion: { screen: lazyScreen(async () => (await import('./screens/AskQuestion')).AskQuestion) },
  SSISurvey: { screen: lazyScreen(async () => (await import('./screens/SSISurvey')).SSISurvey) },
  CSISurvey: { screen: lazyScreen(async () => (await import('./screens/CSISurvey')).CSISurvey) },
  WriteToDevelopers: {
    screen: lazyScreen(async () => (await import('./screens/WriteToDevelopers')).WriteToDevelopers),
    isModal: true,
  },
  AppSurvey: {
    screen: lazyScreen(async () => (await import('./screens/AppSurvey')).AppSurvey),
    isModal: true,
  },
  Contacts: { screen: lazyScreen(async () => (await import('./screens/Contacts')).Contacts) },
  MyAppeals: {
    screen: lazyScreen(async () => (await import('./screens/MyAppeals')).MyAppeals),
    needsAccount: true,
  },
  AppealChat: {
    screen: lazyScreen(async () => (await import('./screens/AppealChat')).AppealChat),
    needsAccount: true,
  },
  AppealCreate: {
    screen: lazyScreen(async () => (await import('./screens/AppealCreate')).AppealCreate),
    needsAccount: true,
  },
};
