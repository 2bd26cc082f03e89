/*
 * Shows one dealer that arrives complete in the route params, as a dealer system record or a
 * backend record depending on `type`. The point id taken from that record drives the promotions
 * request and the buttons below. In picker mode a button returns the id to the route in
 * `backPickerToScreen`; otherwise the usual action buttons appear unless the params hide them.
 */
import { useRef } from 'react';
import { type LayoutChangeEvent, type ScrollView, View } from 'react-native';

import { useDealerPromotionsQuery } from '@/features/cars/dealerSystem/personalDealerQueries';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { BrandNames } from '@/services/constants/brands';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { DealerDetailInfotecInfo } from '../details/DealerDetailInfotecInfo';
import { DealerDetailLSInfo } from '../details/DealerDetailLSInfo';
import { DealerDetailsActionButtons } from '../details/DealerDetailsActionButtons';
import { getDealerPointId } from '../points/externalDealers';
import { DealerPromoCarousel } from '../promotions/DealerPromoCarousel';
import { useReturnDealer } from '../useReturnDealer';

/** Shows a dealer. Scrolls to the promotions at the start. */
export function DealerDetailsScreen() {
  const { dealers } = useLocale().translations;
  const { type, dealer, lsDealer, selectedBrand, cost, isPicker, hideActions, backPickerToScreen } =
    useRouteParams('DealerDetails');
  const { userData } = useAuth();
  const { altBackground } = useThemedStyles();
  const { paddingBottom } = useSafeAreaStyles();
  const returnDealer = useReturnDealer();

  // The two record types keep their id in different places. It is undefined if the record that
  // belongs to `type` is missing; the info block then stays empty, the promotions are not
  // requested and the pick button is disabled.
  const dealerId = type === 'ls' ? lsDealer?.DealerPointId : getDealerPointId(dealer);
  // The brand from the params wins, then the user's own. If the user data is not there,
  // `Number(undefined)` is NaN, which finds no name, and Arvel is used.
  const brand = selectedBrand || BrandNames[Number(userData?.brand)] || BrandConfigEnum.Arvel;
  const promotions = useDealerPromotionsQuery(brand, dealerId, { enabled: !!dealerId });

  const page = useRef<ScrollView>(null);
  // A ref rather than state, because setting it must take effect at once and needs no render.
  const hasScrolled = useRef(false);
  // `onLayout` fires again when the block moves or changes its size, for instance when the
  // promotions arrive. Without the flag, each of these events would pull the page back from
  // wherever the user has scrolled to.
  const scrollToPromotions = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (hasScrolled.current) return;
    hasScrolled.current = true;
    // `layout.y` is relative to the parent, so it is a valid scroll offset only while the
    // promotions block is a direct child of the scrolled content. The page may be gone by the next
    // frame, hence the optional call.
    requestAnimationFrame(() => page.current?.scrollTo({ y: layout.y, animated: false }));
  };

  // Does nothing without a return route, even though the button is disabled only for a missing id.
  const pick = () => {
    if (dealerId && backPickerToScreen) returnDealer(backPickerToScreen, dealerId);
  };

  return (
    <FullScreenBackLayout
      ref={page}
      useScrollView
      contentContainerStyle={paddingBottom}
      testID="DEALER_DETAILS"
    >
      <View style={sharedLayoutStyles.paddingHorizontal}>
        {type === 'ls'
          ? lsDealer && <DealerDetailLSInfo dealer={lsDealer} isPicker={isPicker} cost={cost} />
          : dealer && <DealerDetailInfotecInfo dealer={dealer} />}
      </View>
      <View style={[sharedLayoutStyles.pt24, sharedLayoutStyles.mb12]} onLayout={scrollToPromotions}>
        <DealerPromoCarousel
          brand={brand}
          dealerId={dealerId}
          promotions={promotions}
          titleWeight={700}
          itemContainerStyle={altBackground}
        />
      </View>
      <View style={sharedLayoutStyles.paddingHorizontal}>
        {isPicker ? (
          <ButtonWithText
            text={dealers.picker.pickDealer}
            disabled={!dealerId}
            styleVariant={ButtonStyleVariantEnum.Secondary}
            style={sharedLayoutStyles.mt12}
            onPress={pick}
          />
        ) : (
          !hideActions && <DealerDetailsActionButtons dealerId={dealerId} />
        )}
      </View>
    </FullScreenBackLayout>
  );
}
