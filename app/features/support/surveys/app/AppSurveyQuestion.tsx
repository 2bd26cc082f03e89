import { memo } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { Textarea } from '@/ui/kit/forms/Textarea';
import { Slider } from '@/ui/kit/pickers/Slider';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { GradeName } from './appSurveyAnswers';
import { HIGH_GRADE } from './rateAppInStore';

interface AppSurveyQuestionProps {
  name: GradeName;
  label: string;
  mark: number;
  /** The user's suggestion for improvement. */
  text: string;
  defaultValue: number;
  onMarkChange: (name: GradeName, mark: number) => void;
  onTextChange: (name: GradeName, text: string) => void;
}

export const AppSurveyQuestion = memo(function AppSurveyQuestion({
  name,
  label,
  mark,
  text,
  defaultValue,
  onMarkChange,
  onTextChange,
}: AppSurveyQuestionProps) {
  const { badFeedback } = useLocale().translations.appSurvey;
  const { altBackground } = useThemedStyles();

  return (
    <View role="group" aria-label={label} style={[styles.block, altBackground]}>
      <Typography>{label}</Typography>
      <Slider
        accessibilityLabel={label}
        defaultValue={defaultValue}
        containerStyle={styles.slider}
        onSlidingComplete={(grade) => {
          LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
          onMarkChange(name, grade);
        }}
      />
      {mark < HIGH_GRADE && (
        <View>
          <Typography size={14}>{badFeedback.question}</Typography>
          <Textarea
            label={badFeedback.textLabel}
            value={text}
            containerStyle={styles.comment}
            onChange={(typed) => onTextChange(name, typed)}
          />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: 12, padding: 16, borderRadius: 20 },
  slider: { marginHorizontal: 24 },
  comment: { paddingBottom: 16 },
});
