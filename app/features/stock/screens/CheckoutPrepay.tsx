/*
 * Shows the user the booking data once more and sends it when the consent box is ticked. The route
 * params hold the finished request body: the same `data` fills the summary rows and goes to the
 * server unchanged, while the car's title, version and colour and the dealer's phone are looked up
 * by the ids inside it. `useSend` runs the request and reports back through the callbacks, which
 * either leave the screen or put a text into the local `error` state. Being signed in changes two
 * things: whether an existing booking can be looked up and which follow-up is offered.
 */
import { type ReactElement, useState } from 'react';
import { View } from 'react-native';

import { getBookedCarsQueryKey } from '@/features/shop/bookingQueries';
import { navigateTo } from '@/navigation/navigationRef';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { PaymentsApi } from '@/services/backend/registry/payments';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { makeOnce } from '@/services/query/makeOnce';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { PlainDivider } from '@/ui/kit/cards/PlainDivider';
import { AgreeWithTermsCheckbox } from '@/ui/kit/choices/AgreeWithTermsCheckbox';
import { ErrorMessage } from '@/ui/kit/forms/ErrorMessage';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';

import { fetchOwnBooking } from '../booked/ownBooking';
import { useStockCar } from '../booking/useStockCar';
import { ColorInfo } from '../car/ColorInfo';
import { useRudeDealershipsQuery } from '../queries/dealershipQueries';
import { stockKeysEnum } from '../queries/keys';
import { offerDealerCall } from '../requests/dealerRequests';

/** The second step of a booking: shows the data and sends it. The payment page is not opened. */
export function CheckoutPrepay() {
  const {
    alerts,
    car: carTexts,
    carStock,
    checkout,
    errorBoundary,
    formatString,
    profile,
    request,
    shop,
  } = useLocale().translations;
  const navigation = useAppNavigation();
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const { isAuth } = useAuth();
  const { whenFocused } = useSafeNavigation();
  const showSuccess = useSuccessToast();
  const { data } = useRouteParams('CheckoutPrepay');
  const { brandName, title, version, exterior } = useStockCar(data.vehicle_id);
  // Undefined until the list has loaded or when no id matches. The summary doesn't need it,
  // because the dealer's name and address come from `data`; it is used for the phone number
  // offered to guests.
  const dealership = useRudeDealershipsQuery(brandName).data?.find(({ id }) => id === data.dealership_id);
  const [hasAgreed, setHasAgreed] = useState(false);
  const [error, setError] = useState('');

  const { send: book, isSending } = useSend(
    () => {
      // Removes the message of the previous attempt, so an old failure isn't shown while a new
      // request is running.
      setError('');
      // A signed-in user's existing booking of this car can be looked up through the second
      // function. `fetchOwnBooking` may give null, which `??` turns into undefined. For a guest
      // the function itself is left out.
      return makeOnce<unknown>(
        () => PaymentsApi.bookingRequestPayServiceApiV1MobileFormsBookingRequestPost(data),
        // Guests have no list of bookings.
        isAuth ? async () => (await fetchOwnBooking(data.vehicle_id)) ?? undefined : undefined,
      );
    },
    {
      once: {
        // The key holds the car's id, so vehicle 42 gives `booking 42` and bookings of two
        // different cars don't share a key.
        getKey: () => `booking ${data.vehicle_id}`,
        // Signed-in users get a link to their bookings, and guests get the dealer's phone instead.
        // The inner `find` skips contacts without a number: if the first contact has no phone and
        // the second has one, the second is used.
        getWay: () => ({
          title: formatString(alerts.sentRequests.booking, title),
          ...(isAuth
            ? { hyperText: carStock.myBooking, onHyperTextPress: () => navigateTo('BookingCarsList') }
            : offerDealerCall(dealership?.contacts?.find(({ phone }) => phone)?.phone)),
        }),
      },
      refreshes: [[stockKeysEnum.vehiclesAll], getBookedCarsQueryKey()],
      onSuccess: () => {
        // The toast is outside `whenFocused`, so it is requested even if the user has moved on;
        // only the closing of screens depends on focus.
        showSuccess(request.success.title);
        // Also closes the form below this screen.
        whenFocused(() => navigation.pop(2));
      },
      onFailure: (cause) => {
        // The original failure travels as `cause`, so the log keeps its details under one constant
        // message.
        aLogger.error(new Error('Error on trying book car', { cause }));
        setError(`${errorBoundary.title}\n${getFailureText(cause)}`);
      },
    },
  );

  // The equipment label is a template, filled here with an empty string because the version name
  // has its own place as the row's value. `!!data.promo` drops the row for an empty or missing
  // code. The button stays disabled while sending, which blocks a second tap.
  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      testID="CHECKOUT_PREPAY"
      title={checkout.title}
      contentContainerStyle={[paddingBottomHorizontalGrow, sharedLayoutStyles.gap12, sharedLayoutStyles.pt16]}
    >
      <SummaryRow
        label={profile.fullName}
        value={[data.last_name, data.first_name, data.patronymic].join(' ')}
      />
      <SummaryRow label={checkout.city} value={data.region} />
      <SummaryRow label={checkout.dealership} value={data.dealership} />
      <SummaryRow label={checkout.dealershipAddress} value={data.dealership_address} />
      <SummaryRow label={profile.phone} value={data.phone} />
      <SummaryRow label={profile.email} value={data.email} />
      <SummaryRow label={checkout.car} value={title} />
      <SummaryRow label={formatString(carStock.equipment, '')} value={version?.name ?? ''} />
      <SummaryRow
        label={carTexts.color}
        value={<ColorInfo color={exterior?.color}>{exterior?.name}</ColorInfo>}
      />
      {!!data.promo && (
        <SummaryRow label={`${shop.createOrder.promocode.name.trim()} A-people`} value={data.promo} />
      )}
      <Spacer />
      <ErrorMessage message={error} />
      <AgreeWithTermsCheckbox isChecked={hasAgreed} onPress={setHasAgreed} />
      <ButtonWithText
        text={carStock.book}
        isLoading={isSending}
        disabled={!hasAgreed || isSending}
        onPress={() => void book()}
      />
    </FullScreenBackLayout>
  );
}

/**
 * React Native doesn't allow bare text inside a `View`, so a string is wrapped in `Typography`. An
 * element, such as the colour row's `ColorInfo`, is rendered as it is.
 */
function SummaryRow({ label, value }: { label: string; value: string | ReactElement }) {
  return (
    <View>
      <Typography size={12} colorVariant="SecondaryText">
        {label}
      </Typography>
      {typeof value === 'string' ? <Typography>{value}</Typography> : value}
      <PlainDivider style={sharedLayoutStyles.mt8} />
    </View>
  );
}
