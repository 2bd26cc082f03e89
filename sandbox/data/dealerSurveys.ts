/*
 * Holds two ready-made dealer surveys in the record format of the survey API. Questions and
 * answers sit in separate lists and are joined only by ids: an answer points to its question
 * through QuestionId, and a follow-up points to its trigger through MasterQuestionId plus either
 * an answer id or a HappyIndex range. The answer ids come from positions, so reordering the
 * answers of a question also changes what the follow-ups hang on.
 */
import type { LSSurveyAnswerRecord, LSSurveyInfo } from '@/api/garage/surveyRecords';

/**
 * Codes for AnswerTypeId. Questions of the two choice types need entries in the answer lists;
 * grade questions have none there.
 */
const Type = { single: 2, multiple: 3, grade: 6 };

/** Answer ids start with the id of their question: "51" and "52" belong to "5". */
const answersOf = (QuestionId: string, ...answers: (string | Partial<LSSurveyAnswerRecord>)[]) =>
  answers.map((answer, index): LSSurveyAnswerRecord => ({
    QuestionId,
    AnswerId: `${QuestionId}${index + 1}`,
    ...(typeof answer === 'string' ? { Descr: answer } : answer),
  }));

/**
 * Used alone as an answer it gives a record without Descr, as for question 6. Spread next to a
 * Descr it gives a labelled option that also takes text, as in "Другое".
 */
const freeText = { IsTextAnswer: true };

/** Survey after a service visit, with every kind of question and follow-up question. */
export const visitQuestionnaire: LSSurveyInfo = {
  SurveyModelHeader: { HeaderText: 'Оцените визит в сервис: ответы увидит руководитель дилерского центра.' },
  PrimaryQuestionModelList: [
    { QuestionId: '3', AnswerTypeId: Type.grade, Descr: 'Насколько вы довольны качеством работ?' },
    { QuestionId: '1', AnswerTypeId: Type.grade, Descr: 'Порекомендуете ли вы дилера знакомым?' },
    { QuestionId: '2', AnswerTypeId: Type.single, Descr: 'Автомобиль был готов в срок?' },
    { QuestionId: '4', AnswerTypeId: Type.multiple, Descr: 'Чем вы пользовались, пока ждали?' },
  ],
  SecondaryQuestionModelList: [
    {
      QuestionId: '5',
      AnswerTypeId: Type.multiple,
      Descr: 'Что вас не устроило?',
      MasterQuestionId: '3',
      HappyIndexMin: 0,
      HappyIndexMax: 7,
    },
    // Free text has no question type in the dealer system: a question with a single answer is one.
    {
      QuestionId: '6',
      AnswerTypeId: Type.single,
      Descr: 'На сколько задержали выдачу?',
      MasterQuestionId: '2',
      MasterQuestionAnswerId: '22',
    },
    {
      QuestionId: '7',
      AnswerTypeId: Type.grade,
      Descr: 'Оцените подменный автомобиль',
      MasterQuestionId: '4',
      MasterQuestionAnswerId: '42',
    },
  ],
  PossibleAnswerModelList: [
    ...answersOf('5', 'Неисправность осталась', 'Цена выше согласованной', { Descr: 'Другое', ...freeText }),
    ...answersOf('6', freeText),
  ],
  PrimaryAnswerModelList: [
    ...answersOf('2', 'Да', 'Нет'),
    ...answersOf('4', { Descr: 'Зона отдыха', IsChecked: true }, 'Подменный автомобиль', 'Ничем'),
  ],
};

/**
 * Differs from the visit survey in shape, so readers must cope with both: HeaderText is at the top
 * level instead of inside SurveyModelHeader, and the follow-up has null as its lower HappyIndex
 * bound. Question ids are unique only within one survey: "4" is a follow-up here but a primary
 * question above.
 */
export const purchaseQuestionnaire: LSSurveyInfo = {
  HeaderText: 'Поздравляем с новым автомобилем! Расскажите, как прошла покупка.',
  PrimaryQuestionModelList: [
    { QuestionId: '1', AnswerTypeId: Type.grade, Descr: 'Как вы оцениваете работу продавца?' },
    { QuestionId: '2', AnswerTypeId: Type.grade, Descr: 'Как прошла выдача автомобиля?' },
    { QuestionId: '3', AnswerTypeId: Type.single, Descr: 'Вам предложили тест-драйв?' },
  ],
  SecondaryQuestionModelList: [
    {
      QuestionId: '4',
      AnswerTypeId: Type.single,
      Descr: 'Что стоило сделать иначе?',
      MasterQuestionId: '2',
      HappyIndexMin: null,
      HappyIndexMax: 8,
    },
  ],
  PossibleAnswerModelList: answersOf('4', freeText),
  PrimaryAnswerModelList: answersOf('3', { Descr: 'Да', IsChecked: true }, 'Нет', {
    Descr: 'Другое',
    ...freeText,
  }),
};
