import { useState } from 'react';
import { View } from 'react-native';

import type { UserJobStatusEnum } from '@/api/users/enumerations';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { lookUp } from '@/services/utils/lookUp';
import { ActionCallbackModal } from '@/ui/kit/actionModal/ActionCallbackModal';
import { useLocalActionCallback } from '@/ui/kit/actionModal/useLocalActionCallback';
import { Divider } from '@/ui/kit/cards/Divider';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { JobDetailLogSection } from '../jobs/JobDetailLogSection';
import { JobListItem } from '../jobs/JobListItem';

/** A job and its log. If the screen is opened by a link, `type` is missing, and so is the title. */
export function JobDetailScreen() {
  const { jobs } = useLocale().translations;
  const { id, type } = useRouteParams('JobDetail');
  const jobId = String(id);
  const { isVisible, options, showModal } = useLocalActionCallback();
  // Render the log only after the job has loaded. Before, it would say that nothing was found.
  const [status, setStatus] = useState<UserJobStatusEnum>();

  return (
    <>
      <FullScreenBackLayout
        isBackgroundStaticImage
        fixTitleOverflow
        title={lookUp(jobs.types, type)}
        testID="JOB_DETAIL"
      >
        <View style={[sharedLayoutStyles.paddingHorizontal, sharedLayoutStyles.pt8]}>
          <JobListItem isDetail id={jobId} onJobStatusChange={setStatus} />
          <Divider style={sharedLayoutStyles.mt20} />
        </View>
        {status && <JobDetailLogSection jobId={jobId} jobStatus={status} showModal={showModal} />}
      </FullScreenBackLayout>
      <ActionCallbackModal {...options} isVisible={isVisible} />
    </>
  );
}
