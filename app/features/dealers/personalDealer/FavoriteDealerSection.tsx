/*
 * Shows the user's personal dealer with its promotions and lets the user choose another on the
 * map. `Section` joins two sources: the client record gives the dealer's id, and the merged points
 * give its name and brand for `PersonalDealer`. A new choice comes back from the map as a route
 * result to `usePickedDealerSaving`, whose flag shows a spinner and locks the button.
 */
import { useRoute } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LSDealerPoint } from '@/api/garage/dealerRecords';
import { useFavoriteDealerPromotionsQuery } from '@/features/cars/dealerSystem/personalDealerQueries';
import { useLSClientInfoQuery } from '@/features/cars/dealerSystem/queries';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { BrandNames } from '@/services/constants/brands';
import { layoutPadding, UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { Title } from '@/ui/text/Title';
import { IconEnum } from '@/ui/theme/icons';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { DealerPromoCarousel } from '../promotions/DealerPromoCarousel';
import { useDealersPointsMergedQuery } from '../queries';
import { usePickedDealerSaving } from './usePickedDealerSaving';

/** The personal dealer in the garage tab. Its negative margins cancel the horizontal padding of the page. */
export const FavoriteDealerSection = memo(function FavoriteDealerSection() {
  // React bug: directly inside `memo`, `useEffectEvent` keeps the first closure. The chosen dealer would be ignored.
  return <Section />;
});

function Section() {
  const { dealerConfirmOnboarding } = useLocale().translations;
  const client = useLSClientInfoQuery();
  const points = useDealersPointsMergedQuery();
  // Called before the early returns below, because hooks must run in the same order on each
  // render. The section thus also listens for a returned dealer while it shows the loading state.
  const isSaving = usePickedDealerSaving('Garage', { failureText: dealerConfirmOnboarding.changeError });

  const pointId = client.data?.PersonalDealerPointId;
  const dealer = points.data.find(({ data }) => data.DealerPointId === pointId)?.data;
  const loading = <Empty isLoading containerStyle={styles.section} />;

  // Checked before the id: while the client loads, a missing `pointId` does not yet mean that no
  // dealer is assigned.
  if (client.isLoading) return loading;
  // Hides the whole section, also after a failed client request that left no data.
  if (!pointId) return null;
  // A dealer that is already among the merged points is shown at once, even if one of the two
  // queries is still loading or has failed.
  if (dealer) return <PersonalDealer dealer={dealer} isSaving={isSaving} />;
  // Reached when a dealer is assigned but not among the points. Both queries go to `QueryView`, as
  // the dealer can belong to either brand.
  const [arvel, lunaro] = points.queries;
  return <QueryView isCompact query={arvel} needs={[lunaro]} loading={loading} />;
}

function PersonalDealer({ dealer, isSaving }: { dealer: LSDealerPoint; isSaving: boolean }) {
  const { myGarage } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  const { navigate } = useAppNavigation();
  // Its name goes to the map as `backPickerToScreen`, so the picked dealer returns to the screen
  // that holds this section.
  const route = useRoute();
  const promotions = useFavoriteDealerPromotionsQuery();

  // The carousel stands outside the padded view because it adds its own horizontal padding. The
  // button passed as its child gets none from it and brings its own margin. A `BrandId` without a
  // known name falls back to Arvel.
  return (
    <View style={[styles.section, altBackground]} testID="FAVORITE_DEALER">
      <View style={[sharedLayoutStyles.paddingHorizontal, sharedLayoutStyles.gap16]}>
        <View style={sharedLayoutStyles.gap4}>
          <Title level={4}>{myGarage.myDealer}</Title>
          <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}>
            <Typography colorVariant="SecondaryText" style={sharedLayoutStyles.flexShrink}>
              {dealer.Descr}
            </Typography>
            {isSaving && <ActivityIndicator size={16} />}
          </View>
        </View>
        <ButtonWithText
          text={myGarage.onTheMap}
          onPress={() => navigate('GarageDealerInfo', { dealerPointId: dealer.DealerPointId })}
        />
        <StyledTouchableOpacity
          // `useSend` ignores a second dealer while the first is being saved.
          disabled={isSaving}
          hitSlop={UXTapZone}
          style={sharedLayoutStyles.rowCenterBetween}
          onPress={() => navigate('DealersMap', { backPickerToScreen: route.name, isTabScreen: true })}
        >
          <Typography>{myGarage.chooseAnotherDealer}</Typography>
          <Typography icon={IconEnum.ChevronRight} size={24} />
        </StyledTouchableOpacity>
      </View>
      <DealerPromoCarousel
        brand={BrandNames[Number(dealer.BrandId)] || BrandConfigEnum.Arvel}
        dealerId={dealer.DealerPointId}
        promotions={promotions}
        skeletonBaseColorVariant="commonBackground"
      >
        <ButtonWithText
          text={myGarage.showOtherDealerPromos}
          styleVariant={ButtonStyleVariantEnum.Secondary}
          style={sharedLayoutStyles.marginHorizontal}
          onPress={() => navigate('DealersMap', { isPromos: true })}
        />
      </DealerPromoCarousel>
    </View>
  );
}

/**
 * The loading placeholder uses this style too, so it has the same margins and padding as the
 * loaded block.
 */
const styles = StyleSheet.create({
  section: { gap: 24, marginTop: 32, marginHorizontal: -layoutPadding, paddingVertical: 24 },
});
