/*
 * Finds an address by city, street and house and stores the chosen suggestion in the order info.
 * Each change restarts a delay, after which the three fields are joined into one search text. That
 * text drives the query and the list of suggestions. The form is never submitted: it only holds
 * the typed parts.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard, StyleSheet } from 'react-native';
import { useDebouncedCallback } from 'use-debounce';

import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { FormField } from '@/ui/kit/forms/FormField';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { withAddress } from '../delivery/deliveryChoices';
import { useShopOrderInfo } from '../draft/useShopOrderInfo';
import { type AddressSuggestion, useAddressQuery } from '../queries/addressQuery';

/**
 * The search waits for this pause in typing, so that not every letter causes a request.
 */
const SEARCH_DEBOUNCE_MS = 1000;

/** Only a suggested address can be saved. Typed text is just the search query. */
export function ShopOrderUserAddress() {
  const { currentLocale, translations } = useLocale();
  const texts = translations.shop.createOrder;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const { close } = useSafeNavigation();
  const { info, setInfo } = useShopOrderInfo();
  // The empty defaults cover an order without an address as well as an address that lacks some
  // part.
  const { city = '', street = '', house = '' } = info.address ?? {};
  // A stored address fills the fields but starts no search, since only a change of a field does
  // that.
  const { control, getValues } = useForm({ defaultValues: { city, street, house }, mode: 'onTouched' });

  // The text of the current search, not of the fields. An empty string means no search: the query
  // is disabled and the list is hidden.
  const [searchAddress, setSearchAddress] = useState('');
  const suggestions = useAddressQuery(searchAddress, currentLocale, { enabled: !!searchAddress });
  const searchDebounced = useDebouncedCallback(() => {
    // Read when the delay ends, so the search uses the latest text of all three fields, whichever
    // was changed last.
    const parts = getValues(['city', 'street', 'house']);
    // All parts are needed: 'Tula', 'Lenina' and '5' give 'Tula Lenina 5', but with an empty house
    // the search text is cleared and the old suggestions disappear.
    setSearchAddress(parts.every(Boolean) ? parts.join(' ') : '');
  }, SEARCH_DEBOUNCE_MS);

  const choose = (address: AddressSuggestion) => {
    // Hides the keyboard first, so it does not stay open over the previous screen.
    Keyboard.dismiss();
    // `withAddress` works on the current info, not on the copy from the last render.
    setInfo((current) => withAddress(current, address));
    close();
  };

  // Common to the three fields. `as const` keeps literal types such as 'search', which the input
  // props need instead of a plain string.
  const field = {
    control,
    hasStar: true,
    rules: requiredValidationRule,
    returnKeyType: 'search',
    autoCapitalize: 'sentences',
    // The wrapper drops the arguments of the event, because the search reads the form itself.
    onChange: () => searchDebounced(),
    // The search key skips the rest of the delay. It does nothing if no search is waiting.
    onSubmitEditing: () => searchDebounced.flush(),
  } as const;

  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      title={texts.recipientAddress}
      testID="ORDER_ADDRESS"
      contentContainerStyle={paddingBottomLayoutTopHorizontal}
    >
      <FormField {...field} name="city" label={texts.recipientCityLabel} testID="CITY_INPUT" />
      <FormField {...field} name="street" label={texts.recipientStreetLabel} testID="STREET_INPUT" />
      <FormField {...field} name="house" label={texts.recipientHouseLabel} testID="HOUSE_INPUT" />
      {!!searchAddress && (
        <QueryView
          isCompact
          query={suggestions}
          loading={listStateLoader}
          empty={
            <Typography colorVariant="SecondaryText" textAlign="center" style={sharedLayoutStyles.mv16}>
              {translations.common.nothingFound}
            </Typography>
          }
        >
          {(found) =>
            found.map((address) => (
              <Suggestion key={address.full} text={address.full} onPress={() => choose(address)} />
            ))
          }
        </QueryView>
      )}
    </FullScreenBackLayout>
  );
}

/**
 * Shows one found address. The text takes the remaining width, so a long address wraps beside the
 * icon.
 */
function Suggestion({ text, onPress }: { text: string; onPress: () => void }) {
  const { secondary300BC } = useThemedStyles();
  return (
    <StyledTouchableOpacity
      style={[sharedLayoutStyles.rowCenter, styles.suggestion, secondary300BC]}
      onPress={onPress}
    >
      <Typography icon={IconEnum.Location} size={20} colorVariant="primary400" />
      <Typography style={sharedLayoutStyles.flex}>{text}</Typography>
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({ suggestion: { gap: 12, paddingVertical: 16, borderBottomWidth: 1 } });
