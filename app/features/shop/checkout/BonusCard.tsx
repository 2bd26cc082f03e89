import { Platform, StyleSheet, View } from 'react-native';
import Animated, { CurvedTransition } from 'react-native-reanimated';

import { useBonusesAmountQuery } from '@/features/profile/bonuses/queries';
import { useAuth } from '@/services/auth/useAuth';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { formatNumber } from '@/services/utils/numberFormats';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { InfoBlock } from '@/ui/kit/cards/InfoBlock';
import { ThemedSwitch } from '@/ui/kit/choices/ThemedSwitch';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { shopSharedStyles } from '../shopSharedStyles';

/** Off in browsers: the layout transition throws there when another screen covers the card while it runs. */
const transition = Platform.OS === 'web' ? undefined : CurvedTransition;

/** Only shows how many points could be spent: paying with points is disabled. */
export function BonusCard({ cap }: { cap: number }) {
  const { formatString, shop } = useLocale().translations;
  const texts = shop.createOrder;
  const { altBackgroundWithBorder } = useThemedStyles();
  const { data: balance, isLoading } = useBonusesAmountQuery({ enabled: !!useAuth().isAuth });

  return (
    <Animated.View
      layout={transition}
      style={[shopSharedStyles.surface, altBackgroundWithBorder, styles.card]}
    >
      <InfoBlock
        icon={IconEnum.Time}
        iconColorVariant="red300"
        contentColorVariant="red300"
        backgroundVariant="altBackgroundWithBorder"
        text={texts.bonusesUnavailable}
        containerStyle={styles.notice}
      />
      <View style={sharedLayoutStyles.rowCenterBetween}>
        <Typography style={sharedLayoutStyles.flex}>{texts.useBonuses}</Typography>
        <ThemedSwitch disabled value={false} accessibilityLabel={texts.useBonuses} hitSlop={UXTapZone} />
      </View>
      <Typography size={12} colorVariant="SecondaryText">
        {formatString(texts.maxBonuses, formatNumber(cap))}
      </Typography>
      {isLoading && <ActivityIndicator size={16} colorVariant="primary400" />}
      {balance !== undefined && (
        <Typography size={12} colorVariant="SecondaryText">
          {`${texts.balance} `}
          <Typography size={14} fontWeight={700} colorVariant="secondary500">
            {formatString(texts.bonuses, formatNumber(balance))}
          </Typography>
        </Typography>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, borderWidth: 1, borderRadius: 20, opacity: 0.7 },
  notice: { padding: 0 },
});
