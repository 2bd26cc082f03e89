import { format } from 'date-fns/format';
import { memo, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useAppRestoredFromBackground } from '@/navigation/useAppRestoredFromBackground';
import { BORDER_RADIUS_ROUND } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import type { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { capitalize } from '@/ui/text/formats';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { isGranted } from '../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from '../permissions/ZeltoPermissionsEnum';
import { useZeltoTelematicsPermissionsQuery } from '../queries';
import { calculatePreparation, type DayStarts } from '../schedules/calculatePreparation';
import { useDrivePreparationsQuery } from '../schedules/driveQueries';
import { ZeltoSectionHeading } from '../ZeltoSectionHeading';
import { HubEntry } from './HubEntry';

function DriveSection({ styleVariant }: { styleVariant?: ButtonStyleVariantEnum }) {
  const { translations, dateLocale } = useLocale();
  const { common, telematics } = translations;
  const navigation = useAppNavigation();
  const { surface } = useThemedStyles();
  const { data: permissions } = useZeltoTelematicsPermissionsQuery();
  const { data: config, isLoading } = useDrivePreparationsQuery();

  // Re-render when the app returns from the background: the day may have changed.
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  useAppRestoredFromBackground(rerender);

  const isPermitted = isGranted(ZeltoPermissionsEnum.DrivePreparation, permissions);
  const hasDrives = !!config?.drives?.length;
  const { result, today, todayDay, tomorrow, tomorrowDay } = calculatePreparation(config?.drives);
  const days = [
    { title: common.today, date: today, schedule: result[todayDay] ?? {} },
    { title: common.tomorrow, date: tomorrow, schedule: result[tomorrowDay] ?? {} },
  ].filter(({ schedule }) => Object.keys(schedule).length > 0);

  return (
    <>
      {(days.length > 0 || isPermitted) && (
        <ZeltoSectionHeading>{telematics.driveSchedule.title}</ZeltoSectionHeading>
      )}
      {isLoading && <Empty isLoading />}
      {days.length > 0 && (
        <View style={[surface, styles.card]}>
          {days.map(({ date, ...day }) => (
            <ZeltoTelematicsDriveSectionItem
              key={day.title}
              {...day}
              weekDay={capitalize(format(date, 'EEEE', { locale: dateLocale }))}
            />
          ))}
        </View>
      )}
      {isPermitted && (
        <HubEntry
          styleVariant={styleVariant}
          leftIcon={IconEnum.CarSchedule}
          simpleLeftIcon={hasDrives}
          text={telematics.remoteControl[hasDrives ? 'configureDrives' : 'scheduleDrives']}
          onPress={() => navigation.navigate('ZeltoTelematicsDriveList')}
        />
      )}
    </>
  );
}

export const ZeltoTelematicsDriveSection = memo(DriveSection);

type DayProps = { title: string; weekDay: string; schedule: DayStarts<unknown> };

const isAhead = (date: Date) => date.getTime() > Date.now();

function ZeltoTelematicsDriveSectionItem({ title, weekDay, schedule }: DayProps) {
  const { secondary300BC } = useThemedStyles();
  return (
    <View style={sharedLayoutStyles.gap8}>
      <Typography fontWeight={600}>
        {`${title}, `}
        <Typography fontWeight={600} colorVariant="SecondaryText">
          {weekDay}
        </Typography>
      </Typography>
      <View style={styles.times}>
        {/* Sorted: JavaScript iterates over integer keys in ascending order. */}
        {Object.entries(schedule).map(([minute, { localDate }]) => (
          <View key={minute} style={[styles.pill, secondary300BC]}>
            <Typography fontWeight={600} colorVariant={isAhead(localDate) ? 'primary400' : 'SecondaryText'}>
              {format(localDate, 'HH:mm')}
            </Typography>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16 },
  times: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pill: { paddingVertical: 4, paddingHorizontal: 12, borderWidth: 1, borderRadius: BORDER_RADIUS_ROUND },
});
