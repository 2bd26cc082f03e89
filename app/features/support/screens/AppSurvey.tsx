/*
 * Renders the app survey as one scrollable form and keeps all answers in a single state object,
 * keyed by field name. Grades, choices and the comment write to it through `setAnswer`, and the
 * submit button passes the whole object to `send`. The questions are driven by
 * `APP_SURVEY_CONFIG`, so the `value` of each one must be a field of the answers.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_SURVEY_CONFIG } from '@/services/constants/appSurveyConfig';
import { useLocale } from '@/services/locale/useLocale';
import { ActionCallbackModal } from '@/ui/kit/actionModal/ActionCallbackModal';
import { useLocalActionCallback } from '@/ui/kit/actionModal/useLocalActionCallback';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { CheckboxGroup } from '@/ui/kit/choices/CheckboxGroup';
import { RadioGroup } from '@/ui/kit/choices/RadioGroup';
import { Textarea } from '@/ui/kit/forms/Textarea';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';

import { DEFAULT_GRADE, type GradeName, INITIAL_ANSWERS } from '../surveys/app/appSurveyAnswers';
import { AppSurveyQuestion } from '../surveys/app/AppSurveyQuestion';
import { useSendAppSurvey } from '../surveys/app/useSendAppSurvey';

/**
 * Questions and their choices come from this config, while the fixed texts around them come from
 * the locale.
 */
const { sliderQuestions, otherQuestions } = APP_SURVEY_CONFIG;

/** A survey about the app. Also available to guests. */
export function AppSurvey() {
  const { appSurvey } = useLocale().translations;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const { isVisible, options, showModal } = useLocalActionCallback();
  // The hook receives `showModal`, so it can show a message in the modal rendered at the end of
  // this screen. While `isSending` is true, the submit button is disabled, so a second press
  // cannot send the answers again.
  const { send, isSending } = useSendAppSurvey(showModal);

  const [answers, setAnswers] = useState(INITIAL_ANSWERS);
  // Updates from the current state rather than from the rendered `answers`, so two changes before
  // the next render do not overwrite each other. This also keeps the callback the same across
  // renders.
  const setAnswer = useCallback(
    (field: keyof typeof answers, value: unknown) =>
      setAnswers((current) => ({ ...current, [field]: value })),
    [],
  );
  // The text for a grade is stored next to its mark under a derived name: `gradeNps` has its text
  // in `gradeNpsText`. The answers need both fields for each grade.
  const setGradeText = useCallback(
    (name: GradeName, text: string) => setAnswer(`${name}Text`, text),
    [setAnswer],
  );

  const renderGrade = (name: GradeName, label: string) => (
    <AppSurveyQuestion
      key={name}
      name={name}
      label={label}
      mark={answers[name]}
      text={answers[`${name}Text`]}
      defaultValue={DEFAULT_GRADE}
      onMarkChange={setAnswer}
      onTextChange={setGradeText}
    />
  );

  // `value` in the config is the name of the answer field, not an answer. The config's `answers`
  // are the possible choices and are renamed, because they would otherwise hide the state of the
  // same name.
  const renderChoice = ({
    title,
    answerType,
    value: field,
    answers: choices,
  }: (typeof otherQuestions)[number]) => {
    // Props shared by both kinds of group. The options are copied, so the group gets its own array
    // instead of the one in the shared config.
    const group = {
      options: [...choices],
      isReverse: true,
      onChange: (value: unknown) => setAnswer(field, value),
    };
    // The title is a separate text, so the label on this view is what links it to the choices for
    // screen readers. Any `answerType` other than 'single' gets checkboxes.
    return (
      <View
        key={field}
        role="group"
        aria-label={title}
        style={[sharedLayoutStyles.gap8, sharedLayoutStyles.mb16]}
      >
        <Typography size={14} fontWeight={700}>
          {title}
        </Typography>
        {answerType === 'single' ? (
          <RadioGroup {...group} value={answers[field]} />
        ) : (
          <CheckboxGroup<unknown, string> {...group} value={answers[field]} />
        )}
      </View>
    );
  };

  // The modal is placed beside the layout, not inside it, so it is not part of the scrolled
  // content.
  return (
    <>
      <FullScreenBackLayout
        useKeyboardAwareScrollView
        useEffectsTheme={false}
        renderTopBar={<ModalTopBar title={appSurvey.surveyTitle} />}
        contentContainerStyle={[paddingBottomLayoutTopHorizontal, sharedLayoutStyles.gap32]}
      >
        <Typography size={16} colorVariant="SecondaryText">
          {appSurvey.text}
        </Typography>
        {renderGrade('gradeNps', appSurvey.rangeQuestions.first)}
        <Typography size={14} colorVariant="SecondaryText">
          {appSurvey.descriptions.first}
        </Typography>
        {sliderQuestions.map(({ value, title }) =>
          renderGrade(value, `${appSurvey.questionPrefix} ${title}`),
        )}
        <Typography size={14} colorVariant="SecondaryText">
          {appSurvey.descriptions.second}
        </Typography>
        {otherQuestions.map(renderChoice)}
        <View style={sharedLayoutStyles.gap8}>
          <Typography size={14} fontWeight={700}>
            {appSurvey.feedback.title}
          </Typography>
          <Typography size={12}>{appSurvey.feedback.label}</Typography>
          <Textarea
            accessibilityLabel={appSurvey.feedback.title}
            value={answers.comment}
            containerStyle={styles.comment}
            onChange={(text) => setAnswer('comment', text)}
          />
        </View>
        <TypographicButton isDisabled={isSending} isLoading={isSending} onClick={() => send(answers)}>
          {appSurvey.submit}
        </TypographicButton>
      </FullScreenBackLayout>
      <ActionCallbackModal isVisible={isVisible} {...options} />
    </>
  );
}

// Removes the space for the field's own label, because the label is rendered separately.
const styles = StyleSheet.create({ comment: { marginTop: -32 } });
