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
  /** The dealers that can be chosen. All by default. */
  dealers?: readonly DealerMapPoint[];
  /** The map only shows this brand. A dealer of another brand is cleared until the brand changes back. */
  brand?: BrandConfigEnum | null;
  hideHeaderOnMap?: boolean;
}

/** The user chooses the dealer on the map, which returns `dealerPointId` to the form's route: it must accept it. */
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

  const applyChosenDealer = useEffectEvent(() => {
    const dealer = findDealer(list, params?.dealerPointId);
    if (dealer && dealer !== value) change(dealer);
  });
  // If the user chooses the same dealer again, `dealerPointId` stays the same, but `params` is a new object.
  useEffect(() => onNextFrame(() => applyChosenDealer()), [list, params]);

  const [foreignDealer, setForeignDealer] = useState<DealerValue>();
  const checkBrand = useEffectEvent(() => {
    if (!brand) return;
    if (value && !servesBrand(value, brand)) {
      setForeignDealer(value);
      change(null);
    } else if (!value && foreignDealer && servesBrand(foreignDealer, brand)) change(foreignDealer);
  });
  useEffect(() => onNextFrame(() => checkBrand()), [brand]);
  const foreignText =
    !value && brand && foreignDealer && !servesBrand(foreignDealer, brand)
      ? formatString(carService.foreignDealer, getDealerName(foreignDealer), brand)
      : undefined;

  const openMap = async () => {
    // Without the list, a dealer who is chosen on the map could not be found.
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

/** Waits until the form's own effects have run, because they may preselect a dealer. Returns a cancel function. */
function onNextFrame(task: () => void): () => void {
  const frame = requestAnimationFrame(task);
  return () => cancelAnimationFrame(frame);
}
