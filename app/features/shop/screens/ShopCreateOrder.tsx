import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { CheckboxWithLink } from '@/ui/kit/choices/CheckboxWithLink';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';
import { PressableRun } from '@/ui/text/PressableRun';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { BonusCard } from '../checkout/BonusCard';
import {
  AddressCard,
  DeliveryCard,
  OrderContentCard,
  PaymentCard,
  RecipientCard,
} from '../checkout/draftCards';
import { getOrderRequest } from '../checkout/orderRequest';
import { getOrderSums } from '../checkout/orderSums';
import { ShopOrderPromocode, useOrderPromo } from '../checkout/ShopOrderPromocode';
import { type NextStep, useOrderPlacing } from '../checkout/useOrderPlacing';
import { usePricedCart } from '../checkout/usePricedCart';
import { useShopOrderInfo } from '../draft/useShopOrderInfo';
import { ShopPrevPriceText } from '../ShopPrevPriceText';
import { shopStaticLinks } from '../shopStaticLinks';

/** After an order request that ends while the checkout is open, replaces it with the next screen. */
function useNextStep() {
  const navigation = useAppNavigation();
  const { returnTo } = useSafeNavigation();
  const isFocused = useIsFocused();
  const { nextStep, clearNextStep } = useOrderPlacing();
  const [earlierStep] = useState(nextStep);

  const openNextStep = useEffectEvent((step: NextStep) => {
    clearNextStep();
    if (step.params) navigation.replace(step.screen, step.params);
    else returnTo(step.screen);
  });
  useEffect(() => {
    if (isFocused && nextStep && nextStep !== earlierStep) openNextStep(nextStep);
  }, [isFocused, nextStep, earlierStep]);
}

/** The checkout screen. */
export function ShopCreateOrder() {
  const { shop } = useLocale().translations;
  const { offer, policy, ...texts } = shop.createOrder;
  const { secondary200 } = useAppTheme();
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { navigate } = useAppNavigation();
  const { info } = useShopOrderInfo();
  const { cartId, lines, draft, costRequest, deliveryPrice, state } = usePricedCart(info);
  const code = useOrderPromo(useAuth().userData?.ext.phone || info.recipient?.phone);
  const [hasConsent, setHasConsent] = useState(false);
  const { isPlacing, place } = useOrderPlacing();
  useNextStep();

  const { bonusCap, discount, gross, total } = getOrderSums(lines ?? [], code.promo, deliveryPrice);
  const isTotalFinal = state.status === 'ready' && !code.fieldProps.isChecking;
  const body = getOrderRequest(info, draft, { cartId, deliveryPrice, promoCode: code.promo?.coupon });
  const canPay = !!body && !!lines?.length && isTotalFinal && hasConsent;
  const promo = code.promo ? { phone: code.phone, response: code.promo } : undefined;
  const cardProps = { info, draft };

  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      title={texts.title}
      testID="CREATE_ORDER_SCREEN"
      contentContainerStyle={[paddingBottomHorizontal, styles.page]}
    >
      <RecipientCard {...cardProps} />
      <AddressCard {...cardProps} />
      <OrderContentCard lines={lines} promo={code.promo} />
      {!draft.isCertificatesOnly && (
        <DeliveryCard {...cardProps} price={deliveryPrice} isPricing={state.status === 'loading'} />
      )}
      <PaymentCard {...cardProps} />
      {bonusCap > 0 && <BonusCard cap={bonusCap} />}
      <LinkedLine text={policy.bonusesText} link={policy.bonusesHyperText} url={shopStaticLinks.bonuses} />
      <ShopOrderPromocode {...code} />
      <Spacer />

      <CheckboxWithLink
        isChecked={hasConsent}
        size={14}
        text={offer.defaultText}
        link={offer.offerHyperText}
        linkColorVariant="primary300"
        onPress={setHasConsent}
        onLinkPress={() => navigate('WebViewModal', { url: shopStaticLinks.offer })}
      />
      <LinkedLine
        size={12}
        testID="TOTAL_PRICE"
        text={policy.defaultText}
        link={policy.offerHyperText}
        url={shopStaticLinks.policy}
      />
      <QueryFailure isCompact state={state} />
      <View style={[sharedLayoutStyles.rowBetween, styles.sum, { borderTopColor: secondary200 }]}>
        <Typography>{shop.sum}</Typography>
        <Typography
          aria-live="polite"
          fontWeight={700}
          textAlign="right"
          colorVariant={isTotalFinal ? 'PrimaryText' : 'SecondaryText'}
          testID="ORDER_TOTAL"
          style={styles.total}
        >
          {discount > 0 && <ShopPrevPriceText value={gross} />}
          {lines ? formattedPrice(total) : '—'}
        </Typography>
      </View>
      <ButtonWithText
        text={texts.pay}
        testID="PAY_BUTTON"
        disabled={!canPay || isPlacing}
        isLoading={isPlacing}
        onPress={() => body && lines && void place({ body, lines, costRequest, promo, total })}
      />
    </FullScreenBackLayout>
  );
}

function LinkedLine({
  text,
  link,
  url,
  ...textProps
}: TypographyProps & { text: string; link: string; url: string }) {
  const navigation = useAppNavigation();
  return (
    <Typography size={14} {...textProps}>
      {text}
      <PressableRun colorVariant="primary300" onPress={() => navigation.navigate('WebViewModal', { url })}>
        {link}
      </PressableRun>
    </Typography>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingTop: 10 },
  sum: { alignItems: 'baseline', gap: 12, paddingTop: 12, borderTopWidth: 1 },
  total: { flexShrink: 1, fontSize: 22, lineHeight: 28 },
});
