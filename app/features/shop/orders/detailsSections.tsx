/*
 * Builds the blocks of the order details: recipient, goods, delivery and payment. Each takes the
 * whole order, picks the fields it needs and puts them into a shared titled surface. Single lines
 * of text disappear when their value is missing, so the blocks need few conditions of their own.
 * Nothing is loaded or stored here, and the only presses are those on goods, which open the
 * product.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ShopOrderProductResponse, ShopOrderResponse } from '@/api/shop/orderRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { formatNumber, formattedPrice } from '@/services/utils/numberFormats';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { Sections } from '@/ui/kit/boundaries/Sections';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { getFullName } from '@/ui/text/personNames';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { OrderedProduct } from './OrderedProduct';
import { useMethodLabels } from '../checkout/methodLabels';
import { DeliveryMethodType } from '../shopEnums';
import { shopSharedStyles } from '../shopSharedStyles';

type SectionProps = { order: ShopOrderResponse };

/**
 * The title has the header role, so screen readers can treat it as a heading.
 */
function Section({ title, children }: PropsWithChildren<{ title: string }>) {
  const { surface } = useThemedStyles();
  return (
    <View style={[surface, shopSharedStyles.surface, sharedLayoutStyles.gap8]}>
      <Typography size={18} accessibilityRole="header">
        {title}
      </Typography>
      <Sections>{children}</Sections>
    </View>
  );
}

/**
 * The double negation turns an empty string into false. The bare string would otherwise be
 * rendered outside a text element, which React Native does not accept.
 */
const Fact = ({ text }: { text: string | undefined }) => !!text && <Typography size={14}>{text}</Typography>;

/**
 * The order calls the field `middleName`, but the name helper takes it as `patronymic`, so it is
 * passed on under that key next to the spread order.
 */
export function RecipientSection({ order }: SectionProps) {
  const { createOrder } = useLocale().translations.shop;
  return (
    <Section title={createOrder.recipientData}>
      <Fact text={getFullName({ ...order, patronymic: order.middleName })} />
      <Fact text={order.phone} />
      <Fact text={order.email} />
    </Section>
  );
}

export function GoodsSection({ order }: SectionProps) {
  const { createOrder } = useLocale().translations.shop;
  return (
    <Section title={createOrder.orderContent}>
      {order.items.map((item, index) => (
        // Duplicate ids: an order may list one product in two lines.
        <OrderDetailsGoodsItem key={`${item.id} ${index}`} {...item} isFirst={index === 0} />
      ))}
    </Section>
  );
}

/**
 * `isFirst` is split off so that the rest is the plain item that `OrderedProduct` expects. Each
 * row but the first draws a line above itself, so three products have two dividers and none
 * touches the title.
 */
function OrderDetailsGoodsItem({ isFirst, ...item }: ShopOrderProductResponse & { isFirst: boolean }) {
  const { secondary300BC } = useThemedStyles();
  const navigation = useAppNavigation();
  return (
    <StyledTouchableOpacity
      style={!isFirst && [styles.divided, secondary300BC]}
      onPress={() => navigation.navigate('ProductDetails', { productId: item.id })}
    >
      <OrderedProduct item={item} />
    </StyledTouchableOpacity>
  );
}

export function DeliverySection({ order: { city, delivery, deliveryPoint } }: SectionProps) {
  const { formatString, shop } = useLocale().translations;
  const { getDeliveryLabel } = useMethodLabels();
  // This return must stay below the hooks, because React needs the same hooks to run on each
  // render. Without a delivery name the whole block is left out, title included.
  if (!delivery?.name) return null;

  // A courier's address already contains the city.
  const place = [delivery.type === DeliveryMethodType.Pvz && city, deliveryPoint?.address];
  // Formatted further down only when present, so the period label does not appear without its
  // value.
  const transit = deliveryPoint?.transit;
  // With city A and address B, a pickup order shows "A, B" and other delivery types show just "B".
  // Missing parts are filtered out before joining, so no stray comma remains, and if both are
  // missing the empty result is dropped by `Fact`.
  return (
    <Section title={shop.orderDetails.target}>
      <Fact text={place.filter(Boolean).join(', ')} />
      <Fact text={getDeliveryLabel(delivery)} />
      <Fact text={transit && formatString(shop.createOrder.delivaryPeriod, transit)} />
    </Section>
  );
}

/**
 * Lists the goods total, then either the promo code or the bonuses, then the amount to pay. The
 * sums are taken from the order as they are and not calculated here, so the lines are not checked
 * against each other.
 */
export function PaymentSection({ order }: SectionProps) {
  const { formatString, shop } = useLocale().translations;
  const { createOrder, orderDetails } = shop;
  const { secondary300BC } = useThemedStyles();
  const { getPaymentLabel } = useMethodLabels();
  // A promo name takes the place of the bonuses line, so the two are not shown together. A promo
  // without a value is shown as 0%. Trimming the label and adding one space gives the same
  // distance before the code in each language.
  return (
    <Section title={createOrder.paymentMethod}>
      <Fact text={getPaymentLabel(order.payment)} />
      <Amount value={formattedPrice(order.totalPrice)}>{orderDetails.goods}</Amount>
      {order.promoName ? (
        <Amount value={`${order.promoValue ?? 0}%`}>
          {/* Only the Russian label ends with a space. */}
          {`${createOrder.promocode.name.trim()} `}
          <Typography size={14} fontWeight={700}>
            {order.promoName}
          </Typography>
        </Amount>
      ) : (
        <Amount value={formatString(createOrder.bonuses, formatNumber(order.bonuses))}>
          {orderDetails.bonuses}
        </Amount>
      )}
      <View style={[sharedLayoutStyles.rowCenterBetween, styles.divided, secondary300BC]}>
        <Typography fontWeight={600}>{orderDetails.total}</Typography>
        <Typography size={20} colorVariant="primary400">
          {formattedPrice(order.paymentAmount)}
        </Typography>
      </View>
    </Section>
  );
}

/**
 * The label may shrink and wrap, which leaves room for the value. The children may mix text with a
 * nested `Typography`, as the promo line does, because they are placed inside a text element.
 */
const Amount = ({ value, children }: PropsWithChildren<{ value: string }>) => (
  <View style={[sharedLayoutStyles.rowCenterBetween, sharedLayoutStyles.gap12]}>
    <Typography size={14} style={sharedLayoutStyles.flexShrink}>
      {children}
    </Typography>
    <Typography colorVariant="primary400">{value}</Typography>
  </View>
);

/**
 * Shared by the product rows and the total. It sets the width of the line but no colour; both uses
 * combine it with `secondary300BC`.
 */
const styles = StyleSheet.create({ divided: { marginTop: 4, paddingTop: 12, borderTopWidth: 1 } });
