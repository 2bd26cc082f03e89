import { View } from 'react-native';

import { UserJobLogStatusEnum } from '@/api/users/enumerations';
import type { UserJobLogResponse } from '@/api/users/jobRecords';
import { AnalyticsGarageEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { JobsApi } from '@/services/backend/registry/users';
import { userDevice } from '@/services/constants/userDevice';
import { useLocale } from '@/services/locale/useLocale';
import { getAppVersion } from '@/services/utils/appDetails';
import { Typography } from '@/ui/kit/basics/Typography';
import { Tag } from '@/ui/kit/cards/Tag';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';
import { IconEnum } from '@/ui/theme/icons';
import type { ThemedViewStyleName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { JobLink } from './JobLink';
import { jobStyles } from './jobStyles';
import { useJobCommand } from './useJobCommand';

const tagBackgrounds: Partial<Record<UserJobLogStatusEnum, ThemedViewStyleName>> = {
  [UserJobLogStatusEnum.Error]: 'red100BG',
  [UserJobLogStatusEnum.Success]: 'green100BG',
};

/** The result of a job for one car. The user can report an error to the developers. */
export function JobLogItem({ item, jobId }: { item: UserJobLogResponse; jobId: string }) {
  const { jobs } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  const showSuccess = useSuccessToast();

  const sendReport = () => {
    const jobLogId = item.id;
    void trackAnalyticsEvent(AnalyticsGarageEnum.ReportJobLogError, { jobId, jobLogId });
    return JobsApi.userJobControllerSendReportLog(jobId, {
      jobLogId,
      device: userDevice,
      appVersion: getAppVersion(),
    });
  };
  const report = useJobCommand(sendReport, 'Error on report job log error', () =>
    showSuccess(jobs.logProblem.success),
  );

  return (
    <View testID="JOB_LOG.ITEM" style={[jobStyles.card, altBackground]}>
      <View style={[sharedLayoutStyles.rowCenterBetween, sharedLayoutStyles.gap8]}>
        <Typography fontWeight={700} style={sharedLayoutStyles.flex}>
          {item.title}
        </Typography>
        <Tag
          text={jobs.statuses[item.status]}
          fontSize={14}
          colorVariant={tagBackgrounds[item.status] ?? 'secondary300BG'}
        />
      </View>
      {!!item.description && (
        <Typography size={14} colorVariant="SecondaryText">
          {item.description}
        </Typography>
      )}
      {item.status === UserJobLogStatusEnum.Error && (
        <JobLink
          text={jobs.logProblem.report}
          icon={IconEnum.ChevronRight}
          isBusy={report.isSending}
          onPress={() => void report.send()}
        />
      )}
    </View>
  );
}
