import type { CommunityPostReportDtoReasonEnum } from '@/api/community/enumerations';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { PostV3Api } from '@/services/backend/registry/community';
import { extractErrorMessage } from '@/services/errors/errorMessages';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import { ReportForm } from './ReportForm';
import { PAUSE_BETWEEN_DIALOGS } from './ReportSheet';

/** Gives the function that asks for the reason of a complaint about the post, sends it and tells the outcome. */
export function useOpenComplainPostModal(postId: string): () => void {
  const { translations } = useLocale();
  const { showActionModal } = useActionCallback();
  const showToast = useToastsDispatch();
  const { instance, success, error } = translations.community.report;

  const tell = (type: ToastType, ...lines: string[]) =>
    showToast({
      actionType: 'push',
      type,
      isAutoDismissible: true,
      message: lines.filter(Boolean).join('\n'),
    });

  const send = async (reason: CommunityPostReportDtoReasonEnum, closeForm: () => void) => {
    void trackAnalyticsEvent(AnalyticsCommunityEnum.PostComplaint, { reason });
    try {
      await PostV3Api.communityPostV3ControllerSetPostReport(postId, { reason });
      closeForm();
      tell(ToastType.Success, success.title, translations.formatString(success.text, instance.post));
    } catch (failure) {
      aLogger.error(failure);
      closeForm();
      tell(ToastType.Error, error.title, error.text, extractErrorMessage(failure));
    }
  };

  const showForm = () =>
    showActionModal({
      disableHapticFeedback: true,
      render: ({ handleModalHide }) => (
        <ReportForm
          instance={instance.post}
          onSubmit={(reason) => void send(reason, () => handleModalHide())}
        />
      ),
    });

  return () => void setTimeout(showForm, PAUSE_BETWEEN_DIALOGS);
}
