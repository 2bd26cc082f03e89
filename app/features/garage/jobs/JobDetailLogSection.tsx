import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { UserJobStatusEnum } from '@/api/users/enumerations';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import type { ShowActionModal } from '@/ui/kit/actionModal/actionModalTypes';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { SearchInput } from '@/ui/kit/forms/SearchInput';
import { useSearchField } from '@/ui/kit/forms/useSearchField';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { usePagedList } from '@/ui/kit/requests/usePagedList';
import { Title } from '@/ui/text/Title';
import { IconEnum } from '@/ui/theme/icons';

import { JobLogItem } from './JobLogItem';
import { JobRows } from './JobRows';
import { JobStatusFilter } from './JobStatusFilter';
import { BASE_JOB_FILTERS, JOBS_DEFAULT_REFETCH_TIME, useJobLogsInfiniteQuery } from './queries';

const SEARCH_DEBOUNCE_MS = 1000;
const { Completed, InQueue, Stoped } = UserJobStatusEnum;

interface JobDetailLogSectionProps {
  jobId: string;
  jobStatus: UserJobStatusEnum;
  showModal: ShowActionModal;
}

/** The log of a job. Polls while the job is running. */
export function JobDetailLogSection({ jobId, jobStatus, showModal }: JobDetailLogSectionProps) {
  const { arvel, jobs } = useLocale().translations;
  const [statuses, setStatuses] = useState(BASE_JOB_FILTERS);
  const [search, setSearch] = useState('');
  const searchField = useSearchField(setSearch, SEARCH_DEBOUNCE_MS);

  const hasStarted = jobStatus !== InQueue;
  const isRunning = hasStarted && jobStatus !== Completed && jobStatus !== Stoped;
  const query = useJobLogsInfiniteQuery(jobId, search, statuses, {
    enabled: hasStarted,
    refetchInterval: isRunning && JOBS_DEFAULT_REFETCH_TIME,
  });
  const log = usePagedList(query);

  // Reload once at the end: the last rows are added after the last poll.
  const wasRunning = useRef(false);
  const { refetch } = query;
  useEffect(() => {
    if (wasRunning.current && !isRunning) void refetch();
    wasRunning.current = isRunning;
  }, [isRunning, refetch]);

  const openFilter = () =>
    void showModal({
      render: ({ handleModalHide }) => (
        <JobStatusFilter
          statuses={statuses}
          onApply={(chosen) => {
            setStatuses(chosen);
            handleModalHide();
          }}
        />
      ),
    });

  return (
    <>
      <View style={[sharedLayoutStyles.paddingHorizontal, sharedLayoutStyles.gap12]}>
        <View style={sharedLayoutStyles.rowCenterBetween}>
          <Title level={4}>{jobs.statusesTitle}</Title>
          <StyledTouchableOpacity
            accessibilityLabel={jobs.modalTitle}
            hitSlop={UXTapZone}
            onPress={openFilter}
          >
            <Typography icon={IconEnum.Filter} size={24} />
          </StyledTouchableOpacity>
        </View>
        <SearchInput {...searchField} placeholder={arvel.search} isLoading={query.isLoading} />
      </View>
      <JobRows list={log} renderRow={(item) => <JobLogItem item={item} jobId={jobId} />} />
    </>
  );
}
