import type { CommunityProfileReportDto } from '@/api/community/userRecords';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import type { ActionModalOptions } from '@/ui/kit/actionModal/actionModalTypes';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

import { useCommunityProfileSetReportMutation } from '../memberQueries';
import { PAUSE_BETWEEN_DIALOGS } from './ReportSheet';
import { UserReportForm } from './UserReportForm';

/** Gives the function that takes a complaint about a member, sends it and tells the outcome. */
export function useComplainAboutMember(): (memberId: string) => void {
  const { error, success, successUser } = useLocale().translations.community.report;
  const { showActionModal } = useActionCallback();
  const { mutateAsync: report } = useCommunityProfileSetReportMutation();

  const showNext = (options: ActionModalOptions) =>
    void setTimeout(() => showActionModal(options), PAUSE_BETWEEN_DIALOGS);

  const send = async (id: string, complaint: CommunityProfileReportDto, closeForm: () => void) => {
    void trackAnalyticsEvent(AnalyticsCommunityEnum.UserComplaint, { ...complaint });
    let outcome: ActionModalOptions = { variant: 'success', title: success.title, text: successUser };
    try {
      await report({ id, communityProfileReportDto: complaint });
    } catch (failure) {
      aLogger.debugError(failure);
      outcome = { variant: 'error', ...error };
    }
    closeForm();
    showNext(outcome);
  };

  return (memberId) =>
    showNext({
      disableHapticFeedback: true,
      render: ({ handleModalHide }) => (
        <UserReportForm onSubmit={(complaint) => void send(memberId, complaint, () => handleModalHide())} />
      ),
    });
}
