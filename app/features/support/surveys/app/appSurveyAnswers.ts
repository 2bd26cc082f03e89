import type { NpsFormDto } from '@/api/forms/NPSFormsApi';
import { APP_SURVEY_CONFIG } from '@/services/constants/appSurveyConfig';

export const DEFAULT_GRADE = 5;

const GRADE_NAMES = ['gradeNps' as const, ...APP_SURVEY_CONFIG.sliderQuestions.map(({ value }) => value)];

export type GradeName = (typeof GRADE_NAMES)[number];

/** The user's input. App version and device id are added when sending. */
export type AppSurveyAnswers = Omit<NpsFormDto, 'appVersion' | 'deviceId'>;

type Grades = Pick<NpsFormDto, GradeName | `${GradeName}Text`>;

export const INITIAL_ANSWERS: AppSurveyAnswers = {
  ...(Object.fromEntries(
    GRADE_NAMES.flatMap((name): [string, number | string][] => [
      [name, DEFAULT_GRADE],
      [`${name}Text`, ''],
    ]),
  ) as Grades),
  comment: '',
  sources: [],
  expectedFunc: [],
  frequency: 'every_day',
};

export const listGrades = (answers: AppSurveyAnswers): number[] => GRADE_NAMES.map((name) => answers[name]);
