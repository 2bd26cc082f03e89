import { type ReactElement, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

import { isWebAddress } from '@/navigation/openLink';
import { useLocale } from '@/services/locale/useLocale';
import { ActionCallbackModal } from '@/ui/kit/actionModal/ActionCallbackModal';
import { useLocalActionCallback } from '@/ui/kit/actionModal/useLocalActionCallback';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout, type FullScreenBackLayoutProps } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';

import { WebPage } from '../WebPage';
import type { PaymentOutcome } from './createPaymentWatcher';

export interface PaymentPageProps extends Pick<FullScreenBackLayoutProps, 'colorVariant'> {
  url: string;
  topBar: ReactElement;
  /**
   * Called with every URL that the page opens, also the first one. `usePayment` returns this and the next two props.
   */
  onAddress: (address: string) => void;
  /** The provider has reported a success that the backend has not confirmed yet. */
  isChecking: boolean;
  /** Each new object opens the dialog once, so keep its identity between renders. */
  outcome?: PaymentOutcome;
  /** The texts of the dialog; by default those of an order. */
  texts?: Record<'success' | 'error', { title: string; text: string }>;
  /** Called when the user taps the dialog's button. Closing the dialog in another way leaves the page open. */
  onDone: (outcome: PaymentOutcome) => void;
}

export function PaymentPage({
  url,
  topBar,
  onAddress,
  isChecking,
  outcome,
  texts,
  onDone,
  colorVariant,
}: PaymentPageProps) {
  const { common, shop } = useLocale().translations;
  const resultTexts = texts ?? shop.createOrder.paymentResult;
  const { isVisible, options, showModal } = useLocalActionCallback();

  const showOutcome = useEffectEvent((shown: PaymentOutcome) => {
    const variant = shown.isPaid ? 'success' : 'error';
    void showModal({
      ...resultTexts[variant],
      variant,
      buttonText: common.back,
      onClose: () => onDone(shown),
    });
  });
  useEffect(() => {
    if (outcome) showOutcome(outcome);
  }, [outcome]);

  const lastAddress = useRef<string>(undefined);
  const report = (address: string) => {
    if (address === lastAddress.current) return;
    lastAddress.current = address;
    onAddress(address);
  };

  return (
    <FullScreenBackLayout
      withSafeAreaBottom
      useEffectsTheme={false}
      colorVariant={colorVariant}
      renderTopBar={topBar}
      testID="PAYMENT_PAGE"
    >
      {isChecking && (
        <View role="status" style={[sharedLayoutStyles.rowCenter, styles.check]}>
          <ActivityIndicator size={20} />
          <Typography size={14} style={sharedLayoutStyles.flexShrink}>
            {shop.createOrder.paymentResult.checking}
          </Typography>
        </View>
      )}
      {isWebAddress(url) ? (
        <KeyboardAvoidingView behavior="padding" style={sharedLayoutStyles.flex}>
          <WebPage
            url={url}
            isBouncing={false}
            isLoadingShown
            style={sharedLayoutStyles.flex}
            onStateChange={(state) => report(state.url)}
            // On Android, a redirect may not trigger `onStateChange`.
            onLoadProgress={(state) => state.progress === 1 && report(state.url)}
          />
        </KeyboardAvoidingView>
      ) : (
        <LoadFailure text={`${resultTexts.error.title}\n${resultTexts.error.text}`} />
      )}
      <ActionCallbackModal {...options} isVisible={isVisible} />
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({ check: { gap: 10, paddingHorizontal: 16, paddingVertical: 12 } });
