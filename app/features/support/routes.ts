/*
 * Connects the support route names to their screens and marks those that need an account or are
 * modal. The table only declares these flags; acting on them is left to the code that reads it.
 * Each entry gives `lazyScreen` a function that imports the module and the name of the component
 * in it.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { SupportRouteParams } from './routeParams';

/**
 * The type argument ties the table to the param map, so a new route belongs in both. Keep the
 * arrow function around each `import()`: a bare call would start loading the screen as soon as
 * this table is evaluated. The string must match the exported name, which can differ from the
 * route name, as for `SupportEntry`.
 */
export const supportRoutes: RouteTable<SupportRouteParams> = {
  Surveys: { screen: lazyScreen(() => import('./screens/Surveys'), 'Surveys') },
  Survey: { screen: lazyScreen(() => import('./screens/Survey'), 'Survey'), needsAccount: true },
  Notifications: { screen: lazyScreen(() => import('./screens/Notifications'), 'Notifications') },
  NotificationSettings: {
    screen: lazyScreen(() => import('./screens/NotificationSettings'), 'NotificationSettings'),
  },
  AppSurveyOnboarding: {
    screen: lazyScreen(() => import('./screens/AppSurveyOnboarding'), 'AppSurveyOnboarding'),
  },
  CSIFeedbackOnboarding: {
    screen: lazyScreen(() => import('./screens/CSIFeedbackOnboarding'), 'CSIFeedbackOnboarding'),
    needsAccount: true,
  },
  SupportEntry: {
    screen: lazyScreen(() => import('./screens/SupportEntry'), 'SupportEntryScreen'),
  },
  AskQuestion: { screen: lazyScreen(() => import('./screens/AskQuestion'), 'AskQuestion') },
  SSISurvey: {
    screen: lazyScreen(() => import('./screens/SSISurvey'), 'SSISurvey'),
    needsAccount: true,
  },
  CSISurvey: {
    screen: lazyScreen(() => import('./screens/CSISurvey'), 'CSISurvey'),
    needsAccount: true,
  },
  WriteToDevelopers: {
    screen: lazyScreen(() => import('./screens/WriteToDevelopers'), 'WriteToDevelopers'),
    isModal: true,
  },
  AppSurvey: {
    screen: lazyScreen(() => import('./screens/AppSurvey'), 'AppSurvey'),
    isModal: true,
  },
  Contacts: { screen: lazyScreen(() => import('./screens/Contacts'), 'Contacts') },
  MyAppeals: {
    screen: lazyScreen(() => import('./screens/MyAppeals'), 'MyAppeals'),
    needsAccount: true,
  },
  AppealChat: {
    screen: lazyScreen(() => import('./screens/AppealChat'), 'AppealChat'),
    needsAccount: true,
  },
  AppealCreate: {
    screen: lazyScreen(() => import('./screens/AppealCreate'), 'AppealCreate'),
    needsAccount: true,
  },
};
