import type { CommunityProfileReportDto } from '@/api/community/userRecords';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useLocale } from '@/services/locale/useLocale';

import { useCommunityProfileSetReportMutation } from '../memberQueries';
import { useComplaintDialog } from './useComplaintDialog';
import { UserReportForm } from './UserReportForm';

export function useComplainAboutMember(): (memberId: string) => void {
  const { successUser } = useLocale().translations.community.report;
  const { showReportForm, showResultInDialog } = useComplaintDialog();
  const { mutateAsync: report } = useCommunityProfileSetReportMutation();

  return (id) =>
    showReportForm<CommunityProfileReportDto>({
      renderForm: (onSubmit) => <UserReportForm onSubmit={onSubmit} />,
      send: (complaint) => {
        void trackAnalyticsEvent(AnalyticsCommunityEnum.UserComplaint, { ...complaint });
        return report({ id, communityProfileReportDto: complaint });
      },
      ...showResultInDialog(successUser),
    });
}
