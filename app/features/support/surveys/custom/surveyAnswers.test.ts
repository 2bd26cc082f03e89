/*
 * Tests the value logic of custom surveys without rendering anything. Questions are built by small
 * helpers and run through `processQuestions`, as the form expects. The cases cover which nested
 * questions are shown, what happens to hidden answers, when a survey is complete and what is sent.
 */
import { processQuestions, type ProcessedSurvey, type Question } from './questionTree';
import {
  convertSurveyFormToDtoValue,
  getSurveyFormDefaultValues,
  isSurveyComplete,
  resetHiddenAnswers,
  type SurveyValues,
} from './surveyAnswers';

/**
 * Questions are required unless `rest` says otherwise, so a shown question without an answer makes
 * the survey incomplete.
 */
const ask = (id: string, type: Question['type'], rest: Partial<Question> = {}): Question => ({
  id,
  type,
  question: id,
  isRequired: true,
  ...rest,
});
const answers = (...ids: string[]) => ids.map((id) => ({ id, text: id }));

/**
 * `processQuestions` must run first: it fills the record and replaces the JSON triggers below
 * scores with ranges, both of which the other functions read.
 */
function build(...questions: Question[]) {
  const nestedQuestionsRecord = processQuestions(questions);
  const survey: ProcessedSurvey = { id: 's', type: 'custom', name: '', questions, nestedQuestionsRecord };
  // Mimics a user's input: the given values are laid over the defaults, then hidden answers are
  // reset.
  const fill = (values: SurveyValues) =>
    resetHiddenAnswers(survey, { ...getSurveyFormDefaultValues(questions), ...values });
  return { fill, isComplete: (values: SurveyValues) => isSurveyComplete(survey, fill(values)) };
}

// Both ends of the range count as inside. Triggers that parse to a number or to `null`, or that
// are missing, hide the question at any grade.
it.each([
  ['{"from":2,"to":6}', 2, true],
  ['{"from":2,"to":6}', 6, true],
  ['{"from":2,"to":6}', 7, false],
  ['{"from":2,"to":6}', 1, false],
  ['5', 5, false],
  ['null', 5, false],
  [null, 5, false],
])('shows a question below a score with the trigger %s at grade %i: %s', (triggerValue, grade, isShown) => {
  const { fill, isComplete } = build(
    ask('score', 'score', { childs: [ask('why', 'text', { triggerValue })] }),
  );
  expect(fill({ score: grade, why: 'typed' }).why).toBe(isShown ? 'typed' : '');
  // "why" is required and has no answer here, so the survey is complete exactly when that question
  // is hidden.
  expect(isComplete({ score: grade })).toBe(!isShown);
});

it('throws on an invalid JSON trigger below a score', () => {
  expect(() =>
    build(ask('score', 'score', { childs: [ask('why', 'text', { triggerValue: '1-6' })] })),
  ).toThrow();
});

// Three levels: answer "a" shows the checkboxes, and box "x" shows a score. The first and last
// characters of a trigger are cut off, so '"a"' and '[x]' give the ids "a" and "x".
it('resets all nested questions of an answer that is not chosen any more', () => {
  const deep = ask('deep', 'score', { triggerValue: '[x]' });
  const boxes = ask('boxes', 'checkbox', { triggerValue: '"a"', answers: answers('x', 'y'), childs: [deep] });
  const { fill, isComplete } = build(ask('radio', 'radio', { answers: answers('a', 'b'), childs: [boxes] }));
  const nested = { boxes: { x: true, y: false }, deep: 3 };

  expect(fill({ radio: 'a', ...nested })).toEqual({ radio: 'a', ...nested });
  // Choosing "b" hides the checkboxes and, through them, the score, which returns to its default
  // of 10.
  expect(fill({ radio: 'b', ...nested })).toEqual({ radio: 'b', boxes: { x: false, y: false }, deep: 10 });
  // In order: the radio is unanswered; the checkboxes are shown with no tick; everything shown is
  // answered; nothing nested is shown.
  expect(
    [{}, { radio: 'a' }, { radio: 'a', ...nested }, { radio: 'b' }].map((given) =>
      isComplete(given as SurveyValues),
    ),
  ).toEqual([false, false, true, true]);
});

// "guest" belongs to "second" but is triggered by answer "a" of "first", which works because the
// record is keyed by answer id alone. "never" has the same trigger below a text question, is not
// recorded and so is reset.
it('shows a nested question for the answer id in its trigger, also of another question, but not below a text', () => {
  const { fill } = build(
    ask('first', 'radio', { answers: answers('a') }),
    ask('second', 'radio', {
      answers: answers('b'),
      childs: [ask('guest', 'text', { triggerValue: '"a"' })],
    }),
    ask('third', 'text', { childs: [ask('never', 'text', { triggerValue: '"a"' })] }),
  );
  expect(fill({ first: 'a', guest: 'kept', never: 'dropped' })).toMatchObject({ guest: 'kept', never: '' });
});

// An empty string and a record without ticks are left out, while a record with ticks becomes a
// list of the ticked ids.
it('sends only questions with an answer', () => {
  expect(
    convertSurveyFormToDtoValue({
      score: 10,
      radio: '',
      some: { a: false, b: true },
      none: { a: false },
      text: 'Hi',
    }),
  ).toEqual([
    { id: 'score', value: 10 },
    { id: 'some', value: ['b'] },
    { id: 'text', value: 'Hi' },
  ]);
});
