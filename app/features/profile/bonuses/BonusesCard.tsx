import { View, StyleSheet } from 'react-native';

import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useBonusesAmountQuery, useExpiringBonusesQuery } from './queries';
import { formatRussianDate } from '../formatRussianDate';
import { useProfileQuery } from '../queries';

export function BonusesCard() {
  const { bonuses } = useLocale().translations;
  const { primary400BG } = useThemedStyles();
  const balance = useBonusesAmountQuery();
  const expiring = useExpiringBonusesQuery();
  const profile = useProfileQuery({ enabled: !!useAuth().isAuth }).data;
  // Called for its side effect: it refetches queries that failed on an earlier visit.
  useQueryState(balance, expiring);

  return (
    <View testID="BONUSES_CARD" style={[styles.card, primary400BG]}>
      <Typography icon={IconEnum.ARVEL} colorVariant="white" style={styles.emblem} />
      <View>
        <Typography size={44} colorVariant="white" style={styles.balance}>
          {balance.data}
        </Typography>
        <Typography size={12} colorVariant="white" style={sharedLayoutStyles.mt8}>
          {bonuses.myBalance}
        </Typography>
      </View>
      <View style={[sharedLayoutStyles.rowBetween, styles.foot]}>
        <Typography colorVariant="white" numberOfLines={2} style={sharedLayoutStyles.flexShrink}>
          {[profile?.firstName, profile?.lastName].filter(Boolean).join('\n')}
        </Typography>
        {expiring.data && (
          <Typography colorVariant="white" textAlign="right">
            🔥{expiring.data.amount} {bonuses.cardAmount.bonusesExpireDate}{' '}
            {formatRussianDate(expiring.data.date, 'P')}
          </Typography>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 180,
    padding: 16,
    borderRadius: 16,
    justifyContent: 'space-between',
    overflow: 'hidden',
  },
  emblem: { position: 'absolute', top: 26, right: -50, fontSize: 260, lineHeight: 260, opacity: 0.3 },
  balance: { lineHeight: 48, marginBottom: -10 },
  foot: { alignItems: 'flex-end', gap: 16 },
});
