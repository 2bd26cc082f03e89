import type { DealerSurveyAnswer, DealerSurveySlider } from '@/api/forms/dealerSurveyRecords';
import { MAX_VALUE_SLIDER } from '@/services/constants/limits';

type AnswerValues = Record<string, { isActive: boolean; textValue?: string | number | null }>;

/** Form values of a dealer's survey. Keys in each part are ids of answers or sliders. */
export interface SurveyFormValues {
  /** Answers to primary questions. */
  pad?: AnswerValues;
  /** Answers to follow-up questions. */
  ad?: AnswerValues;
  /** Grades. */
  hid?: Record<string, number | string>;
  /** Comments on grades. Sent only with the highest grade. */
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
