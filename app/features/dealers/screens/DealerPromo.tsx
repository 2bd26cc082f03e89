/*
 * Shows one promotion with its text, its picture and the action buttons of the dealer. A promotion
 * passed as an object is drawn at once and keeps the query disabled. Otherwise the dealer's
 * promotions are loaded and searched for `actionId`, with QueryView covering the time before a
 * result and the case of no match. Both paths end in the same Promotion component.
 */
import { StyleSheet, View } from 'react-native';

import type { LSMarketingAction } from '@/api/garage/dealerRecords';
import { useDealerPromotionsQuery } from '@/features/cars/dealerSystem/personalDealerQueries';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { layoutWidth } from '@/services/constants/layout';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { NothingFound } from '@/ui/kit/listStates/NothingFound';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { AutoSizeFastImage } from '@/ui/media/images/AutoSizeFastImage';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { DealerDetailsActionButtons } from '../details/DealerDetailsActionButtons';
import { getPromotionImage } from '../promotions/getPromotionImage';

/** Shows a promotion. Cards pass the whole promotion in the params, links only contain its ids. */
export function DealerPromoScreen() {
  // `dealerId` stays in `params`, so that the name is free for the converted number below.
  const { actionId, brand, marketingAction, ...params } = useRouteParams('DealerPromo');
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  // A link delivers the id as text: "12" becomes 12, while a missing id, "abc" (NaN) and 0 all
  // become undefined.
  const dealerId = Number(params.dealerId) || undefined;
  // A link can contain any param as a string.
  const passedPromotion = typeof marketingAction === 'object' ? marketingAction : undefined;
  // The hook has to be called on both paths, so `enabled` decides whether it may load. A link to a
  // promotion of another brand must carry `brand`, because Arvel is assumed without it.
  const loaded = useDealerPromotionsQuery(brand || BrandConfigEnum.Arvel, dealerId, {
    enabled: !passedPromotion,
    // `actionId` is converted because the string "7" from a link would not strictly equal the
    // number 7. No match gives null, which differs from the undefined data of a query that has not
    // loaded yet.
    select: (promotions) => promotions.find(({ ActionId }) => ActionId === Number(actionId)) ?? null,
  });

  return (
    <FullScreenBackLayout
      useScrollView
      useEffectsTheme={false}
      contentContainerStyle={paddingBottomHorizontal}
      testID="DEALER_PROMO"
    >
      {passedPromotion ? (
        <Promotion promotion={passedPromotion} dealerId={dealerId} />
      ) : (
        <QueryView
          query={loaded}
          loading={<Empty isLoading containerStyle={sharedLayoutStyles.flex} />}
          empty={<NothingFound />}
        >
          {(promotion) => <Promotion promotion={promotion} dealerId={dealerId} />}
        </QueryView>
      )}
    </FullScreenBackLayout>
  );
}

/**
 * Notes and picture are left out when empty. The picture can be a URL or a data URI, and its
 * default height is three quarters of the width: 270 for a width of 360.
 */
function Promotion({ promotion, dealerId }: { promotion: LSMarketingAction; dealerId: number | undefined }) {
  const image = getPromotionImage(promotion);
  return (
    <View style={sharedLayoutStyles.gap16}>
      <Typography size={20} fontWeight={600} accessibilityRole="header">
        {promotion.Descr}
      </Typography>
      {!!promotion.Notes && <Typography>{promotion.Notes}</Typography>}
      {!!image && (
        <AutoSizeFastImage
          file={image}
          width={layoutWidth}
          defaultHeight={0.75 * layoutWidth}
          style={styles.image}
        />
      )}
      <DealerDetailsActionButtons dealerId={dealerId} />
    </View>
  );
}

const styles = StyleSheet.create({ image: { borderRadius: 16, overflow: 'hidden' } });
