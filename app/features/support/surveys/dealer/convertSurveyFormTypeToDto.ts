import type { DealerSurveyAnswer, DealerSurveySlider } from '@/api/forms/dealerSurveyRecords';
import { MAX_VALUE_SLIDER } from '@/services/constants/limits';

type AnswerValues = Record<string, { isActive: boolean; textValue?: string | number | null }>;

/** The form of a dealer's survey, each part by the ids of its answers or sliders. */
export interface SurveyFormValues {
  /** Answers to the primary questions. */
  pad?: AnswerValues;
  /** Answers to their follow-ups. */
  ad?: AnswerValues;
  /** Grades. */
  hid?: Record<string, number | string>;
  /** Praise, which is asked for only with the top grade. */
  fake?: Record<string, { textValue?: string } | undefined>;
}

const toAnswers = (answers: AnswerValues = {}): DealerSurveyAnswer[] =>
  Object.entries(answers).map(([id, { isActive, textValue }]) => ({
    id,
    isActive,
    textValue: textValue?.toString(),
  }));

export function convertSurveyFormTypeToDto({ pad, ad, hid = {}, fake }: SurveyFormValues) {
  const sliders = Object.entries(hid).map(([id, grade]): DealerSurveySlider => {
    const value = Number(grade);
    return { id, value, textValue: value === MAX_VALUE_SLIDER ? fake?.[id]?.textValue : undefined };
  });
  return { sliders, secondaryAnswers: toAnswers(ad), primaryAnswers: toAnswers(pad) };
}
