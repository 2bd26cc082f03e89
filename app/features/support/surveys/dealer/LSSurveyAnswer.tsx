/*
 * Draws one answer of a dealer question, with a comment field below it if the chosen answer takes
 * text. The shape of the question's value selects the control: a record of answers gives a
 * checkbox, anything else a radio button. Changes are written to the shared form, which also
 * supplies the errors.
 */
import { CheckboxWithLabel } from '@/ui/kit/choices/CheckboxWithLabel';
import { RadioWithLabel } from '@/ui/kit/choices/RadioWithLabel';
import { CommentField } from '@/ui/kit/forms/CommentField';

import type { LSAnswer, LSQuestion } from './lsSurvey';
import { getChosenValue, isAnswerValues, type LSAnswerValue } from './lsSurveyValues';
import type { LSSurveyFormState } from './useLSSurveyForm';
import { getTextField } from './validateLSSurvey';

interface LSSurveyAnswerProps {
  form: LSSurveyFormState;
  question: LSQuestion;
  answer: LSAnswer;
}

export function LSSurveyAnswer({ form, question, answer }: LSSurveyAnswerProps) {
  const { QuestionId } = question;
  const answerId = answer.AnswerId ?? '';
  const label = answer.Descr ?? '';
  const value = form.values[QuestionId];
  const chosen = getChosenValue(value, answer);
  // The comment has its own key for checks and errors, so its error appears at the field and not
  // as an error of the whole question.
  const textField = getTextField(question, answer);

  // In a record this replaces the entry of this answer and keeps the others. For a single choice
  // the new value replaces the previous answer, together with its text.
  const store = (change: Omit<LSAnswerValue, 'answerId'>) => {
    const own = { answerId, ...change };
    form.setValue(QuestionId, isAnswerValues(value) ? { ...value, [answerId]: own } : own);
  };

  return (
    <>
      {isAnswerValues(value) ? (
        <CheckboxWithLabel
          isChecked={!!chosen}
          text={label}
          onPress={(isEnabled) => {
            // Unticking clears the comment: an entry with the text "Late" becomes `{ isEnabled:
            // false, text: '' }`, so ticking the box again starts with an empty field.
            store({ isEnabled, text: (isEnabled && value[answerId]?.text) || '' });
            form.check(QuestionId);
          }}
        />
      ) : (
        <RadioWithLabel
          checked={!!chosen}
          value={answerId}
          text={label}
          onChange={() => store({ isEnabled: true, text: chosen?.text ?? '' })}
        />
      )}
      {chosen && answer.IsTextAnswer && (
        <CommentField
          accessibilityLabel={label}
          value={chosen.text}
          error={form.getError(textField)}
          onChange={(text) => store({ isEnabled: true, text })}
          onBlur={() => form.check(textField)}
        />
      )}
    </>
  );
}
