/*
 * Lists the tour stops for surveys, notifications, feedback on service visits and appeals. Many
 * variants differ only in their user, which is the default one, a guest or the fleet owner, and
 * stops are batched by that user. Others go further into a screen with `act`, which answers
 * questions or switches a tab to bring up the expected text.
 */
import type { SupportRouteParams } from '@/features/support/routeParams';
import { VISIT_TO_RATE_ID } from '@sandbox/data/service/service';
import { fleetOwner } from '@sandbox/data/users';

import { setGrade } from '../../support/setGrade';
import type { TourTable } from '../stop';

export const supportTour: TourTable<SupportRouteParams> = {
  Surveys: [
    { shows: 'Куда поедем с клубом?' },
    {
      variant: 'completed',
      act: (page, texts) => page.getByRole('tab', { name: texts.common.completed }).click(),
      shows: 'Зимняя эксплуатация',
    },
    { variant: 'purchase', user: fleetOwner, shows: /\+500/ },
    { variant: 'guest', user: 'guest', shows: (texts) => texts.common.nothingFound },
  ],
  Survey: [
    { params: { id: 'survey-garage' }, shows: 'Чего не хватает?' },
    {
      variant: 'nested',
      params: { id: 2041 },
      // A number like 2.1.1. belongs to a nested question, so the answers are given from the top
      // down: first the radio button, then the checkbox.
      act: async (page) => {
        await page.getByRole('radio', { name: 'Зимний лес' }).click();
        await page.getByRole('checkbox', { name: 'Лыжи' }).click();
      },
      shows: /2\.1\.1\./,
    },
  ],
  Notifications: [
    { shows: 'Поздравляем с победой!' },
    { variant: 'empty', user: fleetOwner, shows: ({ notifications }) => notifications.empty },
  ],
  NotificationSettings: [
    { shows: ({ notifications }) => notifications.enable },
    { variant: 'guest', user: 'guest', shows: ({ notifications }) => notifications.enable },
    {
      variant: 'permitted',
      isIsolated: true,
      act: async (page) => {
        // Replaces the browser's `Notification` before the switch asks for permission, so no
        // browser prompt is needed. `permission` starts as 'default'; the assignment in
        // `requestPermission` sets it to 'granted' and also returns that value. The replacement
        // stays on the page, and `isIsolated` keeps other stops out of this start of the app.
        await page.evaluate(`globalThis.Notification = {
          permission: 'default',
          async requestPermission() { return (this.permission = 'granted'); },
        }`);
        await page.getByRole('switch').click();
      },
      shows: ({ notifications }) => notifications.bonusAccrual.title,
    },
  ],
  AppSurveyOnboarding: { shows: (texts) => texts.appSurvey.onboarding.title },
  CSIFeedbackOnboarding: {
    params: { workOrderId: VISIT_TO_RATE_ID },
    shows: (texts) => texts.csiOnboaring.title,
  },
  SupportEntry: { shows: ({ support }) => support.writeToDevelopers },
  AskQuestion: [
    { shows: { testId: 'TEXT_AREA' } },
    { variant: 'guest', user: 'guest', shows: ({ myGarage }) => myGarage.vinNumber },
  ],
  SSISurvey: { user: fleetOwner, params: { lsCarId: 71002 }, shows: 'Вам предложили тест-драйв?' },
  CSISurvey: [
    { params: { workOrderId: VISIT_TO_RATE_ID }, shows: 'Зона отдыха' },
    {
      variant: 'follow-ups',
      params: { workOrderId: VISIT_TO_RATE_ID },
      // The grade and both checkboxes are set before saving. The expected pattern has the question
      // inside «», so the bare question on the form does not match it.
      act: async (page, texts) => {
        await setGrade(page.getByRole('slider', { name: 'качеством работ' }), 6);
        await page.getByRole('checkbox', { name: 'Другое' }).click();
        await page.getByRole('checkbox', { name: 'Подменный автомобиль' }).click();
        await page.getByRole('button', { name: texts.common.save }).click();
      },
      shows: /«Что вас не устроило\?»/,
    },
  ],
  WriteToDevelopers: { shows: { testId: 'SUBJECT_INPUT' } },
  AppSurvey: { user: 'guest', shows: (texts) => texts.appSurvey.submit },
  Contacts: { shows: ({ arvel }) => arvel.ourContacts },
  MyAppeals: { shows: /9001/ },
  AppealChat: [
    { params: { id: 9004 }, shows: ({ appeals }) => appeals.contatedOk },
    {
      variant: 'answering',
      params: { id: 9005 },
      act: (page, { appeals }) => page.getByText(appeals.contactedNotOk).click(),
      shows: 'Мы всё исправили',
    },
  ],
  AppealCreate: { shows: { testId: 'CREATE_APPEAL_BUTTON' } },
};
