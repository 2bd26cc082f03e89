import { StyleSheet, View } from 'react-native';

import type { LSAppeal } from '@/api/garage/appealRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { lookUp } from '@/services/utils/lookUp';
import { orDash } from '@/services/utils/texts';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { TextColorName, ThemedViewStyleName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { AppealsStatus, canRateAppeal, isPermanentlyClosed } from './AppealsStatus';

interface Look {
  ground: ThemedViewStyleName;
  color: TextColorName;
}

function getStatusStyle(appeal: LSAppeal): Look {
  if (canRateAppeal(appeal)) return { ground: 'primary400BG', color: 'white' };
  return isPermanentlyClosed(appeal) || appeal.StatusId === AppealsStatus.CANCEL
    ? { ground: 'secondary400BG', color: 'PrimaryText' }
    : { ground: 'secondary600BG', color: 'AlternativeText' };
}

export function AppealCard(appeal: LSAppeal) {
  const { statuses } = useLocale().translations.appeals;
  const navigation = useAppNavigation();
  const { altBackground } = useThemedStyles();
  const { FeedbackId, StatusId, MessageText } = appeal;

  return (
    <StyledTouchableOpacity
      testID="APPEAL_CARD"
      style={[styles.card, altBackground]}
      onPress={() => navigation.navigate('AppealChat', { id: FeedbackId ?? 0 })}
    >
      <View style={sharedLayoutStyles.rowCenterBetween}>
        <Typography fontWeight={600}>№{orDash(FeedbackId)}</Typography>
        <Chip text={lookUp(statuses, AppealsStatus[StatusId ?? 0])} {...getStatusStyle(appeal)} />
      </View>
      <View style={styles.subject}>
        <Chip text={appeal.FeedbackReasonDescr || appeal.FeedbackDirectionDescr} />
        <Chip text={appeal.FeedbackTypeDescr || appeal.MainFeedbackTypeDescr} />
      </View>
      {!!MessageText && <Typography size={14}>{MessageText}</Typography>}
    </StyledTouchableOpacity>
  );
}

function Chip({
  text,
  ground = 'secondary300BG',
  color = 'PrimaryText',
}: Partial<Look> & { text?: string | null }) {
  const themedStyles = useThemedStyles();
  if (!text) return null;
  return (
    <View style={[styles.chip, themedStyles[ground]]}>
      <Typography size={12} colorVariant={color}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 20 },
  subject: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: { maxWidth: '100%', paddingVertical: 4, paddingHorizontal: 10, borderRadius: 12 },
});
