import { useRoute } from '@react-navigation/native';

import { useCarByIdQuery } from '@/features/cars/lsCarQueries';
import { useQueryState } from '@/services/query/useQueryState';
import { FullScreenBackLayout, type FullScreenBackLayoutProps } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useTelematicsProfileQuery } from '../queries';
import type { ZavozCarParams } from '../routeParams';

/**
 * Layout of the Zavoz screens. Unmounts its children while the unit or the car of the route is loading, so keep
 * state that must survive this in the screen, not in the children.
 */
export function TelematicsThemedLayout({
  containerStyle,
  children,
  ...layoutProps
}: FullScreenBackLayoutProps) {
  const { vin = '', carId } = (useRoute().params ?? {}) as Partial<ZavozCarParams>;
  const { secondary50BG } = useThemedStyles();
  const { paddingBottom } = useSafeAreaStyles();
  const unit = useQueryState(useTelematicsProfileQuery(vin, { enabled: !!vin }));
  const car = useCarByIdQuery(carId);
  const isLoading = unit.status === 'loading' || car.isLoading;

  return (
    <FullScreenBackLayout
      useEffectsTheme={false}
      useAnimatedScrollView
      contentContainerStyle={paddingBottom}
      {...layoutProps}
      containerStyle={[secondary50BG, containerStyle]}
    >
      {isLoading ? <Empty isLoading containerStyle={sharedLayoutStyles.flex} /> : children}
    </FullScreenBackLayout>
  );
}
