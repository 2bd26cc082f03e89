import type { CommunityPostReportDtoReasonEnum } from '@/api/community/enumerations';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { PostV3Api } from '@/services/backend/registry/community';
import { extractErrorMessage } from '@/services/errors/extractErrorMessage';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';

import { ReportForm } from './ReportForm';
import { useComplaintDialog } from './useComplaintDialog';

const toLines = (...lines: string[]) => lines.filter(Boolean).join('\n');

export function useOpenComplainPostModal(postId: string): () => void {
  const { community, formatString } = useLocale().translations;
  const { instance, success, error } = community.report;
  const { showReportForm } = useComplaintDialog();
  const showSuccess = useSuccessToast();
  const showError = useErrorToast();

  return () =>
    showReportForm<CommunityPostReportDtoReasonEnum>({
      renderForm: (onSubmit) => <ReportForm instance={instance.post} onSubmit={onSubmit} />,
      send: (reason) => {
        void trackAnalyticsEvent(AnalyticsCommunityEnum.PostComplaint, { reason });
        return PostV3Api.communityPostV3ControllerSetPostReport(postId, { reason });
      },
      onSuccess: () => showSuccess(toLines(success.title, formatString(success.text, instance.post))),
      onFailure: (failure) => {
        aLogger.error(failure);
        showError(toLines(error.title, error.text, extractErrorMessage(failure)));
      },
    });
}
