/*
 * Renders a survey question with its heading, images and input, and below it the nested questions
 * that the current answer reveals. `SurveyQuestion` draws the frame and `QuestionBody` the input;
 * they call each other, so nesting can go to any depth. Values are read from the form context and
 * changes are written back to it, and the next render decides which nested questions appear.
 */
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { CommentField } from '@/ui/kit/forms/CommentField';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Slider } from '@/ui/kit/pickers/Slider';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { isShownAtGrade, type Question } from './questionTree';
import { SurveyAnswer } from './SurveyAnswer';
import { isAnswerChosen } from './surveyAnswers';
import { useSurveyForm } from './SurveyFormContext';
import { SurveyImage } from './SurveyImage';

interface SurveyQuestionProps {
  question: Question;
  /** For example "2", or "2.1" for a nested question. */
  titleNumber: string;
  isChild?: boolean;
}

/**
 * Has to show the same nested questions that `listShownQuestions` finds. If the two differ, the
 * save button could wait for a required question that the user cannot see.
 */
function QuestionBody({ question, titleNumber }: SurveyQuestionProps) {
  const { values, setValue, nestedQuestionsRecord } = useSurveyForm();
  const { id, type, answers, childs } = question;
  const value = values[id];

  // Extends the parent's number: the second child of question "2" gets "2.2", and its first child
  // "2.2.1".
  const renderNested = (child: Question, index: number) => (
    <SurveyQuestion key={child.id} question={child} titleNumber={`${titleNumber}.${index + 1}`} isChild />
  );

  switch (type) {
    // Nested questions depend on the grade range and are read from `childs` directly. The index
    // counts hidden children too, so numbers stay fixed: if the first child is for grades 1 to 6
    // and the second for 7 to 10, grade 8 shows just "2.2". The grade is stored when sliding
    // completes, so nested questions do not flicker during the drag.
    case 'score':
      return (
        <>
          <Slider
            accessibilityLabel={question.question}
            defaultValue={Number(value)}
            containerStyle={sharedLayoutStyles.marginHorizontal}
            onSlidingComplete={(grade) => setValue(id, grade)}
          />
          {childs?.map((child, index) => isShownAtGrade(child, Number(value)) && renderNested(child, index))}
        </>
      );
    // Nested questions come from the record by answer id, not from `childs`, because a trigger may
    // name an answer of another question. They stand directly below the chosen answer.
    case 'checkbox':
    case 'radio':
      return (
        <View
          role={type === 'radio' ? 'radiogroup' : 'group'}
          aria-label={question.question}
          style={sharedLayoutStyles.gap12}
        >
          {answers?.map((answer) => (
            <View key={answer.id}>
              <SurveyAnswer questionId={id} answer={answer} />
              {isAnswerChosen(value, answer.id) && nestedQuestionsRecord[answer.id]?.map(renderNested)}
            </View>
          ))}
        </View>
      );
    case 'text':
      return (
        <CommentField
          accessibilityLabel={question.question}
          value={typeof value === 'string' ? value : ''}
          onChange={(text) => setValue(id, text)}
        />
      );
    default:
      return null;
  }
}

/**
 * Nested questions are indented and get a coloured line on the left. Optional questions are marked
 * in the heading, so required ones carry no mark.
 */
export function SurveyQuestion({ question, titleNumber, isChild = false }: SurveyQuestionProps) {
  const { common } = useLocale().translations;
  const { primary200 } = useAppTheme();
  const { description, images, isRequired } = question;

  return (
    <View style={[sharedLayoutStyles.gap8, isChild && [styles.child, { borderColor: primary200 }]]}>
      <Typography size={16} fontWeight={600}>
        {`${titleNumber}. ${question.question}`}
        {!isRequired && (
          <Typography size={16} colorVariant="SecondaryText">{` (${common.optional})`}</Typography>
        )}
      </Typography>
      {images?.map((image) => (
        <View key={image.id} style={sharedLayoutStyles.gap4}>
          <SurveyImage uri={image.fullUrl} />
          {!!image.description && (
            <Typography size={14} colorVariant="SecondaryText" textAlign="center">
              {image.description}
            </Typography>
          )}
        </View>
      ))}
      {!!description && <Typography size={14}>{description}</Typography>}
      <QuestionBody question={question} titleNumber={titleNumber} />
    </View>
  );
}

const styles = StyleSheet.create({
  child: { marginTop: 8, marginLeft: 16, paddingLeft: 8, borderLeftWidth: 1 },
});
