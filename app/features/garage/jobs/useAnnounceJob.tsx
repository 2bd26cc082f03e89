import { useQueryClient } from '@tanstack/react-query';

import type { UserJobResponse } from '@/api/users/jobRecords';
import { useLocale } from '@/services/locale/useLocale';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import { JobListItem } from './JobListItem';
import { getBaseJobItemsCheckQueryKey, getJobByIdQueryKey } from './queries';

/** Shows a new job on the cars' cards, and its progress in a toast. */
export function useAnnounceJob(): (job: UserJobResponse) => void {
  const { jobs } = useLocale().translations;
  const client = useQueryClient();
  const dispatchToast = useToastsDispatch();

  return (job) => {
    client.setQueryData(getJobByIdQueryKey(job.id), job);
    void client.invalidateQueries({ queryKey: getBaseJobItemsCheckQueryKey() });
    dispatchToast({
      actionType: 'distinct-id-push',
      id: job.id,
      type: ToastType.Info,
      message: jobs.title,
      render: () => <JobListItem id={job.id} isToast />,
    });
  };
}
