/*
 * Switches between the two tabs and covers them with a translucent loader while the points are
 * loading. The selected tab is local state: the route parameter sets its first value, the switcher
 * changes it, and a map request found on focus forces the map.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { ListStateEmpty } from '@/ui/kit/listStates/ListStateEmpty';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useCityPoints } from '../delivery/points/cityPoints';
import { readMapRequest } from '../delivery/points/returnToPoints';
import { ShopTargetListTab } from '../delivery/points/ShopTargetListTab';
import { ShopTargetMapTab } from '../delivery/points/ShopTargetMapTab';
import { ShopTargetTabSwitcher } from '../delivery/points/ShopTargetTabSwitcher';

/** Shows pickup points on a map and in a list. With the `target` parameter, shows the details of that point. */
export function ShopOrderTargetConfig() {
  const texts = useLocale().translations.shop.createOrder;
  const { commonBackgroundOpacity70 } = useThemedStyles();
  const target = useRouteParams('ShopOrderTargetConfig')?.target;
  // Opening the details of one point does not refetch the points on mount.
  const { isLoading } = useCityPoints({ refetchOnMount: !target });
  // Starts with the list if a point is given, otherwise with the map. Later changes of the
  // parameter do not switch the tab.
  const [isMapShown, setIsMapShown] = useState(!target);

  // `useCallback` keeps the effect stable, otherwise it would run again after each render.
  useFocusEffect(
    useCallback(() => {
      // Checked on every focus, since the screen can stay mounted beneath another one. Without a
      // request the current tab stays.
      if (readMapRequest()) setIsMapShown(true);
    }, []),
  );

  return (
    <FullScreenBackLayout title={texts.target} useEffectsTheme={false} testID="ORDER_TARGET">
      <ShopTargetTabSwitcher isMapShown={isMapShown} setIsMapShown={setIsMapShown} />
      {isMapShown ? <ShopTargetMapTab /> : <ShopTargetListTab />}
      {isLoading && (
        <ListStateEmpty loading containerStyle={[StyleSheet.absoluteFill, commonBackgroundOpacity70]} />
      )}
    </FullScreenBackLayout>
  );
}
