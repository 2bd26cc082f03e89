/*
 * Shows a dealer question as a card with the input for its answer type, and follow-up questions
 * inside it. The body reads the value from the shared form by question id and narrows its type
 * before use. Follow-ups are rendered by the same component, so they can have follow-ups of their
 * own. Data that does not fit the question type is printed as a message in the card, so the rest
 * of the survey stays usable.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { CommentField } from '@/ui/kit/forms/CommentField';
import { ErrorMessage } from '@/ui/kit/forms/ErrorMessage';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Slider } from '@/ui/kit/pickers/Slider';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import {
  AnswerType,
  getFollowUpsAtGrade,
  getFollowUpsOfAnswer,
  type LSQuestion,
  hasTextAnswer,
} from './lsSurvey';
import { LSSurveyAnswer } from './LSSurveyAnswer';
import { getChosenValue, isAnswerValue } from './lsSurveyValues';
import type { LSSurveyFormState } from './useLSSurveyForm';

interface LSSurveyQuestionProps {
  form: LSSurveyFormState;
  question: LSQuestion;
}

/** Shown for inconsistent data from the dealer system, like two questions with the same id. */
const renderUnexpected = (what: string, data: unknown) => (
  <Typography>
    {`You shouldn't see that. If you see this, something went wrong with the ${what}: ${JSON.stringify(data ?? null)}`}
  </Typography>
);

/**
 * Each branch first checks that the value has the shape its input needs. Values are stored by
 * question id, so two questions with the same id but different types would read the same value.
 */
function QuestionBody({ form, question }: LSSurveyQuestionProps) {
  const { QuestionId, AnswerTypeId, Descr, answers } = question;
  const value = form.values[QuestionId];
  const renderFollowUp = (followUp: LSQuestion) => (
    <LSSurveyQuestion key={followUp.QuestionId} form={form} question={followUp} />
  );

  switch (AnswerTypeId) {
    // The grade is stored when sliding completes, and the next render picks the follow-ups for it.
    // A grade of 0 is still a number and passes the check.
    case AnswerType.Slider:
      if (typeof value !== 'number') return renderUnexpected('value', value);
      return (
        <>
          <Slider
            accessibilityLabel={Descr}
            defaultValue={value}
            containerStyle={sharedLayoutStyles.mh12}
            onSlidingComplete={(grade) => form.setValue(QuestionId, grade)}
          />
          {getFollowUpsAtGrade(question, value).map(renderFollowUp)}
        </>
      );
    // A text question keeps its text in an answer, so it needs a suitable first answer as well as
    // a stored value.
    case AnswerType.Text:
      if (!hasTextAnswer(question)) return renderUnexpected('first answer', answers[0]);
      if (!isAnswerValue(value)) return renderUnexpected('value', value);
      // Copying `value` keeps the answer id next to the new text. The check runs on blur, so no
      // new check starts while the user is typing.
      return (
        <CommentField
          accessibilityLabel={Descr}
          value={value.text}
          error={form.getError(QuestionId)}
          onChange={(text) => form.setValue(QuestionId, { ...value, text })}
          onBlur={() => form.check(QuestionId)}
        />
      );
    case AnswerType.Single:
    case AnswerType.Multiple:
      // Only a number is ruled out here, since `LSSurveyAnswer` itself tells a record of answers
      // from a single one.
      if (typeof value === 'number') return renderUnexpected('value', value);
      // Follow-ups stand directly below the chosen answer that reveals them. The error at the end
      // concerns the whole choice; errors of comments appear at their own fields.
      return (
        <View
          role={AnswerTypeId === AnswerType.Single ? 'radiogroup' : 'group'}
          aria-label={Descr}
          style={sharedLayoutStyles.gap12}
        >
          {answers.map((answer) => (
            <Fragment key={answer.AnswerId}>
              <LSSurveyAnswer form={form} question={question} answer={answer} />
              {getChosenValue(value, answer) && getFollowUpsOfAnswer(question, answer).map(renderFollowUp)}
            </Fragment>
          ))}
          <ErrorMessage message={form.getError(QuestionId)} />
        </View>
      );
    // Other answer types have no input, so the card shows the question's text alone.
    default:
      return null;
  }
}

/**
 * Without an id there is no key under which a value could be stored, so such a question is shown
 * as plain text without an input.
 */
export function LSSurveyQuestion({ form, question }: LSSurveyQuestionProps) {
  const { surface } = useThemedStyles();
  return (
    <View style={[surface, styles.card]}>
      <Typography>{question.Descr}</Typography>
      {!!question.QuestionId && <QuestionBody form={form} question={question} />}
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 12, padding: 16 } });
