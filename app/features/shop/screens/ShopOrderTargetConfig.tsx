import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { ListStateEmpty } from '@/ui/kit/listStates/ListStateEmpty';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { takeMapRequest } from '../delivery/points/backToChooser';
import { useCityPoints } from '../delivery/points/cityPoints';
import { ShopTargetListTab } from '../delivery/points/ShopTargetListTab';
import { ShopTargetMapTab } from '../delivery/points/ShopTargetMapTab';
import { ShopTargetTabSwitcher } from '../delivery/points/ShopTargetTabSwitcher';

/** The pickup points of the draft's city, on a map and in a list; with a `target`, the details of that one. */
export function ShopOrderTargetConfig() {
  const texts = useLocale().translations.shop.createOrder;
  const { commonBackgroundOpacity70 } = useThemedStyles();
  const target = useRouteParams('ShopOrderTargetConfig')?.target;
  const { isLoading } = useCityPoints({ refetchOnMount: !target });
  const [isMapShown, setIsMapShown] = useState(!target);

  useFocusEffect(
    useCallback(() => {
      if (takeMapRequest()) setIsMapShown(true);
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
