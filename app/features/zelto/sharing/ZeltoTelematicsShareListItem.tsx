import { useQueryClient } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { AuthorityBodyListStateEnum } from '@/api/telematics/enumerations';
import type { ZeltoSharedAccess } from '@/api/telematics/zeltoSharingRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { IdentityUser } from '@/services/auth/identity/identityTypes';
import { ZeltoTelematicsVehicleApi } from '@/services/backend/registry/telematics';
import { useLocale } from '@/services/locale/useLocale';
import { readTime } from '@/services/utils/dates';
import { prettifyPhone } from '@/services/utils/phones';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { getFullName } from '@/ui/text/personNames';
import { IconEnum } from '@/ui/theme/icons';

import { requireSuccess } from '../connection/requireSuccess';
import { useZeltoTelematicsErrorCodeHandler } from '../connection/useZeltoTelematicsErrorCodeHandler';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { CardTitleRow } from '../lists/CardTitleRow';
import { getEngineNumber } from '../queries';
import { getZeltoTelematicsSharedQueryKey } from './queries';
import { logZAVEventToTSP } from '../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '../reporting/ZeltoCommandCodeEnum';
import { useZeltoTelematicsSharedStyles } from '../zeltoTelematicsSharedStyles';

interface ZeltoTelematicsShareListItemProps {
  item: ZeltoSharedAccess;
  /** By phone number, formatted with the phone mask. */
  users: Record<string, IdentityUser | undefined>;
}

function useRevoke({ id }: ZeltoSharedAccess) {
  const { activeVIN: vin } = useZeltoTelematicsInfo();
  const client = useQueryClient();
  const showFailure = useZeltoTelematicsErrorCodeHandler();

  const revoke = async () => {
    const details = { authorized_vin: vin, authorized_enginenumber: getEngineNumber(client, vin) };
    void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.ShareVehicleRevoke, details);
    const { data } = await ZeltoTelematicsVehicleApi.zeltoVehicleControllerPermissionsRemove({ id });
    // The response may have no `code`.
    if (data?.code) requireSuccess({ data }, 'Error on shared access removal');
  };
  return useSend(revoke, {
    refreshes: [getZeltoTelematicsSharedQueryKey(vin)],
    onFailure: (failure) => showFailure(failure),
  });
}

export function ZeltoTelematicsShareListItem({ item, users }: ZeltoTelematicsShareListItemProps) {
  const { features, list } = useLocale().translations.telematics.shareAccess;
  const navigation = useAppNavigation();
  const { surfaceCard, tag } = useZeltoTelematicsSharedStyles();
  const { send: revoke, isSending } = useRevoke(item);

  const phone = prettifyPhone(item.phone ?? '');
  const user = users[phone];
  const fullName = getFullName(user);
  const granted = item.authorityList?.filter(({ state }) => state === AuthorityBodyListStateEnum.On);

  return (
    <View testID="SHARE_LIST.ITEM" style={[surfaceCard, styles.card]}>
      <View style={sharedLayoutStyles.gap4}>
        <CardTitleRow
          title={user?.username || phone}
          removeAlertTitle={list.deleteTitle}
          removeAlertDescription={list.deleteDescription}
          isDeleting={isSending}
          onEdit={() => navigation.navigate('ZeltoTelematicsShareEdit', { item, user })}
          onDelete={revoke}
        />
        {!!fullName && <Typography colorVariant="SecondaryText">{fullName}</Typography>}
        {!!user?.username && <Typography colorVariant="SecondaryText">{phone}</Typography>}
      </View>
      <View style={sharedLayoutStyles.row}>
        <ZeltoTelematicsShareItemDate text={list.start} timestamp={item.startTime} />
        <ZeltoTelematicsShareItemDate text={list.stop} timestamp={item.endTime} />
      </View>
      <View style={sharedLayoutStyles.gap8}>
        <Typography colorVariant="SecondaryText">{features}</Typography>
        <View style={styles.tags}>
          {granted?.map(({ id, name }) => (
            <View key={id} style={[tag, sharedLayoutStyles.flexShrink]}>
              <Typography size={14}>{name}</Typography>
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

function ZeltoTelematicsShareItemDate({ text, timestamp }: { text: string; timestamp: number }) {
  return (
    <View style={[sharedLayoutStyles.flexSameSize, sharedLayoutStyles.gap4]}>
      <Typography colorVariant="SecondaryText">{text}</Typography>
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}>
        <Typography icon={IconEnum.Calendar} size={24} />
        {!!timestamp && <Typography>{readTime(timestamp)?.toLocaleDateString()}</Typography>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
