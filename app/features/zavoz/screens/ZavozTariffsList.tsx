/*
 * Lists the tariffs on offer for one car, one duration at a time. The VIN from the route feeds
 * both the tariff controller, which returns the tariffs grouped by duration, and the query for
 * active bookings. Once the bookings are loaded, each row is matched with its booking by tariff
 * code, and that match decides whether a tap on the row does anything. The chosen duration is
 * state of the screen and reaches the switcher through props, so switching picks another group
 * from data already held.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { TariffBookingResponse, TariffDuration } from '@/api/telematics/tariffRecords';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { TelematicsThemedLayout } from '../frame/TelematicsThemedLayout';
import { useZavozTelematicsTariffActiveBookingsQuery } from '../tariffs/queries';
import type { AvailableTariffItem } from '../tariffs/tariffRules';
import { useOpenPayment } from '../tariffs/useOpenPayment';
import { useZavozTelematicsAvailableTariffsListController } from '../tariffs/useTariffs';
import { ZavozTelematicsTariffItem } from '../tariffs/ZavozTelematicsTariffItem';

const { center, flex, gap12, gap32, mv8, row } = sharedLayoutStyles;
/**
 * The order here is the order of the labels in the switcher. `as const` keeps the literal types,
 * so an entry can be passed to the setter as a `TariffDuration`; a plain array would widen to
 * `string[]` and fail the type check.
 */
const durations = ['MONTH', 'YEAR'] as const;

export function ZavozTelematicsTariffsListScreen() {
  const { common, telematics } = useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const { vin } = useRouteParams('ZavozTariffsList');
  // A duration with no entry in the grouped list falls back to an empty array below, so the list
  // shows its empty text instead of failing.
  const { filteredAvailableTariffsList, queries } = useZavozTelematicsAvailableTariffsListController(vin);
  const bookings = useZavozTelematicsTariffActiveBookingsQuery(vin);
  const [duration, setDuration] = useState<TariffDuration>('MONTH');

  return (
    <TelematicsThemedLayout
      testID="ZAVOZ_TARIFFS_LIST"
      renderTopBar={<HeaderWithBackButton text={telematics.zavozTariffs.title} />}
      useAnimatedScrollView={false}
      contentContainerStyle={flex}
    >
      {/* Waits for all queries: otherwise an active or booked tariff could be offered for sale. */}
      <QueryView query={bookings} needs={queries} loading={<Empty isLoading containerStyle={flex} />}>
        {(activeBookings) => (
          <FlatList
            data={filteredAvailableTariffsList[duration] ?? []}
            contentContainerStyle={[paddingBottomHorizontalGrow, gap12]}
            keyExtractor={({ code }, index) => `${code} ${index}`}
            renderItem={({ item }) => (
              <OfferedTariff
                tariff={item}
                booking={activeBookings.find(({ tariffCode }) => tariffCode === item.code)}
              />
            )}
            ListHeaderComponent={
              <ZavozTelematicsTariffListModeSwitcher
                currentShownDuration={duration}
                setCurrentShownDuration={setDuration}
              />
            }
            ListEmptyComponent={<Empty text={common.nothingFound} containerStyle={flex} />}
          />
        )}
      </QueryView>
    </TelematicsThemedLayout>
  );
}

/** A tap on a booked, unpaid tariff opens its payment page. */
function OfferedTariff({
  tariff,
  booking,
}: {
  tariff: AvailableTariffItem;
  /**
   * Undefined when no active booking has the code of this tariff. `find` returns the first match,
   * so a second booking with the same code is ignored.
   */
  booking?: TariffBookingResponse;
}) {
  // A row is a component of its own because it calls a hook, which must not happen in a plain
  // `renderItem` callback.
  const { openPayment, isOpening } = useOpenPayment();
  // All three conditions must hold. A booking with `isPaid` false on a tariff that is not
  // activated gives the row a tap handler; a paid booking, an activated tariff or no booking at
  // all leaves `onPress` undefined. The constant also narrows `booking`, which lets the handler
  // read `booking.id`. In the object it passes on, `bookingId` and `tariff` come after the spread
  // and so win over booking fields of the same name.
  const awaitsPayment = booking && !booking.isPaid && !tariff.isAlreadyActivated;
  return (
    <ZavozTelematicsTariffItem
      isList
      tariff={tariff}
      name={tariff.name}
      isAlreadyActivated={tariff.isAlreadyActivated}
      isLoading={isOpening}
      onPress={awaitsPayment ? () => openPayment({ ...booking, bookingId: booking.id, tariff }) : undefined}
    />
  );
}

interface ModeSwitcherProps {
  /**
   * The switcher holds no state: the screen owns the value, and a tap only reports the new one.
   */
  currentShownDuration: TariffDuration;
  setCurrentShownDuration: (duration: TariffDuration) => void;
}

function ZavozTelematicsTariffListModeSwitcher({
  currentShownDuration,
  setCurrentShownDuration,
}: ModeSwitcherProps) {
  const { zavozTariffs } = useLocale().translations.telematics;
  return (
    <View style={[row, center, gap32, mv8]}>
      {durations.map((duration) => {
        const isShown = duration === currentShownDuration;
        return (
          <StyledTouchableOpacity
            key={duration}
            aria-selected={isShown}
            hitSlop={UXTapZone}
            onPress={() => setCurrentShownDuration(duration)}
          >
            <Typography size={18} fontWeight={600} colorVariant={isShown ? 'PrimaryText' : 'SecondaryText'}>
              {zavozTariffs.duration[duration]}
            </Typography>
          </StyledTouchableOpacity>
        );
      })}
    </View>
  );
}
