import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { UserJobStatusEnum } from '@/api/users/enumerations';
import type { UserJobResponse } from '@/api/users/jobRecords';
import { navigateTo } from '@/navigation/navigationRef';
import { JobsApi } from '@/services/backend/registry/users';
import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { Tag } from '@/ui/kit/cards/Tag';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { JobLink } from './JobLink';
import { isJobDone, JobProgress } from './JobProgress';
import { jobStyles } from './jobStyles';
import { useJobByIdQuery } from './queries';
import { useJobCommand } from './useJobCommand';

const { alignStart, flexShrink, gap8, rowCenter, rowCenterBetween } = sharedLayoutStyles;

interface JobListItemProps {
  /** Loads the job and polls its status. */
  id?: string;
  /** A job that is already loaded. Used without `id`. */
  item?: UserJobResponse;
  isDetail?: boolean;
  /** Rendered in a toast, which must have the job's id. */
  isToast?: boolean;
  /** Called with the first status and after each change. Only with `id`. */
  onJobStatusChange?: (status: UserJobStatusEnum) => void;
}

// `useAppNavigation` does not work here, because toasts are rendered outside the navigator.
const openJob = ({ id, type }: UserJobResponse) => navigateTo('JobDetail', { id, type });

/** A background job in the list of jobs, above its log, or in a toast. */
export function JobListItem({
  id = '',
  item,
  isDetail = false,
  isToast = false,
  onJobStatusChange,
}: JobListItemProps) {
  const { jobs } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  const query = useJobByIdQuery(id, { enabled: !!id });
  const job = id ? query.data : item;

  const status = query.data?.status;
  const reportStatus = useEffectEvent((known: UserJobStatusEnum) => onJobStatusChange?.(known));
  useEffect(() => {
    if (status) reportStatus(status);
  }, [status]);

  const cardStyle = [jobStyles.card, !isToast && altBackground];
  if (!job) {
    return (
      <View style={cardStyle}>
        <QueryView isCompact query={query} loading={<Empty isLoading />} />
      </View>
    );
  }

  const content = (
    <>
      <Typography fontWeight={700}>{jobs.types[job.type]}</Typography>
      <JobStatus job={job} isDetail={isDetail} isToast={isToast} />
    </>
  );
  return isDetail || isToast ? (
    <View style={cardStyle}>{content}</View>
  ) : (
    <StyledTouchableOpacity style={cardStyle} onPress={() => openJob(job)}>
      {content}
    </StyledTouchableOpacity>
  );
}

function JobStatus({
  job,
  isDetail,
  isToast,
}: {
  job: UserJobResponse;
  isDetail: boolean;
  isToast: boolean;
}) {
  const { jobs } = useLocale().translations;
  const dispatchToast = useToastsDispatch();
  // No refetch needed: polling loads the new status.
  const stop = useJobCommand(() => JobsApi.userJobControllerStopJob(job.id), 'Error on trying stop job');

  const goToDetail = () => {
    openJob(job);
    dispatchToast({ actionType: 'hide-by-id', id: job.id });
  };
  const detailLink = isToast && <JobLink text={jobs.goToDetail} onPress={goToDetail} />;
  const renderTag = (text: string, dot: 'secondary500BG' | 'green200BG' = 'secondary500BG') => (
    <Tag isEnabled text={text} fontSize={14} dotBackgroundVariant={dot} containerStyle={flexShrink} />
  );

  if (job.status === UserJobStatusEnum.Stoped)
    return <View style={alignStart}>{renderTag(jobs.job.stopped)}</View>;
  if (job.status === UserJobStatusEnum.InQueue) {
    return (
      <View style={[rowCenterBetween, gap8]}>
        <View style={[rowCenter, gap8, flexShrink]}>
          {renderTag(jobs.job.inQueue)}
          <ActivityIndicator size={16} colorVariant="secondary500" />
        </View>
        {isDetail && <JobLink text={jobs.stop} isBusy={stop.isSending} onPress={() => void stop.send()} />}
        {detailLink}
      </View>
    );
  }
  return (
    <JobProgress job={job}>
      {isToast && (
        <View style={[rowCenterBetween, gap8]}>
          {isJobDone(job) ? renderTag(jobs.job.success, 'green200BG') : <View />}
          {detailLink}
        </View>
      )}
    </JobProgress>
  );
}
