import { useMutation } from '@tanstack/react-query';

import type { CommunityPostCommentReportDto } from '@/api/community/commentRecords';
import type { CommunityPostReportDtoReasonEnum } from '@/api/community/enumerations';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { CommentsV3Api } from '@/services/backend/registry/community';
import { useLocale } from '@/services/locale/useLocale';

import { ReportForm } from '../../reports/ReportForm';
import { useComplaintDialog } from '../../reports/useComplaintDialog';

export const useCommentReportMutation = () =>
  useMutation({
    mutationFn: ({ commentId, data }: { commentId: string; data: CommunityPostCommentReportDto }) =>
      CommentsV3Api.communityPostCommentV3ControllerSetPostCommentReport(commentId, data),
  });

export function useCommunityCommentActions() {
  const { community, formatString } = useLocale().translations;
  const { instance, success } = community.report;
  const { showReportForm, showResultInDialog } = useComplaintDialog();
  const { mutateAsync: report } = useCommentReportMutation();

  const handleComplain = (commentId: string) =>
    showReportForm<CommunityPostReportDtoReasonEnum>({
      renderForm: (onSubmit) => <ReportForm instance={instance.comment} onSubmit={onSubmit} />,
      send: (reason) => {
        void trackAnalyticsEvent(AnalyticsCommunityEnum.CommentComplaint, { reason });
        return report({ commentId, data: { reason } });
      },
      ...showResultInDialog(formatString(success.text, instance.comment)),
    });

  return { handleComplain };
}
