/*
 * Checks the path of a dealer survey from the flat lists through the initial values to the request
 * body, and the form hook on top of it. The first two tests call the pure functions directly. The
 * last one renders the hook and follows the general comment as it appears, disappears and returns.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { LSSurveyInfo, LSSurveyQuestionRecord } from '@/api/garage/surveyRecords';
import { localizedStrings } from '@/services/locale/localizedStrings';

import { getLSSurveyDtoFromForm } from './getLSSurveyDtoFromForm';
import { AnswerType, processLSSurvey } from './lsSurvey';
import { getLSSurveyFormDefaultValues, updateShownValues } from './lsSurveyValues';
import { useLSSurveyForm } from './useLSSurveyForm';

const ask = (QuestionId: string, AnswerTypeId: number, rest?: Partial<LSSurveyQuestionRecord>) => ({
  QuestionId,
  AnswerTypeId,
  Descr: QuestionId,
  ...rest,
});

/**
 * Builds a survey with slider 1 and its follow-up slider 2, which is shown depending on the grade
 * range.
 */
const withFollowUp = (range: Partial<LSSurveyQuestionRecord>) =>
  processLSSurvey({
    PrimaryQuestionModelList: [ask('1', AnswerType.Slider)],
    SecondaryQuestionModelList: [ask('2', AnswerType.Slider, { MasterQuestionId: '1', ...range })],
  });

function getDefaultDto(info: LSSurveyInfo) {
  const survey = processLSSurvey(info);
  return getLSSurveyDtoFromForm(getLSSurveyFormDefaultValues(survey), survey);
}

it.each([
  [{ HappyIndexMin: 3, HappyIndexMax: 7 }, [3, 7]],
  [{ HappyIndexMin: 7 }, [7, 10]],
  [{ HappyIndexMin: 0, HappyIndexMax: null }, [1, 3, 7, 10]],
  [{}, []],
])('shows a follow-up question with the range %j at the grades %j', (range, grades) => {
  // A key exists in the result just while its question is shown, so its presence stands for
  // visibility. With the range 3 to 7, the grades 1 and 10 leave '2' out.
  const survey = withFollowUp(range);
  expect([1, 3, 7, 10].filter((grade) => '2' in updateShownValues(survey, { 1: grade }))).toEqual(grades);
});

it('starts with the answers from the dealer system, preferably from PrimaryAnswerModelList', () => {
  // Question 1 is declared as a slider, but its only answer is a text, so it is sent as an answer
  // and sliders stays empty. Question 3 has an unknown type, starts as null and adds nothing.
  // toEqual ignores keys with undefined, such as the text of answer 22.
  expect(
    getDefaultDto({
      PrimaryQuestionModelList: [ask('1', AnswerType.Slider), ask('2', AnswerType.Single), ask('3', 99)],
      PossibleAnswerModelList: [
        { QuestionId: '1', AnswerId: '11', IsTextAnswer: true, TextValue: 'Known', IsChecked: true },
        { QuestionId: '2', AnswerId: 'replaced', IsChecked: true },
      ],
      PrimaryAnswerModelList: [
        { QuestionId: '2', AnswerId: '21' },
        { QuestionId: '2', AnswerId: '22', IsChecked: true },
      ],
    }),
  ).toEqual({
    sliders: [],
    primaryAnswers: [
      { id: '11', isActive: true, textValue: 'Known' },
      { id: '22', isActive: true },
    ],
    secondaryAnswers: [],
  });
  // Missing lists count as empty.
  expect(getDefaultDto({})).toEqual({ sliders: [], primaryAnswers: [], secondaryAnswers: [] });
});

it('requires the general comment while all shown grades are the highest, and clears it when hidden', async () => {
  const survey = withFollowUp({ HappyIndexMin: 9 });
  const { result } = await renderHook(() => useLSSurveyForm(survey));
  const comment = { answerId: '_fake_', isEnabled: true, text: '' };

  // Both sliders start at 10, since 10 is within the follow-up's range, so the general comment is
  // shown with an empty text.
  await act(async () => expect(result.current.checkAll()).toBe(false));
  expect(result.current.getError('_fake_')).toBe(localizedStrings.about.thisFieldRequired);
  await act(async () => result.current.setValue('_fake_', { ...comment, text: 'Flowers' }));
  expect(result.current.getError('_fake_')).toBeUndefined();

  // The 9 keeps question 2 visible but is not the highest grade, so the comment's value is dropped
  // together with its text.
  await act(async () => result.current.setValue('2', 9));
  expect(result.current.values).toEqual({ 1: 10, 2: 9 });
  // The comment returns empty and thus invalid, yet shows no error, because hiding it also removed
  // it from the checked fields.
  await act(async () => result.current.setValue('2', 10));
  expect(result.current.values._fake_).toEqual(comment);
  expect(result.current.getError('_fake_')).toBeUndefined();
});
