import { convertSurveyFormTypeToDto } from './convertSurveyFormTypeToDto';

test('praise goes only with the top grade, and answers keep their kind', () => {
  const dto = convertSurveyFormTypeToDto({
    pad: { a: { isActive: true, textValue: 0 } },
    ad: { b: { isActive: false, textValue: null } },
    hid: { top: '10', good: 9 },
    fake: { top: { textValue: 'Quick' }, good: { textValue: 'Left over' } },
  });
  expect(dto).toEqual({
    primaryAnswers: [{ id: 'a', isActive: true, textValue: '0' }],
    secondaryAnswers: [{ id: 'b', isActive: false }],
    sliders: [
      { id: 'top', value: 10, textValue: 'Quick' },
      { id: 'good', value: 9 },
    ],
  });
});
