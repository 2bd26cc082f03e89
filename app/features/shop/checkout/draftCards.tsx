import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ShopCartProductResponse } from '@/api/shop/cartRecords';
import type { ShopPromoCodeResponse } from '@/api/shop/deliveryRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { decodeHtml } from '@/ui/text/decodeHtml';
import { getFullName } from '@/ui/text/personNames';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { DiscountBadge, QuantityBadge } from './badges';
import { useMethodLabels } from './methodLabels';
import type { DraftState } from './orderRequest';
import { isDiscounted } from './orderSums';
import { getFullAddress, type ShopOrderInfo } from '../draft/shopOrderInfo';
import { shopSharedStyles } from '../shopSharedStyles';

interface SettingCardProps extends PropsWithChildren {
  title: string;
  route:
    | 'ShopOrderRecipientConfig'
    | 'ShopOrderUserAddress'
    | 'ShopOrderDeliveryMethod'
    | 'ShopOrderPaymentMethodConfig';
  isIncomplete: boolean;
  isDisabled?: boolean;
}

function SettingCard({ title, route, isIncomplete, isDisabled = false, children }: SettingCardProps) {
  const { altBackground, red300SC, surface } = useThemedStyles();
  const navigation = useAppNavigation();
  return (
    <StyledTouchableOpacity disabled={isDisabled} onPress={() => navigation.navigate(route)}>
      <View
        style={[
          surface,
          shopSharedStyles.surface,
          sharedLayoutStyles.gap8,
          isIncomplete && red300SC,
          isDisabled && [altBackground, styles.disabled],
        ]}
      >
        <View style={sharedLayoutStyles.rowCenterBetween}>
          <Typography>{title}</Typography>
          <Typography icon={IconEnum.ArrowRight} size={20} />
        </View>
        {children}
      </View>
    </StyledTouchableOpacity>
  );
}

const Value = ({ children }: { children: string }) => <Typography size={14}>{children}</Typography>;

const Note = ({ children }: { children: string }) => (
  <Typography size={12} colorVariant="SecondaryText">
    {children}
  </Typography>
);

type DraftCardProps = { info: ShopOrderInfo; draft: DraftState };

export function RecipientCard({ info: { recipient }, draft }: DraftCardProps) {
  const { common, shop } = useLocale().translations;
  const facts = recipient ? [getFullName(recipient), recipient.phone, recipient.email].filter(Boolean) : [];
  return (
    <SettingCard
      title={shop.createOrder.recipientData}
      route="ShopOrderRecipientConfig"
      isIncomplete={!!recipient && !draft.hasRecipient}
    >
      {facts.map((fact) => (
        <Value key={fact}>{fact}</Value>
      ))}
      {recipient?.isAutoLoaded && <Note>{shop.createOrder.recipientHint}</Note>}
      {!recipient && <Note>{common.notFilled}</Note>}
    </SettingCard>
  );
}

export function AddressCard({ info, draft }: DraftCardProps) {
  const texts = useLocale().translations.shop.createOrder;
  return (
    <SettingCard title={texts.recipientAddress} route="ShopOrderUserAddress" isIncomplete={!draft.hasAddress}>
      <Note>{getFullAddress(info) || texts.needAddress}</Note>
    </SettingCard>
  );
}

/** Shows no price while it is unknown, because 0 would read as "Free". */
export function DeliveryCard({
  info: { delivery },
  draft,
  price,
  isPricing,
}: DraftCardProps & { price?: number; isPricing: boolean }) {
  const { common, shop } = useLocale().translations;
  const { getDeliveryLabel } = useMethodLabels();
  return (
    <SettingCard
      title={shop.createOrder.delivery}
      route="ShopOrderDeliveryMethod"
      isIncomplete={!draft.hasDelivery}
      isDisabled={!draft.hasAddress}
    >
      {delivery ? <Value>{getDeliveryLabel(delivery)}</Value> : <Note>{common.notSelected}</Note>}
      {price !== undefined && <Value>{price ? formattedPrice(price) : shop.createOrder.free}</Value>}
      {price === undefined && isPricing && draft.hasDelivery && (
        <ActivityIndicator size={18} colorVariant="primary400" style={styles.spinner} />
      )}
      {delivery && !draft.hasDelivery && <Note>{shop.createOrder.calculateCostSelectTarget}</Note>}
    </SettingCard>
  );
}

export function PaymentCard({ info: { payment }, draft }: DraftCardProps) {
  const { common, shop } = useLocale().translations;
  const { getPaymentLabel } = useMethodLabels();
  return (
    <SettingCard
      title={shop.createOrder.paymentMethod}
      route="ShopOrderPaymentMethodConfig"
      isIncomplete={!draft.hasPayment}
      isDisabled={!draft.hasDelivery}
    >
      {payment ? <Value>{getPaymentLabel(payment)}</Value> : <Note>{common.notSelected}</Note>}
    </SettingCard>
  );
}

export function OrderContentCard({
  lines,
  promo,
}: {
  lines?: readonly ShopCartProductResponse[];
  promo: ShopPromoCodeResponse | null;
}) {
  const { shop } = useLocale().translations;
  const { surface } = useThemedStyles();
  return (
    <View style={[surface, shopSharedStyles.surface, sharedLayoutStyles.gap8]}>
      <Typography>{shop.createOrder.orderContent}</Typography>
      <View style={styles.pictures}>
        {lines?.length === 0 && <Note>{shop.cartIsEmpty}</Note>}
        {lines?.map((line) => (
          <ResizableImage
            key={line.id}
            file={line.product.mainPhoto}
            alt={decodeHtml(line.product.name)}
            contentFit="contain"
            style={styles.picture}
          >
            <QuantityBadge quantity={line.count} />
            {promo && isDiscounted(line, promo) && <DiscountBadge discount={promo.discountValue} />}
          </ResizableImage>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.7 },
  spinner: { alignSelf: 'flex-start' },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 2 },
  picture: { width: 70, height: 70, borderRadius: 8 },
});
