/*
 * Renders the rows of the message and command lists and the heading above each day. Both card
 * components only translate their record into a title, time, icon and colour, then hand these to
 * the shared `RecordCard`, which owns the layout and formats the time.
 */
import { StyleSheet, View } from 'react-native';

import type { HistoryCommand, HistoryMessage } from '@/api/telematics/historyRecords';
import { lookUpText } from '@/services/locale/lookUpText';
import { useLocale } from '@/services/locale/useLocale';
import { lookUp } from '@/services/utils/lookUp';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import type { TextColorName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { formatClockTime, type ServiceTime } from './times';
import { getMessageText } from '../events/getMessageText';

/**
 * Keyed by the command code as it appears in the record. A code without an entry can still be
 * shown, with the info icon.
 */
const commandIcons = {
  VALETON: IconEnum.ServiceMode,
  VALETOFF: IconEnum.ServiceMode,
  REMOTEON: IconEnum.TurnOn,
  REMOTEOFF: IconEnum.TurnOff,
  FINDME_ON: IconEnum.Warning2,
  FINDME_OFF: IconEnum.Warning2,
  LIGHT_ON: IconEnum.Lights2,
  HORN_ON: IconEnum.Horn,
  POSITION: IconEnum.Location,
  LOCK_ON: IconEnum.Lock2,
  LOCK_OFF: IconEnum.OpenLock,
  GUARD_ON: IconEnum.Guard,
  GUARD_OFF: IconEnum.Guarantee,
  REM_START_CONDITION_SET: IconEnum.Car,
  HEATER_GROUPS: IconEnum.Heating,
  GLASS_ACTIVATION: IconEnum.WindshieldDefrosting,
  REM_START: IconEnum.TurnOn,
  REM_START_TIME: IconEnum.CarSchedule,
  REM_START_CONDITION: IconEnum.CarSignal,
};

type RecordCardProps = { title: string; time: ServiceTime; icon?: IconGlyph; iconColor?: TextColorName };

/**
 * Defaults apply when a prop is undefined, so callers may pass the result of a failed lookup or
 * condition directly. A time that cannot be read appears as "-".
 */
function RecordCard({ title, time, icon = IconEnum.Info, iconColor = 'primary400' }: RecordCardProps) {
  const { commonBGWithShadow } = useThemedStyles();
  return (
    <View
      testID="ZAVOZ_HISTORY.RECORD"
      style={[sharedLayoutStyles.rowCenter, commonBGWithShadow, styles.card]}
    >
      <Typography icon={icon} size={24} colorVariant={iconColor} />
      <Typography fontWeight={600} style={styles.title}>
        {title}
      </Typography>
      <Typography colorVariant="SecondaryText">{formatClockTime(time)}</Typography>
    </View>
  );
}

export function ZavozHistoryCardMessages({ item: { code, messageDate } }: { item: HistoryMessage }) {
  return <RecordCard title={getMessageText(code)} time={messageDate} />;
}

export function ZavozHistoryCardCommands({ item: { code, date } }: { item: HistoryCommand }) {
  const { commands, zidaduSettings } = useLocale().translations.telematics;
  // Prefers the `success` text of the command, then the text in `processCommands`. The `?? {}`
  // keeps the first lookup working for an unknown code, and `||` also skips an empty text. If both
  // fail, the raw code becomes the title, so the row is not blank.
  const title =
    lookUpText(lookUp(commands, code) ?? {}, 'success') || lookUpText(zidaduSettings.processCommands, code);
  // Codes ending in "off", in either case, are red: LOCK_OFF matches, LOCK_ON does not and keeps
  // the default colour.
  return (
    <RecordCard
      title={title || code}
      time={date}
      icon={lookUp(commandIcons, code)}
      iconColor={/off$/i.test(code) ? 'red300' : undefined}
    />
  );
}

/**
 * The section of undated records has an empty title and gets no header. The `!!` matters: without
 * it the component would return the empty string itself, and React Native expects strings inside a
 * text component.
 */
export function ZavozHistorySectionHeader({ title }: { title: string }) {
  return (
    !!title && (
      <Typography
        size={24}
        colorVariant="secondary600"
        accessibilityRole="header"
        style={sharedLayoutStyles.mv8}
      >
        {title}
      </Typography>
    )
  );
}

/**
 * The title takes the free width, which pushes the time to the right edge.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 16 },
  title: { flex: 1, marginRight: 8 },
});
