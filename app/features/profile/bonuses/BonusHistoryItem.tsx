import { formatDistanceToNow } from 'date-fns/formatDistanceToNow';
import { View, StyleSheet } from 'react-native';

import type { BonusLogResponse } from '@/api/bonuses/BonusesApi';
import { BonusLogResponseTypeEnum } from '@/api/bonuses/enumerations';
import { useFormatDay } from '@/features/maintenance/useFormatDay';
import { getFailureText } from '@/services/errors/getFailureText';
import { lookUpText } from '@/services/locale/lookUpText';
import { useLocale } from '@/services/locale/useLocale';
import { readDate } from '@/services/utils/dates';
import { formatNumber } from '@/services/utils/numberFormats';
import { capitalizeFirstLetter } from '@/services/utils/texts';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { handleBonusPress } from '../bonusPress';

interface BonusHistoryItemProps {
  data: BonusLogResponse;
  isFirst: boolean;
  isLast: boolean;
}

const aside = { size: 12, colorVariant: TextColorEnum.Secondary } as const;

export function BonusHistoryItem({ data, isFirst, isLast }: BonusHistoryItemProps) {
  const { translations, dateLocale } = useLocale();
  const { altBackground } = useThemedStyles();
  const formatDay = useFormatDay();
  const showError = useErrorToast();
  const createdAt = readDate(data.createdAt);

  const open = () =>
    void handleBonusPress(data.entity, data.entityId).catch((failure: unknown) =>
      showError(getFailureText(failure)),
    );

  return (
    <StyledTouchableOpacity
      testID="BONUS_ENTRY"
      style={[styles.row, altBackground, isFirst && styles.first, isLast && styles.last]}
      onPress={open}
    >
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap16]}>
        <Typography style={sharedLayoutStyles.flex}>
          {lookUpText(translations.bonuses.cardLabels, data.operation)}
        </Typography>
        <Typography size={18}>
          {data.type === BonusLogResponseTypeEnum.Accrual ? '+' : '–'}
          {formatNumber(data.amount ?? 0)}
        </Typography>
      </View>
      {!!data.description && (
        <Typography size={14} colorVariant={TextColorEnum.Secondary}>
          {capitalizeFirstLetter(data.description, true)}
        </Typography>
      )}
      <View style={[sharedLayoutStyles.rowBetween, sharedLayoutStyles.gap8]}>
        <Typography {...aside}>
          {createdAt && formatDistanceToNow(createdAt, { addSuffix: true, locale: dateLocale })}
        </Typography>
        {!!data.expiresAt && (
          <Typography {...aside} textAlign="right" style={sharedLayoutStyles.flexShrink}>
            {translations.bonuses.expire} {formatDay(data.expiresAt)}
          </Typography>
        )}
      </View>
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { padding: 16, gap: 8 },
  first: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  last: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16 },
});
