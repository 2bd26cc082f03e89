/*
 * Draws one promotion as a fixed-size card, with the picture above a title of at most three lines.
 * A tap opens the DealerPromo route and hands over the whole promotion, so that screen can draw it
 * without a request. The card sizes and the style sheet are exported along with the component.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { LSMarketingAction } from '@/api/garage/dealerRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getPromotionImage } from './getPromotionImage';

export const CARD_PROMOTION_WIDTH = 200;
export const CARD_HEIGHT = 260;

interface FavoriteDealerPromotionItemProps {
  brand: BrandConfigEnum;
  dealerId: number | undefined;
  item: LSMarketingAction;
  containerStyle?: StyleProp<ViewStyle>;
}

export function FavoriteDealerPromotionItem({
  brand,
  dealerId,
  item,
  containerStyle,
}: FavoriteDealerPromotionItemProps) {
  const { navigate } = useAppNavigation();
  const { commonBackground } = useThemedStyles();
  const image = getPromotionImage(item);

  // Without an ActionId the card is disabled, so the `?? 0` in the handler just fills the route's
  // required `actionId`. `containerStyle` comes last in the list and therefore overrides the
  // card's own size and background.
  return (
    <StyledTouchableOpacity
      disabled={!item.ActionId}
      style={[dealerPromotionItemStyles.card, commonBackground, containerStyle]}
      onPress={() =>
        navigate('DealerPromo', { actionId: item.ActionId ?? 0, dealerId, marketingAction: item, brand })
      }
    >
      {!!image && (
        <ResizableImage contentFit="cover" source={{ uri: image }} style={dealerPromotionItemStyles.image} />
      )}
      <Typography size={14} numberOfLines={3} style={dealerPromotionItemStyles.title}>
        {item.Descr}
      </Typography>
    </StyledTouchableOpacity>
  );
}

/**
 * The picture takes the height that the title leaves: with a title of 57, that is 260 - 57 - 2 *
 * 16 = 171.
 */
export const dealerPromotionItemStyles = StyleSheet.create({
  card: { width: CARD_PROMOTION_WIDTH, height: CARD_HEIGHT, borderRadius: 16, overflow: 'hidden' },
  image: { flex: 1 },
  // Height of three lines, so that all pictures have the same height.
  title: { minHeight: 57, margin: 16 },
});
