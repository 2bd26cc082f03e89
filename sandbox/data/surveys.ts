/*
 * Supplies the survey seeds: two open surveys with their questions, an invitation for the owner to
 * each of them, and a list of twelve closed surveys from the past. Invitations are derived from
 * the open surveys by id, and the closed records from a short table of types and names. Everything
 * is computed once, when the module loads, so the dates of the closed surveys are relative to that
 * moment.
 */
import type { ClosedSurvey, CustomSurvey } from '@/api/forms/surveyRecords';

import { isoFromNow } from './dates';
import { OWNER_ID } from './users';
import { landscape } from '../pictures/pictures';

/**
 * Renames the picture's `fullUrlOriginal` to `fullUrl`. The result is an object, so it can be the
 * whole `image` of an answer or be spread into an entry of a question's `images` beside its id and
 * description.
 */
const image = (name: string) => ({ fullUrl: landscape(name).fullUrlOriginal });

/**
 * A `triggerValue` is JSON text and belongs to the parent question. Under a score it is a range:
 * in survey 2041 a score of 5 falls in the range of question 31, 9 in that of question 32, and 7
 * in neither. Under a choice it is an answer id with its JSON quotes, so `"101"` points from
 * question 11 to the answer 101 of question 10. Change both together when an answer id changes.
 * Ids do not give the order of questions: 30 stands before 10 and 20.
 */
export const surveys: CustomSurvey[] = [
  {
    id: 'survey-garage',
    type: 'custom',
    name: 'Что улучшить в гараже?',
    description: 'Несколько вопросов, меньше минуты. За ответ начислим баллы.',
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
            triggerValue: '{"from":1,"to":6}',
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
  // Every kind of question, trigger and picture, with numeric ids.
  {
    id: '2041',
    type: 'custom',
    name: 'Куда поедем с клубом?',
    description: 'Помогите выбрать маршрут следующей встречи владельцев.',
    questions: [
      {
        id: '30',
        type: 'score',
        question: 'Как вам прошлая встреча?',
        description: '1 — совсем не понравилась, 10 — отличная.',
        isRequired: true,
        images: [{ id: '1', ...image('city-F39222-meeting'), description: 'Городской квест, весна' }],
        childs: [
          {
            id: '31',
            type: 'text',
            question: 'Что пошло не так?',
            isRequired: true,
            triggerValue: '{"from":1,"to":6}',
          },
          {
            id: '32',
            type: 'text',
            question: 'Что запомнилось?',
            isRequired: false,
            triggerValue: '{"from":8,"to":10}',
          },
        ],
      },
      {
        id: '10',
        type: 'radio',
        question: 'Какой маршрут выбрать?',
        isRequired: true,
        answers: [
          { id: '101', text: 'Зимний лес', description: 'два дня', image: image('winter-3683F6-route') },
          { id: '102', text: '', description: 'Горная дорога', image: image('road-63AEC1-route') },
          { id: '103', text: 'Не поеду' },
        ],
        childs: [
          {
            id: '11',
            type: 'checkbox',
            question: 'Что взять на вашу долю?',
            isRequired: true,
            triggerValue: '"101"',
            answers: [
              { id: '111', text: 'Лыжи' },
              { id: '112', text: 'Палатку', description: 'с печкой' },
            ],
            childs: [
              {
                id: '12',
                type: 'score',
                question: 'Как уверенно вы катаетесь?',
                isRequired: true,
                triggerValue: '"111"',
              },
            ],
          },
          { id: '13', type: 'text', question: 'Почему?', isRequired: false, triggerValue: '"103"' },
        ],
      },
      { id: '20', type: 'text', question: 'Ваши пожелания', isRequired: false },
    ],
  },
];

/**
 * A survey added to the array above gets its invitation without further work. One pushed into the
 * array at run time does not, because this list is built only once.
 */
export const surveyInvitations = surveys.map(({ id }) => ({ userId: OWNER_ID, surveyId: id }));

/** A completed survey of any kind. `id` is the id of the survey. */
export interface SurveyAnswer extends ClosedSurvey {
  userId: string;
  /**
   * The seeded records below leave this out, so a reader must expect undefined and must narrow the
   * type before using a value.
   */
  answers?: unknown;
}

/**
 * The position in this table decides both the id and the age of a record. The first row becomes
 * `earlier-1` with an offset of -12, and the last becomes `earlier-12` with -12 - 11 * 47 = -529.
 * Add rows at the end, since a row inserted higher up shifts the ids and dates of all rows after
 * it.
 */
const earlierSurveys: [ClosedSurvey['type'], string][] = [
  ['csi', ''],
  ['custom', 'Нужна ли карта зарядных станций?'],
  ['nps', 'Опрос о приложении'],
  ['service', 'Удобна ли запись на сервис?'],
  ['car', 'Первые 10 000 километров'],
  ['csi', ''],
  ['custom', 'Какие аксессуары вам интересны?'],
  ['custom', 'Зимняя эксплуатация'],
  ['csi', ''],
  ['custom', 'Темы для сообщества'],
  ['car', 'Первый месяц с автомобилем'],
  ['ssi', ''],
];

/** More than one page, newest first. */
export const earlierSurveyAnswers: SurveyAnswer[] = earlierSurveys.map(([type, name], index) => ({
  userId: OWNER_ID,
  id: `earlier-${index + 1}`,
  type,
  name,
  createdAt: isoFromNow(-12 - index * 47),
}));
