/*
 * Shows one completed survey as a card with its title and, in the corner, a chip with the date it
 * was sent. Nothing here reacts to a press.
 */
import { StyleSheet, View } from 'react-native';

import type { ClosedSurvey } from '@/api/forms/surveyRecords';
import { useLocale } from '@/services/locale/useLocale';
import { getHexOpacity } from '@/services/utils/colors';
import { formatDate } from '@/services/utils/dates';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { SurveyCard } from './SurveyCard';

export function SurveysClosedListItem({ type, name, createdAt }: ClosedSurvey) {
  const { appSurvey, formatString } = useLocale().translations;
  const { primary400 } = useAppTheme();
  const sentAt = formatDate(createdAt, 'dd.MM.yy');

  // Without a formatted date this is false, which renders nothing, so the card has no chip. The
  // conversion to a boolean matters: React Native fails on an empty string outside a text element.
  const chip = !!sentAt && (
    <View
      style={[sharedLayoutStyles.rowCenter, styles.chip, { backgroundColor: getHexOpacity(primary400, 20) }]}
    >
      <View style={[styles.dot, { backgroundColor: primary400 }]} />
      <Typography size={14} colorVariant="primary400">
        {formatString(appSurvey.sent, sentAt)}
      </Typography>
    </View>
  );

  // Both dealer surveys get a translated title by type, and other surveys show their own name.
  return (
    <SurveyCard type={type} corner={chip}>
      <Typography size={20} style={sharedLayoutStyles.flex}>
        {type === 'csi' || type === 'ssi' ? appSurvey.feedback[type] : name}
      </Typography>
    </SurveyCard>
  );
}

const styles = StyleSheet.create({
  chip: { gap: 8, paddingVertical: 4, paddingHorizontal: 12, borderRadius: 16 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
