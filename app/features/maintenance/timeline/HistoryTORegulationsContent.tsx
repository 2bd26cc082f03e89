/*
 * Puts the maintenance plan together from one calculation. `planTimeline` turns the service life
 * and the present time into rows, the next maintenance and the progress figures. The progress goes
 * through `useTimelineProgress`, and its animation drives the bar and the lines between the rows
 * together. Without a car, or before its age reaches a month, just the list of rows is shown.
 */
import { View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { HistoryTONextMaintenanceReminder } from './HistoryTONextMaintenanceReminder';
import { HistoryTOProgressBar } from './HistoryTOProgressBar';
import { HistoryTORegulationItem, historyTOItemGapStyle } from './HistoryTORegulationItem';
import { getCarAgeText } from './rules/ageTexts';
import { planTimeline } from './rules/planTimeline';
import type { ServiceLife } from './rules/walkRegulations';
import { useTimelineProgress } from './useTimelineProgress';
import { HistoryTOGuaranteeReminder } from '../warranty/HistoryTOGuaranteeReminder';

/**
 * Apart from the two fields here, the props are the input of `planTimeline` and are passed on to
 * it as one object.
 */
interface RegulationsContentProps extends ServiceLife {
  /** The backend's id. Undefined if the user looks at a plan without a car. */
  carId?: string;
  /**
   * Has an effect only for a car whose age is above 0 months, because the reminder sits inside
   * that block.
   */
  hasGuarantee: boolean;
}

export function HistoryTORegulationsContent({ carId, hasGuarantee, ...life }: RegulationsContentProps) {
  const { translations } = useLocale();
  // An unknown age counts as 0, which hides the age, the reminders and the bar but not the rows.
  const {
    rows,
    next,
    isUpcoming,
    lastMileage,
    ageInMonths = 0,
    target,
    rest,
  } = planTimeline(life, new Date());
  // Called before any condition, as hooks must run in the same order on each render. The rows need
  // `animatedSV` even when the bar is hidden.
  const progress = useTimelineProgress(target, rest);

  // The conditions are turned into real booleans. A bare `rows.length` of 0 would be rendered as a
  // number, which React Native does not accept outside a text element.
  return (
    <>
      {!!carId && ageInMonths > 0 && (
        <>
          <View style={[sharedLayoutStyles.marginHorizontal, sharedLayoutStyles.mt8]}>
            <Typography size={14} colorVariant="secondary500">
              {translations.historyTO.carUsage}
            </Typography>
            <Typography size={40} fontWeight={600} lineHeight="lh44">
              {getCarAgeText(translations, ageInMonths)}
            </Typography>
          </View>
          {hasGuarantee && <HistoryTOGuaranteeReminder localCarId={carId} />}
          {rows.length > 0 && <HistoryTOProgressBar rows={rows} rest={rest} {...progress} />}
          {next && (
            <View style={[sharedLayoutStyles.marginHorizontal, sharedLayoutStyles.mt20]}>
              <HistoryTONextMaintenanceReminder
                isUpcoming={isUpcoming}
                nextMaintenanceRegulation={next}
                dateOfPurchase={life.dateOfPurchase}
                mileage={lastMileage}
              />
            </View>
          )}
        </>
      )}
      <View style={[sharedLayoutStyles.paddingHorizontal, sharedLayoutStyles.mt20, historyTOItemGapStyle]}>
        {rows.map((row) => (
          <HistoryTORegulationItem
            key={row.item.id}
            {...row}
            carId={carId}
            animatedSV={progress.animatedSV}
          />
        ))}
      </View>
    </>
  );
}
