import { useLocale } from '@/services/locale/useLocale';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useRefetchOnScreenFocus } from '@/ui/kit/listStates/useRefetchOnScreenFocus';
import { usePagedList } from '@/ui/kit/requests/usePagedList';

import { JobListItem } from '../jobs/JobListItem';
import { JobRows } from '../jobs/JobRows';
import { useJobsInfiniteQuery } from '../jobs/queries';

/** The user's background jobs, which activate services for many cars. */
export function JobsListScreen() {
  const { jobs: texts } = useLocale().translations;
  const jobs = usePagedList(useJobsInfiniteQuery());
  useRefetchOnScreenFocus(jobs.refresh);

  return (
    <FullScreenBackLayout isBackgroundStaticImage title={texts.title} testID="JOBS_LIST">
      <JobRows list={jobs} renderRow={(job) => <JobListItem item={job} />} />
    </FullScreenBackLayout>
  );
}
