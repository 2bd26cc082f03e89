/*
 * Shows a maintenance that is still to be done or was missed. `useDueTexts` makes the title and
 * the note from the route parameters alone, so the head card is complete before anything has
 * loaded. The list of works follows from a query for the regulation. A button leads to the
 * calculator, and its place and wording depend on whether the maintenance is upcoming.
 */
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { formatNumber } from '@/services/utils/numberFormats';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { HeadCard, WorkList } from './detailParts';
import { useMaintenanceRegulationQuery } from '../../regulationQueries';
import type { MaintenanceRouteParams } from '../../routeParams';
import { useFormatDay } from '../../useFormatDay';

type PlanProps = MaintenanceRouteParams['HistoryTODetail'] & { name: string };

/**
 * The order of the checks matters. A maintenance that is next or upcoming gets the due texts even
 * if it is also marked as missed, and the plain term is left for those with none of these flags.
 */
function useDueTexts({ item, deadline, timeCondition, mileage, isMissed, isNext, isUpcoming }: PlanProps) {
  const { formatString, historyTO } = useLocale().translations;
  const formatDay = useFormatDay();

  // The date is in the title only if a deadline exists and the maintenance is not yet upcoming. An
  // upcoming one gets the reminder title, with the date in the note. Without a deadline the note
  // falls back to the term and the mileage.
  if (isUpcoming || isNext) {
    return {
      title:
        deadline && !isUpcoming
          ? `${historyTO.forNextMaintenance} ${formatDay(deadline)}`
          : `${historyTO.remind} \n${historyTO.timeHasCome} :)`,
      note: deadline
        ? formatString(historyTO.doNotBeLate, formatDay(deadline), formatNumber(mileage))
        : formatString(historyTO.onUsage, timeCondition, formatNumber(mileage)),
    };
  }
  // There is no note here, and the component then leaves out that line.
  if (isMissed) return { title: historyTO.noMaintenanceMark };
  // Uses the plan's own `pastMileage`, as the row in the timeline does, and not the `mileage`
  // parameter.
  return {
    title: formatString(historyTO.onUsage, timeCondition, formatNumber(item.pastMileage)),
    note: historyTO.dependsOn,
  };
}

export function PlannedMaintenance(props: PlanProps) {
  const { item, isUpcoming, name } = props;
  const { certificates, historyTO } = useLocale().translations;
  const { secondary200BG } = useThemedStyles();
  const navigation = useAppNavigation();
  // Loaded by the regulation's id, separately from the `item` in the route, because the operations
  // are read from this result.
  const plan = useMaintenanceRegulationQuery(item.id);
  const { title, note } = useDueTexts(props);

  // The calculator takes the place of this screen, so going back from it skips the details. A tap
  // after the screen has lost focus does nothing.
  const openCalculator = () => navigation.isFocused() && navigation.replace('CalculatorTO');

  // Exactly one of the two buttons is present: in the head card if the maintenance is upcoming,
  // otherwise at the end. `WorkList` gets undefined until the plan has loaded. `QueryView` has no
  // children here and serves just to show the state of the query below the list.
  return (
    <>
      <HeadCard name={name} title={title}>
        {!!note && (
          <Typography size={14} textAlign="center" colorVariant="secondary500">
            {note}
          </Typography>
        )}
        {isUpcoming && <ButtonWithText text={certificates.signUpTo} onPress={openCalculator} />}
        <View style={[styles.reminder, secondary200BG]}>
          <Typography size={14} colorVariant="SecondaryText">
            {historyTO.reminderTitle}
          </Typography>
          <Typography size={14} fontWeight={600}>
            {historyTO.reminderText}
          </Typography>
        </View>
      </HeadCard>
      <WorkList heading={historyTO.workPlan} works={plan.data?.operations} />
      <QueryView isCompact query={plan} loading={<Empty isLoading />} />
      {!isUpcoming && <ButtonWithText text={historyTO.calculateTOCost} onPress={openCalculator} />}
    </>
  );
}

const styles = StyleSheet.create({ reminder: { gap: 4, padding: 12, borderRadius: 12 } });
