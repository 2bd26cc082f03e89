/*
 * Shows the control zones of the active car as a paged list and offers to add one. The paging hook
 * combines the pages and supplies both the props of the list and the request state for its empty
 * area. Opening the screen is also reported as an event, and again if the active VIN changes.
 */
import { useEffect } from 'react';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { usePagedList } from '@/ui/kit/requests/usePagedList';
import { IconEnum } from '@/ui/theme/icons';

import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { CarNotConnected } from '../lists/CarNotConnected';
import { ZeltoTelematicsListEmpty } from '../lists/ZeltoTelematicsListEmpty';
import { logZAVEventToTSP } from '../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '../reporting/ZeltoCommandCodeEnum';
import { getZonesOfPage, useZeltoTelematicsZones } from '../zones/queries';
import { ZeltoTelematicsZoneListItem } from '../zones/ZeltoTelematicsZoneListItem';

export function ZeltoTelematicsZoneList() {
  const { title, list: texts } = useLocale().translations.telematics.zoneControl;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const navigation = useAppNavigation();
  const { activeVIN } = useZeltoTelematicsInfo();
  // The result is used twice: `listProps` feeds the list, and the whole object serves as the query
  // of the empty view. The props are spread first, so those written after them win if a name
  // occurs in both.
  const zones = usePagedList(useZeltoTelematicsZones(), getZonesOfPage);
  // Runs after mounting and when the VIN changes, not on every render. The call is also made when
  // there is no VIN. `void` discards the result, because an effect may return only a cleanup
  // function.
  useEffect(
    () => void logZAVEventToTSP(activeVIN, ZeltoCommandCodeEnum.ElectronicFenceScreenEntry),
    [activeVIN],
  );

  // Without params the editor opens at its form step for a new zone. The header button and the
  // empty list both use this handler.
  const addZone = () => navigation.navigate('ZeltoTelematicsZoneEdit');

  // The VIN decides what an empty list means: with one, the user is invited to add a zone, and
  // without one, told that the car is not connected. A threshold of 1 signals the end of the list
  // one visible length early, so a list 700 points high does so with 700 points left to scroll,
  // which gives the next page time to load.
  return (
    <FullScreenBackLayout
      isBackgroundStaticImage
      renderTopBar={
        <HeaderWithBackButton
          rightButtonIcon={IconEnum.Plus16}
          rightButtonLabel={texts.add}
          rightButtonStyleVariant={ButtonStyleVariantEnum.Primary}
          text={title}
          onRightButtonPress={addZone}
        />
      }
      testID="ZONE_LIST"
    >
      <FlatList
        {...zones.listProps}
        contentContainerStyle={paddingBottomHorizontalGrow}
        keyExtractor={({ id }) => String(id)}
        ListEmptyComponent={
          <QueryView
            query={zones}
            loading={<ZeltoTelematicsListEmpty isLoading />}
            empty={
              activeVIN ? (
                <ZeltoTelematicsListEmpty
                  icon={IconEnum.Zone}
                  emptyText={texts.empty}
                  buttonText={texts.add}
                  onButtonPress={addZone}
                />
              ) : (
                <CarNotConnected />
              )
            }
          />
        }
        onEndReachedThreshold={1}
        renderItem={({ item }) => <ZeltoTelematicsZoneListItem item={item} />}
      />
    </FullScreenBackLayout>
  );
}
