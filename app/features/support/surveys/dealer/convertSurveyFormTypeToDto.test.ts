/*
 * Checks how the form values of a dealer survey become the request.
 */
import { convertSurveyFormTypeToDto } from './convertSurveyFormTypeToDto';

test('sends comments only with the highest grade, and keeps the answers in their groups', () => {
  // The number 0 must survive as "0", and the string "10" must count as the highest grade. The
  // comment on grade 9 is dropped.
  const dto = convertSurveyFormTypeToDto({
    pad: { a: { isActive: true, textValue: 0 } },
    ad: { b: { isActive: false, textValue: null } },
    hid: { top: '10', good: 9 },
    fake: { top: { textValue: 'Quick' }, good: { textValue: 'Left over' } },
  });
  // `toEqual` ignores properties that are `undefined`, so omitted texts need no mention here.
  expect(dto).toEqual({
    primaryAnswers: [{ id: 'a', isActive: true, textValue: '0' }],
    secondaryAnswers: [{ id: 'b', isActive: false }],
    sliders: [
      { id: 'top', value: 10, textValue: 'Quick' },
      { id: 'good', value: 9 },
    ],
  });
});
