import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import type { RouteId } from '@/navigation/routeId';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useNavigationPersistence } from '@/navigation/useNavigationPersistence';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import type { InputBaseProps } from '@/ui/kit/forms/fieldTypes';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { TextField } from '@/ui/kit/forms/TextField';
import { IconEnum } from '@/ui/theme/icons';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import type { DealerMapPoint } from './points/DealerMapPoint';
import { findDealer, getDealerName, servesBrand } from './points/externalDealers';
import { useExternalDealerPointsListQuery } from './queries';

type DealerValue = ExternalDealerResponse | null | undefined;

export interface ChooseDealerInputProps extends Omit<
  InputBaseProps<DealerValue>,
  'renderControl' | 'getHasValue'
> {
  /** The dealers that the form accepts; all of them by default. */
  dealers?: readonly DealerMapPoint[];
  /** The map shows this brand alone, and a dealer that does not serve it is taken out until the brand changes back. */
  brand?: BrandConfigEnum | null;
  hideHeaderOnMap?: boolean;
}

/** A form's dealer, picked on the map. The form's route must take `dealerPointId`, in which the pick comes back. */
export function ChooseDealerInput({ dealers, brand, hideHeaderOnMap, ...field }: ChooseDealerInputProps) {
  const { carService, formatString } = useLocale().translations;
  const navigation = useAppNavigation();
  const route = useRoute();
  const { saveNavigationState } = useNavigationPersistence();
  const allDealers = useExternalDealerPointsListQuery(undefined, { enabled: !dealers });
  const list = dealers ?? allDealers.data;
  const { label = carService.dealer, value, isDisabled, onChange, onBlur } = field;
  const params: { dealerPointId?: RouteId } | undefined = route.params;

  const change = (dealer: DealerValue) => {
    onChange?.(dealer);
    onBlur?.(dealer);
  };

  const takePick = useEffectEvent(() => {
    const dealer = findDealer(list, params?.dealerPointId);
    if (dealer && dealer !== value) change(dealer);
  });
  // The id stays on the route, so only new parameters tell that the same dealer was picked again.
  useEffect(() => onNextFrame(() => takePick()), [list, params]);

  const [foreignDealer, setForeignDealer] = useState<DealerValue>();
  const followBrand = useEffectEvent(() => {
    if (!brand) return;
    if (value && !servesBrand(value, brand)) {
      setForeignDealer(value);
      change(null);
    } else if (!value && foreignDealer && servesBrand(foreignDealer, brand)) change(foreignDealer);
  });
  useEffect(() => onNextFrame(() => followBrand()), [brand]);
  const foreignText =
    !value && brand && foreignDealer && !servesBrand(foreignDealer, brand)
      ? formatString(carService.foreignDealer, getDealerName(foreignDealer), brand)
      : undefined;

  const openMap = async () => {
    // Without the list no pick could be taken.
    if (!list && allDealers.isError) void allDealers.refetch();
    await saveNavigationState();
    navigation.navigate('DealersMap', {
      backPickerToScreen: route.name,
      additionalParams: { ...params },
      ...(hideHeaderOnMap && { hideHeader: true }),
      ...(brand && { brandFilter: brand }),
    });
  };

  return (
    <InputBase<DealerValue>
      icon={IconEnum.Location}
      {...field}
      error={foreignText ?? field.error}
      label={label}
      renderControl={({ value: dealer, onChange: _, ...control }) => (
        <View>
          <TextField
            {...control}
            aria-hidden
            editable={false}
            tabIndex={-1}
            testID="DEALER_INPUT"
            value={dealer?.name ?? ''}
          />
          <StyledTouchableOpacity
            accessibilityHint={control.accessibilityHint}
            accessibilityLabel={[label, dealer?.name].filter(Boolean).join(', ')}
            disabled={isDisabled}
            style={StyleSheet.absoluteFill}
            onPress={() => void openMap()}
          />
        </View>
      )}
    />
  );
}

/** By then the form has run its own effects, which may preset the field. Gives the way to call it off. */
function onNextFrame(task: () => void): () => void {
  const frame = requestAnimationFrame(task);
  return () => cancelAnimationFrame(frame);
}
