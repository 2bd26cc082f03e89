import { View, StyleSheet } from 'react-native';

import { shopStaticLinks } from '@/features/shop/shopStaticLinks';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { BonusesCard } from './BonusesCard';
import { TextButton } from './TextButton';
import { useCertificatesQuery } from '../queries';

export function BonusesHeader() {
  const { bonuses, certificates } = useLocale().translations;
  const { commonBGWithShadow } = useThemedStyles();
  const navigation = useAppNavigation();
  const { returnTo } = useSafeNavigation();
  const { showActionModal } = useActionCallback();
  const certificatesQuery = useCertificatesQuery();
  // Refetches after an earlier failure. Without the data, the link to the certificates is hidden.
  useQueryState(certificatesQuery);
  const hasCertificates = !!certificatesQuery.data?.pages[0]?.data.length;

  const explainSpending = async () => {
    const { ok } = await showActionModal({
      isIconDisabled: true,
      title: bonuses.modalText,
      hyperText: bonuses.readRules,
      onHyperTextPress: () => navigation.navigate('WebViewModal', { url: shopStaticLinks.bonuses }),
      buttonText: bonuses.goToShop,
    });
    if (ok) returnTo('Shop');
  };

  return (
    <View style={[sharedLayoutStyles.mv16, sharedLayoutStyles.gap24]}>
      <BonusesCard />
      <TextButton text={bonuses.howSpend} onPress={() => void explainSpending()} />
      {hasCertificates && (
        <StyledTouchableOpacity
          accessibilityLabel={certificates.title}
          style={[styles.tile, commonBGWithShadow]}
          onPress={() => navigation.navigate('Certificates')}
        >
          <Typography fontWeight={700} colorVariant="primary400" style={[styles.percent, styles.large]}>
            %
          </Typography>
          <Typography
            fontWeight={700}
            colorVariant="primary400"
            size={44}
            style={[styles.percent, styles.small]}
          >
            %
          </Typography>
          <Typography>{certificates.title}</Typography>
        </StyledTouchableOpacity>
      )}
      <Typography accessibilityRole="header" size={20}>
        {bonuses.accrualHistory}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { height: 68, paddingHorizontal: 16, borderRadius: 16, justifyContent: 'center', overflow: 'hidden' },
  percent: { position: 'absolute', top: 10 },
  large: { right: 26, fontSize: 60, lineHeight: 68, transform: [{ rotate: '26deg' }] },
  small: { right: 76, transform: [{ rotate: '-62deg' }] },
});
