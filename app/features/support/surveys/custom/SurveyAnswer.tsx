/*
 * Draws one answer of a custom survey question and writes the user's choice back to the form. The
 * current value comes from the form context by question id, and its type selects the control. A
 * change goes through the context's `setValue`, after which the form also resets answers that are
 * no longer shown.
 */
import { StyleSheet, View } from 'react-native';

import type { CustomSurveyAnswer } from '@/api/forms/surveyRecords';
import { Typography } from '@/ui/kit/basics/Typography';
import { CheckboxWithLabel } from '@/ui/kit/choices/CheckboxWithLabel';
import { RadioWithLabel } from '@/ui/kit/choices/RadioWithLabel';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { isAnswerChosen } from './surveyAnswers';
import { useSurveyForm } from './SurveyFormContext';
import { SurveyImage } from './SurveyImage';

interface SurveyAnswerProps {
  questionId: string;
  answer: CustomSurveyAnswer;
}

/**
 * The description normally stands in brackets after the text, as in "Other (please explain)".
 * Without a text it is not printed, so it becomes the label of the image instead.
 */
function AnswerLabel({ text, description, image }: CustomSurveyAnswer) {
  return (
    <>
      {!!text && (
        <View style={styles.text}>
          <Typography>
            {text}
            {!!description && <Typography colorVariant="SecondaryText">{` (${description})`}</Typography>}
          </Typography>
        </View>
      )}
      {image && (
        <SurveyImage
          uri={image.fullUrl}
          label={text ? undefined : description}
          style={text ? sharedLayoutStyles.flexBasis100 : sharedLayoutStyles.flex}
        />
      )}
    </>
  );
}

/** A radio button or a checkbox, depending on the type of the question's value. */
export function SurveyAnswer({ questionId, answer }: SurveyAnswerProps) {
  const { values, setValue } = useSurveyForm();
  const value = values[questionId];
  // Works for both kinds of value: `{ x: true }` and the plain string "x" both mean that answer
  // "x" is chosen.
  const isChosen = isAnswerChosen(value, answer.id);
  const label = <AnswerLabel {...answer} />;
  const rowStyle = [sharedLayoutStyles.gap12, answer.image && styles.rowWithImage];

  // Checkbox questions start with a record and radio questions with an empty string, so the type
  // is known before the first tap. A checkbox copies the record and changes its own entry, which
  // keeps the other ticks; a radio button replaces the whole value.
  return typeof value === 'object' ? (
    <CheckboxWithLabel
      isChecked={isChosen}
      textComponent={label}
      style={rowStyle}
      onPress={(isChecked) => setValue(questionId, { ...value, [answer.id]: isChecked })}
    />
  ) : (
    <RadioWithLabel
      checked={isChosen}
      value={answer.id}
      textElement={label}
      containerStyle={rowStyle}
      onChange={(id) => setValue(questionId, id)}
    />
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, justifyContent: 'center', minHeight: 24 },
  rowWithImage: { alignItems: 'flex-start', flexWrap: 'wrap' },
});
