/*
 * Shows one zone as a card with its shape, its alarm condition, a switch for its state and actions
 * to edit, delete or view it. Switching and deleting are separate requests for the active VIN, and
 * both name the zone list as the query to refresh. The displayed state comes from `flip` while
 * that is set and from `item` otherwise, so the switch responds before the list has been read
 * again. Without an active VIN the switch is disabled and deletion does nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  EFbodyListAlarmTypeEnum,
  EFbodyListFenceTypeEnum,
  EFbodyListStateEnum,
} from '@/api/telematics/enumerations';
import type { EFbodyList } from '@/api/telematics/zeltoGeofenceRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { SwitchWithText } from '@/ui/kit/choices/SwitchWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { IconEnum } from '@/ui/theme/icons';

import { getZeltoTelematicsZonesQueryKey } from './queries';
import { describeZone } from './zoneForm';
import { changeZoneState, deleteZone } from './zoneRequests';
import { useZeltoTelematicsErrorCodeHandler } from '../connection/useZeltoTelematicsErrorCodeHandler';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { CardTitleRow } from '../lists/CardTitleRow';
import { logZAVEventToTSP } from '../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '../reporting/ZeltoCommandCodeEnum';
import { useZeltoTelematicsSharedStyles } from '../zeltoTelematicsSharedStyles';

const { Disabled, Enabled } = EFbodyListStateEnum;

export function ZeltoTelematicsZoneListItem({ item }: { item: EFbodyList }) {
  const { common, telematics } = useLocale().translations;
  const texts = telematics.zoneControl;
  const { surfaceCard, tag } = useZeltoTelematicsSharedStyles();
  const navigation = useAppNavigation();
  const { activeVIN } = useZeltoTelematicsInfo();
  const showFailure = useZeltoTelematicsErrorCodeHandler();
  // Must be the key under which the list is cached, or the card would keep showing the old state
  // after a change.
  const refreshes = [getZeltoTelematicsZonesQueryKey(activeVIN)];

  // Optimistic state of the switch. It also remains if the refetch after a successful change fails.
  const [flip, setFlip] = useState<{ from: EFbodyListStateEnum; to: EFbodyListStateEnum }>();
  // Setting state during rendering is allowed here because the condition is false on the next
  // pass. For a flip from Enabled to Disabled, the entry is dropped as soon as `item.state` is no
  // longer Enabled, and from then on the list decides again.
  if (flip && flip.from !== item.state) setFlip(undefined);
  const switching = useSend(
    (vin: string, to: EFbodyListStateEnum) => {
      // Set before the request starts, so that the switch does not jump back while waiting. `from`
      // records the list state this flip is based on, which is how newer data is recognised later.
      setFlip({ from: item.state, to });
      return changeZoneState(vin, item.id, to);
    },
    {
      refreshes,
      // Goes back to the opposite of the requested state, not to `item.state`, which may be
      // outdated. Example: the list says Enabled, a change to Disabled succeeded but the refetch
      // failed. If switching to Enabled then fails, the zone is still Disabled, and this shows it
      // so.
      onFailure: (failure, _vin, to) => {
        showFailure(failure);
        setFlip({ from: item.state, to: to === Enabled ? Disabled : Enabled });
      },
    },
  );
  const deleting = useSend(
    (vin: string) => {
      // The event is sent without waiting for it, before the deletion. It therefore records the
      // attempt, even if the deletion then fails.
      void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.ElectronicFenceRemove, describeZone(item));
      return deleteZone(vin, item.id);
    },
    { refreshes, onFailure: (failure) => showFailure(failure) },
  );

  // Any other fence type is labelled as a rectangle and shown without a radius, as the radius
  // stored for a rectangle has no meaning to the user.
  const isRound = item.fenceType === EFbodyListFenceTypeEnum.Round;
  return (
    <View style={[surfaceCard, styles.card]} testID="ZONE_CARD">
      <View style={sharedLayoutStyles.gap12}>
        <CardTitleRow
          isDeleting={deleting.isSending}
          removeAlertDescription={texts.list.deleteDescription}
          removeAlertTitle={texts.list.deleteTitle}
          title={item.name}
          onDelete={() => activeVIN && deleting.send(activeVIN)}
          onEdit={() => navigation.navigate('ZeltoTelematicsZoneEdit', { step: 'form', item })}
        />
        <View style={[sharedLayoutStyles.rowCenter, styles.shape]}>
          <Typography colorVariant="SecondaryText">{isRound ? texts.circle : texts.rect}</Typography>
          {isRound && (
            <>
              <Typography icon={IconEnum.DotSmall} colorVariant="secondary500" />
              <Typography colorVariant="SecondaryText">{`${item.radius} ${common.m}`}</Typography>
            </>
          )}
        </View>
      </View>
      <View style={sharedLayoutStyles.gap8}>
        <Typography colorVariant="SecondaryText">{texts.list.notification}</Typography>
        <View style={tag}>
          <Typography size={14}>
            {item.alarmType === EFbodyListAlarmTypeEnum.DriveIn ? texts.driveIn : texts.driveOut}
          </Typography>
        </View>
      </View>
      <SwitchWithText
        activeText={common.active}
        defaultText={common.inactive}
        disabled={!activeVIN || switching.isSending}
        isLoading={switching.isSending}
        value={(flip?.to ?? item.state) === Enabled}
        onValueChange={(isOn) => void (activeVIN && switching.send(activeVIN, isOn ? Enabled : Disabled))}
      />
      <ButtonWithText
        fontWeight={600}
        size={16}
        styleVariant={ButtonStyleVariantEnum.Secondary}
        text={texts.list.showOnMap}
        onPress={() => navigation.navigate('ZeltoTelematicsZoneView', item)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { padding: 16, gap: 20 }, shape: { gap: 4 } });
