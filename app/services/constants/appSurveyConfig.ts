/*
 * Builds the question lists of the app survey by pairing localized texts with fixed codes. Slider
 * questions ask for a rating, the others offer answers to choose from. Both lists are put together
 * once, when the module loads, and leave as one object. Labels may differ between languages, while
 * the codes stay the same.
 */
import { localizedStrings } from '@/services/locale/localizedStrings';

/**
 * `rangeQuestions` is matched to the fields by position: text 3 belongs to `gradeDealer`, whose
 * comment goes to `gradeDealerText`. A text inserted in the middle would shift all later titles to
 * the wrong fields.
 */
const { rangeQuestions, sourceQuestion, frequencyQuestion, expectationQuestion } = localizedStrings.appSurvey;

/** `value` is the field for the rating. The field for the comment is named `value` + "Text". */
const sliderQuestions = [
  { title: rangeQuestions[0], value: 'gradeDesign' },
  { title: rangeQuestions[1], value: 'gradeSpeed' },
  { title: rangeQuestions[2], value: 'gradeReg' },
  { title: rangeQuestions[3], value: 'gradeDealer' },
  { title: rangeQuestions[4], value: 'gradeStock' },
  { title: rangeQuestions[5], value: 'gradeCommunity' },
  { title: rangeQuestions[6], value: 'gradeMap' },
  { title: rangeQuestions[7], value: 'gradeNews' },
  { title: rangeQuestions[8], value: 'gradeDocs' },
  { title: rangeQuestions[9], value: 'gradeGarage' },
] as const;

/**
 * Here `value` names the question, and the `value` of an answer is its code within that question.
 * Codes may repeat between questions: 'another' occurs in both `sources` and `expectedFunc`. `as
 * const` keeps these strings as literal types.
 */
const otherQuestions = [
  {
    title: sourceQuestion.question,
    answerType: 'multiple',
    value: 'sources',
    answers: [
      { label: sourceQuestion.options.site, value: 'official_site' },
      { label: sourceQuestion.options.social, value: 'social' },
      { label: sourceQuestion.options.dealer, value: 'dealer_center' },
      { label: sourceQuestion.options.news, value: 'news' },
      { label: sourceQuestion.options.fanClub, value: 'fan_club' },
      { label: sourceQuestion.options.commercial, value: 'advertising' },
      { label: sourceQuestion.options.other, value: 'another' },
    ],
  },
  {
    title: frequencyQuestion.question,
    answerType: 'single',
    value: 'frequency',
    answers: [
      { label: frequencyQuestion.options.daily, value: 'every_day' },
      { label: frequencyQuestion.options.weekly, value: 'some_in_week' },
      { label: frequencyQuestion.options.monthly, value: 'some_in_month' },
      { label: frequencyQuestion.options.never, value: 'newer' },
    ],
  },
  {
    title: expectationQuestion.question,
    answerType: 'multiple',
    value: 'expectedFunc',
    answers: [
      { label: expectationQuestion.options.shop, value: 'shop' },
      { label: expectationQuestion.options.telematics, value: 'telematics' },
      { label: expectationQuestion.options.roadAssistance, value: 'help_road' },
      { label: expectationQuestion.options.chat, value: 'chat' },
      { label: expectationQuestion.options.other, value: 'another' },
    ],
  },
] as const;

/** The questions of the app survey in the order of the screen. */
export const APP_SURVEY_CONFIG = { sliderQuestions, otherQuestions };
