import type { CustomSurvey } from '@/api/forms/surveyRecords';

import { OWNER_ID } from './users';

export const surveys: CustomSurvey[] = [
  {
    id: 'survey-garage',
    type: 'custom',
    name: 'Что улучшить в гараже?',
    description: 'Четыре вопроса, меньше минуты. За ответ начислим баллы.',
    questions: [
      {
        id: 'question-score',
        type: 'score',
        question: 'Насколько удобно пользоваться гаражом?',
        isRequired: true,
        childs: [
          {
            id: 'question-why',
            type: 'text',
            question: 'Что именно неудобно?',
            isRequired: false,
            triggerValue: '5',
          },
        ],
      },
      {
        id: 'question-often',
        type: 'radio',
        question: 'Как часто вы открываете гараж?',
        isRequired: true,
        answers: [
          { id: 'answer-daily', text: 'Каждый день' },
          { id: 'answer-weekly', text: 'Раз в неделю' },
          { id: 'answer-rarely', text: 'Реже' },
        ],
      },
      {
        id: 'question-missing',
        type: 'checkbox',
        question: 'Чего не хватает?',
        isRequired: false,
        answers: [
          { id: 'answer-fuel', text: 'Учёта расходов на топливо' },
          { id: 'answer-fines', text: 'Проверки штрафов' },
          { id: 'answer-tyres', text: 'Напоминаний о шинах' },
        ],
      },
    ],
  },
];

/** The survey opens for these users, until they answer it. */
export const surveyInvitations = [{ userId: OWNER_ID, surveyId: 'survey-garage' }];

export interface SurveyAnswer {
  userId: string;
  surveyId: string;
  createdAt: string;
  questions: unknown;
}
