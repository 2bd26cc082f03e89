/*
 * Shows the header button that opens the event history of a unit. Two flags from a query are
 * reduced to one state, which sets the accessibility label as well as the presence, the test id
 * and the colour of the dot.
 */
import { StyleSheet, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { useQueryState } from '@/services/query/useQueryState';
import { HeaderButton } from '@/ui/kit/buttons/HeaderButton';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { useZavozTelematicsHasActiveEventQuery } from '../events/queries';

/** A dot marks unread events; it is red if one of them is an alarm. */
export function ZavozEventsHeaderButton({ unitId }: { unitId: string }) {
  // The VIN comes from the route, so this button works only on the remote control screen.
  const { vin } = useRouteParams('ZavozTelematicsRemoteControl');
  const navigation = useAppNavigation();
  const { red300, primary400 } = useAppTheme();
  const flags = useZavozTelematicsHasActiveEventQuery(unitId);
  // Refetches if the query failed on a previous screen.
  useQueryState(flags);
  // An alarm wins over other unread events. Until the flags have loaded there is no dot, and the
  // label is the one for "read".
  const unread = flags.data?.hasAlarmNotAck ? 'alarm' : flags.data?.hasNotAck ? 'unread' : undefined;

  return (
    <HeaderButton
      testID="ZAVOZ_EVENTS_BUTTON"
      accessibilityLabel={localizedStrings.screenReader.unitEvents[unread ?? 'read']}
      icon={IconEnum.NoNotification}
      iconSize={24}
      onPress={() => navigation.navigate('ZavozHistory', { unitId, vin })}
    >
      {unread && (
        <View
          testID={`ZAVOZ_EVENTS_DOT.${unread}`}
          style={[styles.dot, { backgroundColor: unread === 'alarm' ? red300 : primary400 }]}
        />
      )}
    </HeaderButton>
  );
}

const styles = StyleSheet.create({
  dot: { position: 'absolute', top: 7, right: 7, width: 8, height: 8, borderRadius: 4 },
});
