/*
 * Collects a score for each ordered product and one comment, and sends them as a review. The
 * order's items and the scores given so far are merged on every render, and the merged list feeds
 * both the sliders and the review, so the user sends what is on the screen. If there is no order
 * to review, a loading or empty state replaces the form and the button disappears.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { Sections } from '@/ui/kit/boundaries/Sections';
import { Textarea } from '@/ui/kit/forms/Textarea';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { Slider } from '@/ui/kit/pickers/Slider';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { SettingSheet } from '../checkout/SettingSheet';
import { getOrderedName, OrderedProduct } from '../orders/OrderedProduct';
import {
  getReview,
  getScoredProducts,
  ORDER_REVIEW_PRODUCT_MAX_SCORE,
  type ScoredProduct,
} from '../orders/review';
import { useSendReview } from '../orders/useSendReview';
import { useShopOrderByIdQuery } from '../queries/orderQueries';
import { shopSharedStyles } from '../shopSharedStyles';

const MAX_COMMENT_LENGTH = 1000;

const { flex, gap8, gap16, paddingHorizontal } = sharedLayoutStyles;

export function ShopOrderReviewScreen() {
  const { about, arvel, common, shop } = useLocale().translations;
  const { id } = useRouteParams('ShopOrderReview');
  const query = useShopOrderByIdQuery(id);
  // `isSent` also keeps the form on the screen after the order itself counts as reviewed.
  const { send, isSending, isSent } = useSendReview(id);
  // No react-hook-form: it would turn product ids with digits or dots into arrays or nested objects.
  const [scores, setScores] = useState<ReadonlyMap<string, number>>(new Map());
  const [comment, setComment] = useState('');

  const order = query.data;
  // After sending, keep the form until the closing animation ends, instead of "already reviewed".
  const hasForm = !!order && (!order.isSendFeedback || isSent);
  // Empty until the order is loaded. When a slider is released at 4, `setScores` copies the map
  // with that product id set to 4, and the next render merges it here. The copy matters: React
  // skips the update if it gets the same map again.
  const products = getScoredProducts(order?.items ?? [], scores);
  // Stays disabled after a success too, because the form remains visible while the screen closes
  // and a second press would send the review again.
  const button = {
    text: about.send,
    disabled: isSending || isSent,
    isLoading: isSending,
    // Built on press from the comment and the products of the latest render.
    onPress: () => void send(getReview(comment, products)),
  };

  return (
    <SettingSheet testID="ORDER_REVIEW" title={arvel.feedbackForm} button={hasForm ? button : undefined}>
      {hasForm ? (
        <View style={gap16}>
          <Typography accessibilityRole="header" style={styles.heading}>
            {`${shop.orderReview.rateOrder}:`}
          </Typography>
          <Sections>
            {products.map((product) => (
              <ShopOrderReviewProductScore
                key={product.productId}
                product={product}
                onScore={(score) => setScores((given) => new Map(given).set(product.productId, score))}
              />
            ))}
          </Sections>
          <Textarea
            label={shop.orderReview.reviewText}
            maxLength={MAX_COMMENT_LENGTH}
            value={comment}
            onChange={setComment}
          />
        </View>
      ) : (
        <QueryView
          query={query}
          loading={<Empty isLoading containerStyle={flex} />}
          empty={
            <Empty
              text={order ? shop.orderReview.alreadySent : common.nothingFound}
              containerStyle={[flex, paddingHorizontal]}
            />
          }
        />
      )}
    </SettingSheet>
  );
}

interface ProductScoreProps {
  /**
   * One product can cover several lines of the order, and they share a single score.
   */
  product: ScoredProduct;
  /**
   * Gets the score when the user finishes sliding, so the screen does not re-render during the
   * drag.
   */
  onScore: (score: number) => void;
}

/**
 * Lists the order lines of one product above a single slider. The slider has no visible label, so
 * it takes its accessibility label from the first line.
 */
function ShopOrderReviewProductScore({ product: { lines, value }, onScore }: ProductScoreProps) {
  const { surface } = useThemedStyles();
  return (
    <View style={[surface, shopSharedStyles.surface, gap8]}>
      {lines.map((line, index) => (
        <OrderedProduct key={index} item={line} />
      ))}
      <Slider
        accessibilityLabel={getOrderedName(lines[0])}
        max={ORDER_REVIEW_PRODUCT_MAX_SCORE}
        defaultValue={value}
        containerStyle={styles.slider}
        onSlidingComplete={onScore}
      />
    </View>
  );
}

/**
 * The styles are created after the components, which is fine because they are read only on render.
 */
const styles = StyleSheet.create({
  heading: { fontSize: 22, lineHeight: 28 },
  // Space for the thumb and its number, which extend beyond the track.
  slider: { marginTop: 16, marginBottom: 10, marginHorizontal: 16 },
});
