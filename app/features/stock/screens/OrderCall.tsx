/*
 * Collects a name, a phone and a dealer, and asks that dealer to call the user back. `OrderCall`
 * owns the form and passes valid values to `send` from `useOrderCall`. There `orderCall` checks
 * the dealer, reports to marketing and analytics without waiting for them, and awaits the request
 * itself. The outcome is shown in a dialog, after a return to the news on success.
 */
import { useForm } from 'react-hook-form';

import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import { ChooseDealerInput } from '@/features/dealers/ChooseDealerInput';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsFormEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { SalesApi } from '@/services/backend/registry/sales';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { Refusal } from '@/services/errors/Refusal';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { ConsentField } from '@/ui/kit/forms/ConsentField';
import { LegacyController } from '@/ui/kit/forms/LegacyController';
import { NameInput } from '@/ui/kit/forms/NameInput';
import { PhoneFormInput } from '@/ui/kit/forms/PhoneFormInput';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { ScrollViewContainer } from '@/ui/kit/keyboard/ScrollViewContainer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useSend } from '@/ui/kit/requests/useSend';

import {
  getRequestMarketingBody,
  offerDealerCall,
  sendToDealer,
  TRY_LATER_TEXT,
  useRequestDialogs,
  withResponseBody,
} from '../requests/dealerRequests';

/**
 * Shown in Russian whatever language is chosen, because it doesn't come from the translations.
 */
const SENT_TEXT = 'В ближайшее время с вами свяжутся';

interface CallForm {
  name: string;
  phone: string;
  /**
   * Null until the user picks a dealer. The field is required in the form, and `orderCall` checks
   * it again.
   */
  location: ExternalDealerResponse | null;
  /**
   * Not part of the request: `orderCall` doesn't read it.
   */
  agree: boolean;
}

const defaultValues: CallForm = { name: '', phone: '', location: null, agree: false };

function useOrderCall() {
  const { userData } = useAuth();
  const { alerts } = useLocale().translations;
  const { returnTo } = useSafeNavigation();
  const { showSent, showFailed } = useRequestDialogs();

  const orderCall = async ({ name, phone, location: dealer }: CallForm) => {
    // The request identifies the dealer by this code, so the check comes before anything is sent.
    // Since the function is async, the throw becomes a rejected promise.
    if (!dealer?.code) throw new Error('The dealer has no code');
    const marketing = getRequestMarketingBody(userData, { name, phone, dealer }, { region: dealer.address });
    // Not awaited, and its failure goes to the debug log, so a marketing error can't stop the
    // user's request.
    executeMindboxOperation(MindboxOperationsEnum.OrderCallback, marketing).catch(aLogger.debugError);

    // A dealer may have several brands, and the first one is taken. With brands A and B, both the
    // analytics event and the request carry A. Without a brand neither of them is sent.
    const brand = dealer.brands?.[0]?.name;
    if (!brand) throw new Error('The dealer has no brand');
    // The dealer's code is converted once for both uses below: `'417'` becomes 417.
    const DealerPointId = Number(dealer.code);
    void trackAnalyticsEvent(AnalyticsFormEnum.OrderCall, { DealerPointId, brand });
    // The call is wrapped in a function, so it starts when `sendToDealer` runs it, not while the
    // arguments are being built.
    await sendToDealer(() =>
      SalesApi.v1AddRequestCallbackPost(brand, {
        ClientDescription: name,
        ClientPhone: phone,
        DealerPointId,
      }),
    );
  };

  return useSend(orderCall, {
    once: {
      // Calls are told apart by dealer, not by name or phone: the dealer with id 7 gives `call 7`
      // even if the user corrects the phone number.
      getKey: ({ location }) => `call ${location?.id}`,
      getWay: ({ location }) => ({ title: alerts.sentRequests.call, ...offerDealerCall(location?.phone) }),
    },
    onSuccess: () => {
      returnTo('News');
      showSent(SENT_TEXT);
    },
    // A `Refusal` carries a message that can be shown to the user as it is. Other failures,
    // including the two errors thrown above, get the general text combined with what
    // `withResponseBody` takes from the failure.
    onFailure: (failure) =>
      showFailed(failure instanceof Refusal ? failure.message : withResponseBody(TRY_LATER_TEXT, failure)),
  });
}

/** The user asks a dealer to call back. */
export function OrderCall() {
  const { arvel } = useLocale().translations;
  const { paddingBottom } = useSafeAreaStyles();
  const { send, isSending } = useOrderCall();
  // With `onChange` the fields are validated as the user edits them, and the button follows
  // `formState.isValid`. `setValue` is passed to the name and phone inputs so that they can write
  // their fields themselves.
  const { control, formState, handleSubmit, setValue } = useForm({ defaultValues, mode: 'onChange' });

  // `handleSubmit` returns a handler, hence the extra `()` in `onPress`. It validates again and
  // calls `send` only with valid values.
  return (
    <FullScreenBackLayout testID="ORDER_CALL_SCREEN" title={arvel.orderCall} useEffectsTheme={false}>
      <ScrollViewContainer isFlex contentContainerStyle={[paddingBottom, sharedLayoutStyles.gap16]}>
        <NameInput control={control} setValue={setValue} />
        <PhoneFormInput control={control} setValue={setValue} />
        <LegacyController
          showsError
          control={control}
          name="location"
          rules={requiredValidationRule}
          component={(field) => <ChooseDealerInput {...field} />}
        />
        <Spacer />
        <ConsentField control={control} name="agree" testID="AGREE_CHECKBOX" />
        <ButtonWithText
          text={arvel.sendRequest}
          isLoading={isSending}
          disabled={!formState.isValid || isSending}
          onPress={() => void handleSubmit((values) => send(values))()}
        />
      </ScrollViewContainer>
    </FullScreenBackLayout>
  );
}
