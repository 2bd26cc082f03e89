import { View, StyleSheet } from 'react-native';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CopyableCode } from '../CopyableCode';
import { GiftCardsLink } from '../invitations/GiftCardsLink';
import { ReferralStepCard } from '../invitations/ReferralStepCard';

export function UserReferral() {
  const { code } = useRouteParams('UserReferral');
  const texts = useLocale().translations.referralProgram;
  const { sharePromocodeWithFriends: offer, howParticipateReferralProgram: howTo } = texts;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { altBackground } = useThemedStyles();
  const { secondary300 } = useAppTheme();

  return (
    <FullScreenBackLayout
      title={texts.title}
      useScrollView
      contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.pt24, sharedLayoutStyles.gap24]}
    >
      <View style={[styles.block, altBackground]}>
        <Typography textAlign="center">{texts.personalPromocode}</Typography>
        <CopyableCode
          code={code}
          copiedText={texts.copied}
          fontWeight={600}
          style={{ backgroundColor: secondary300 }}
        />
      </View>
      <Typography>
        {offer.first}
        <GiftCardsLink text={offer.hyperText} />
        {offer.second}
      </Typography>
      <Typography accessibilityRole="header" size={20} fontWeight={600}>
        {howTo.title}
      </Typography>
      <View style={sharedLayoutStyles.gap8}>
        {Object.entries(howTo.steps).map(([name, step]) => (
          <ReferralStepCard key={name} iconName={name} value={step} />
        ))}
      </View>
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({ block: { gap: 16, padding: 16, borderRadius: 12 } });
