import { useMutation } from '@tanstack/react-query';

import type { CommunityPostCommentReportDto } from '@/api/community/commentRecords';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { CommentsV3Api } from '@/services/backend/registry/community';
import { useLocale } from '@/services/locale/useLocale';
import type { ActionModalOptions } from '@/ui/kit/actionModal/actionModalTypes';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

import { ReportForm } from '../../reports/ReportForm';
import { PAUSE_BETWEEN_DIALOGS } from '../../reports/ReportSheet';

export const useCommentReportMutation = () =>
  useMutation({
    mutationFn: ({ commentId, data }: { commentId: string; data: CommunityPostCommentReportDto }) =>
      CommentsV3Api.communityPostCommentV3ControllerSetPostCommentReport(commentId, data),
  });

export function useCommunityCommentActions() {
  const { common, community, formatString } = useLocale().translations;
  const { error, instance, success } = community.report;
  const { showActionModal } = useActionCallback();
  const { mutateAsync: report } = useCommentReportMutation();

  const showSoon = (options: ActionModalOptions) =>
    void setTimeout(() => void showActionModal(options), PAUSE_BETWEEN_DIALOGS);

  const send = async (commentId: string, data: CommunityPostCommentReportDto, hideForm: () => void) => {
    void trackAnalyticsEvent(AnalyticsCommunityEnum.CommentComplaint, { reason: data.reason });
    const outcome = await report({ commentId, data }).then(
      (): ActionModalOptions => ({
        variant: 'success',
        title: success.title,
        text: formatString(success.text, instance.comment),
      }),
      (): ActionModalOptions => ({ variant: 'error', ...error }),
    );
    hideForm();
    showSoon({ ...outcome, buttonText: common.close });
  };

  const handleComplain = (commentId: string) =>
    showSoon({
      disableHapticFeedback: true,
      render: ({ handleClose }) => (
        <ReportForm
          instance={instance.comment}
          onSubmit={(reason) => void send(commentId, { reason }, handleClose)}
        />
      ),
    });

  return { handleComplain };
}
