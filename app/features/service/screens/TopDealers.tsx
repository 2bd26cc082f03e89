/*
 * Shows the dealer ranking of a brand chosen in a picker, with a button that leads to booking a
 * service. One query delivers a map of rankings by brand, so choosing another brand is a lookup
 * and not a new request. Loading replaces the whole screen. After that the picker and the booking
 * button stay in place even if the request failed, and only the list gives way to a failure view.
 */
import { useState } from 'react';
import { View, StyleSheet, ScrollView } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { BrandPicker } from '@/ui/kit/brandPicker/BrandPicker';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { Divider } from '@/ui/kit/cards/Divider';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';
import { Paragraph } from '@/ui/text/Paragraph';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { useTopDealersQuery } from '../topDealers/queries';
import { TopDealer } from '../topDealers/TopDealer';

export function TopDealers() {
  const { carService, formatString } = useLocale().translations;
  const texts = carService.topDealers;
  const { paddingBottom } = useSafeAreaStyles();
  const navigation = useAppNavigation();
  // Starts with a brand and never becomes empty, so the lookup below has a key from the first
  // render on.
  const [brand, setBrand] = useState<BrandConfigEnum>(BrandConfigEnum.Arvel);
  const rankings = useTopDealersQuery();
  const state = useQueryState(rankings);
  // Undefined without data and also for a brand that is not in the map. Such a brand shows an
  // empty list without the period line, since both uses below allow for it.
  const ranking = rankings.data?.get(brand);

  // Must stay below all hooks. A hook placed after this return would be skipped during loading and
  // then appear in a later render, which React rejects.
  if (state.status === 'loading') return listStateLoader;
  // If the picker hands over null or undefined, the current brand is kept. The `key` on the
  // ScrollView mounts a new one for each brand, so a ranking opens at its top and does not inherit
  // the scroll position of the previous brand.
  return (
    <FullScreenBackLayout
      testID="TOP_DEALERS"
      title={texts.title}
      fixTitleOverflow
      contentContainerStyle={paddingBottom}
    >
      <View style={[sharedLayoutStyles.paddingHorizontal, sharedLayoutStyles.gap8]}>
        <BrandPicker
          value={brand}
          setValue={(chosen) => setBrand(chosen ?? brand)}
          isNotNullable
          containerStyle={[sharedLayoutStyles.mt16, sharedLayoutStyles.mb8]}
        />
        {!!ranking?.period && (
          <>
            <Paragraph size={16} weight={500}>
              {formatString(texts.topDealersPeriod, ranking.period)}
            </Paragraph>
            <Divider style={styles.divider} />
          </>
        )}
      </View>
      {state.status === 'ready' ? (
        <ScrollView key={brand} contentContainerStyle={styles.list}>
          {ranking?.dealers.map((dealer) => (
            <TopDealer key={dealer.id} dealer={dealer} />
          ))}
        </ScrollView>
      ) : (
        <QueryFailure state={state} />
      )}
      <TypographicButton
        style={sharedLayoutStyles.marginHorizontal}
        onClick={() => navigation.navigate('ScheduleService')}
      >
        {texts.book}
      </TypographicButton>
    </FullScreenBackLayout>
  );
}

/**
 * The list styles apply to the scrolled content and not to the ScrollView itself, so the padding
 * at the top and bottom scrolls along with the dealers. They are placed in rows and wrap when the
 * next one does not fit.
 */
const styles = StyleSheet.create({
  divider: { marginBottom: 0 },
  list: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingHorizontal: layoutPadding,
    paddingTop: 8,
    paddingBottom: 20,
  },
});
