import { formatDistanceToNow } from 'date-fns/formatDistanceToNow';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { UserJobStatusEnum } from '@/api/users/enumerations';
import type { UserJobResponse } from '@/api/users/jobRecords';
import { useAppConfigQuery } from '@/services/appConfig/queries';
import { AppConfigKeyEnum } from '@/services/constants/appConfig';
import { useLocale } from '@/services/locale/useLocale';
import { readDate } from '@/services/utils/dates';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { calculateEstimatedJobTime } from './calculateEstimatedJobTime';

const DEFAULT_SECONDS_PER_ITEM = 5;

export const isJobDone = ({ status, countCompleted, countItems }: UserJobResponse) =>
  status === UserJobStatusEnum.Completed || countCompleted === countItems;

/** The progress bar of a job with the estimated time. `children` are rendered above the bar. */
export function JobProgress({ job, children }: { job: UserJobResponse; children?: ReactNode }) {
  const { dateLocale, translations } = useLocale();
  const { primary400BG, secondary300BG } = useThemedStyles();
  const { data: config } = useAppConfigQuery();
  const { countCompleted, countItems, startAt, type } = job;

  const isDone = isJobDone(job);
  const percent = isDone ? 100 : Math.min(100, (countCompleted / countItems) * 100);
  const readyText = translations.formatString(translations.jobs.ready, countCompleted, countItems);

  const describeTime = (start: Date) => {
    const secondsPerItem = config?.[AppConfigKeyEnum.JobsEstimateTime]?.[type] || DEFAULT_SECONDS_PER_ITEM;
    const since = formatDistanceToNow(start, { addSuffix: true, locale: dateLocale });
    return `${since} / ${calculateEstimatedJobTime(start, countCompleted, countItems, secondsPerItem)}`;
  };
  const start = readDate(startAt);

  return (
    <>
      <View style={[sharedLayoutStyles.rowCenterBetween, sharedLayoutStyles.gap12]}>
        <Typography size={14}>{readyText}</Typography>
        {!isDone && start && (
          <Typography
            size={12}
            colorVariant="SecondaryText"
            textAlign="right"
            style={sharedLayoutStyles.flex}
          >
            {describeTime(start)}
          </Typography>
        )}
      </View>
      {children}
      <View
        role="progressbar"
        aria-label={readyText}
        aria-valuenow={Math.round(percent)}
        style={[styles.bar, secondary300BG]}
      >
        <View style={[styles.bar, primary400BG, { width: `${percent}%` }]} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ bar: { height: 4, borderRadius: 2 } });
