/*
 * Remote control of one car: the route's VIN gives the profile, the profile gives the unit id, and
 * the id is handed to the sections, which get their own data with it. Four queries are merged into
 * one load status that decides between a loader and the sections. While the screen has focus, its
 * unit is registered as the open one with the commands controller. Scroll offset and animation
 * range are shared values that connect the scroll handler with the parts that move.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { getCarName } from '@/features/cars/getCarName';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { HEADER_BUTTON_DIM } from '@/ui/kit/buttons/HeaderButton';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { ZavozCarState } from '../carState/ZavozCarState';
import { useZavozTelematicsCommandsController } from '../commands/controller/useZavozTelematicsCommandsController';
import { useTelematicsAvailableCommandsQuery } from '../commands/queries';
import { TelematicsThemedLayout } from '../frame/TelematicsThemedLayout';
import { useUnitCar } from '../frame/useUnitCar';
import { ZavozMainIndicators } from '../indicators/ZavozMainIndicators';
import { ZavozTelematicsIndicatorSection } from '../indicators/ZavozTelematicsIndicatorSection';
import { ZavozTelematicsMapSection } from '../location/ZavozTelematicsMapSection';
import { ServiceAvailabilityProvider } from '../offline/serviceAvailability';
import { ZavozTelematicsOfflineModeProvider } from '../offline/ZavozTelematicsOfflineModeProvider';
import { useTelematicsProfileQuery, useTelematicsProfilesQuery, useTelematicsStateQuery } from '../queries';
import { ZavozEventsHeaderButton } from '../remoteControl/ZavozEventsHeaderButton';
import { ZavozTelematicsButtonsSection } from '../remoteControl/ZavozTelematicsButtonsSection';
import { ZavozTelematicsCommandsSection } from '../remoteControl/ZavozTelematicsCommandsSection';
import { ZavozTelematicsFloatingButtons } from '../remoteControl/ZavozTelematicsFloatingButtons';
import { ZavozTelematicsTariffsSection } from '../tariffs/ZavozTelematicsTariffsSection';

/** The sections subscribe to the values themselves, so a status message does not re-render the whole screen. */
const selectNothing = () => null;

/**
 * The floating buttons stand next to the layout, not inside it, so they do not scroll with the
 * content. For that reason the service availability provider wraps both, while the offline mode
 * provider covers only the scrolled content.
 */
export function ZavozTelematicsRemoteControl() {
  const params = useRouteParams('ZavozTelematicsRemoteControl');
  const { isLight } = useAppTheme();
  const { setOpenTelematicsUnitId } = useZavozTelematicsCommandsController();
  const car = useUnitCar(params);
  // `ZavozTelematicsStateProvider` provides the state of the units in this list.
  const units = useTelematicsProfilesQuery();
  const unit = useTelematicsProfileQuery(params.vin);
  // Falsy until the profile is loaded. The state query, the focus effect and the top bar all check
  // for that before they use the id.
  const unitId = unit.data?.id ?? '';
  const commands = useTelematicsAvailableCommandsQuery(unitId);
  const state = useTelematicsStateQuery(unitId, { enabled: !!unitId, select: selectNothing });
  // The queries depend on each other: commands and state need the id from the profile. Merging
  // them gives one status for the screen and one `retry` for the error block.
  const { status, failure, retry } = useQueryState(units, unit, commands, state);
  // Only this status hides the sections. After a failure they are still drawn, below a compact
  // error with a retry, so data that did load remains visible.
  const isLoading = status === 'loading';

  const scrollOffsetSV = useSharedValue(0);
  // 250 is only the initial value. `ZavozMainIndicators` receives this same shared value as
  // `blockHeightSV`, while the car state and the floating buttons get it under its own name, so a
  // value written by one of them is seen by the others.
  const carAnimationRangeSV = useSharedValue(250);
  // Runs on the UI thread and writes to a shared value, so scrolling causes no React render. It
  // relies on the animated scroll view of the layout, which is why `useAnimatedScrollView` is not
  // switched off here as it is on the map and tariff list screens.
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollOffsetSV.set(contentOffset.y));
  const scrolling = { scrollOffsetSV, carAnimationRangeSV };

  useFocusEffect(
    useCallback(() => {
      // Until the id is known there is nothing to register. When it arrives, the memoised callback
      // changes and the effect runs again. Without `useCallback` it would unregister and register
      // the unit on every render.
      if (!unitId) return undefined;
      setOpenTelematicsUnitId(unitId);
      // Runs when the screen loses focus or unmounts, and before the effect runs for another id. A
      // change from unit A to unit B therefore sets A, null, B in that order.
      return () => setOpenTelematicsUnitId(null);
    }, [unitId, setOpenTelematicsUnitId]),
  );

  return (
    <ServiceAvailabilityProvider>
      <TelematicsThemedLayout
        testID="ZAVOZ_REMOTE_CONTROL"
        renderTopBar={<TopBar title={getCarName(car)} unitId={unitId} />}
        overScrollMode={isLight ? 'never' : undefined}
        onScroll={handleScroll}
      >
        <ZavozTelematicsOfflineModeProvider unitId={unitId}>
          {isLoading ? (
            <Empty isLoading containerStyle={sharedLayoutStyles.flex} />
          ) : (
            <View style={[sharedLayoutStyles.paddingHorizontal, sharedLayoutStyles.gap8]}>
              {status === 'failed' && <LoadFailure isCompact failure={failure} onRetry={retry} />}
              <ZavozMainIndicators
                unitId={unitId}
                brandId={car?.brandId}
                modelId={car?.familyId}
                blockHeightSV={carAnimationRangeSV}
              />
              <ZavozCarState unitId={unitId} {...scrolling} />
              <ZavozTelematicsIndicatorSection unitId={unitId} />
              <ZavozTelematicsMapSection unitId={unitId} />
              <ZavozTelematicsCommandsSection unitId={unitId} />
              <ZavozTelematicsButtonsSection
                unitId={unitId}
                licensePlate={car?.licensePlate ?? ''}
                scrollOffsetSV={scrollOffsetSV}
              />
              <ZavozTelematicsTariffsSection />
            </View>
          )}
        </ZavozTelematicsOfflineModeProvider>
      </TelematicsThemedLayout>
      {!isLoading && <ZavozTelematicsFloatingButtons unitId={unitId} {...scrolling} />}
    </ServiceAvailabilityProvider>
  );
}

/**
 * Reads the route params itself, so the screen only has to pass the title and the unit id. The
 * settings screen receives those params plus `unitId`, which is spread last and so wins over a
 * param of the same name.
 */
function TopBar({ title, unitId }: { title: string; unitId: string }) {
  const params = useRouteParams('ZavozTelematicsRemoteControl');
  const navigation = useAppNavigation();
  const { common } = useLocale().translations;

  // The events button and the settings both need the unit id, so until it is known the header has
  // just the back button, and the title needs no shift.
  if (!unitId) return <HeaderWithBackButton text={title} />;
  return (
    <HeaderWithBackButton
      text={title}
      containerStyle={sharedLayoutStyles.gap8}
      textStyle={styles.title}
      rightButtonIcon={IconEnum.More}
      rightButtonLabel={common.more}
      onRightButtonPress={() => navigation.navigate('ZavozSettings', { ...params, unitId })}
    >
      <ZavozEventsHeaderButton unitId={unitId} />
    </HeaderWithBackButton>
  );
}

/**
 * The margin is the width of one header button plus 8, which goes with the `gap8` of the header
 * container. With a button of 40 it would be 48. Change the two together.
 */
const styles = StyleSheet.create({
  /** Keeps the title centred: there is one button on the left and two on the right. */
  title: { marginLeft: HEADER_BUTTON_DIM + 8 },
});
