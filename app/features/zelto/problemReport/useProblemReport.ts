import { useState } from 'react';

import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsSupportEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { SupportTelematicsApi } from '@/services/backend/registry/telematics';
import { getServiceMessage } from '@/services/errors/extractErrorMessage';
import { useLocale } from '@/services/locale/useLocale';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { useSend } from '@/ui/kit/requests/useSend';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';

import { readPhoneData } from './readPhoneData';
import { uploadLog } from './reportFiles';
import { useReportPhotos } from './useReportPhotos';
import { getCodeErrorText } from '../accessCode/getCodeErrorText';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';

export interface ProblemForm {
  /** The id of the selected reason. */
  problem: string;
  description: string;
  areLogsAttached: boolean;
}

export function useProblemReport() {
  const { about, request } = useLocale().translations;
  const { activeVIN } = useZeltoTelematicsInfo();
  const showErrorModal = useErrorModal();
  const showSuccess = useSuccessToast();
  const { close } = useSafeNavigation();
  const [isUploadingLog, setIsUploadingLog] = useState(false);

  const showFailure = (text?: string) => showErrorModal(about.errorRequest, text);
  const photos = useReportPhotos((failure) => showFailure(getServiceMessage(failure)));

  const sendReport = async ({ problem: reasonId, description: text, areLogsAttached }: ProblemForm) => {
    const pictures = await photos.whenUploaded();
    if (!pictures) return false;
    setIsUploadingLog(areLogsAttached);
    const logs = areLogsAttached ? await uploadLog().finally(() => setIsUploadingLog(false)) : [];

    const fileIds = [...pictures, ...logs].map(({ id }) => id);
    const report = { text, reasonId, fileIds, additionalData: await readPhoneData() };
    void trackAnalyticsEvent(AnalyticsSupportEnum.ZAV, report);
    await SupportTelematicsApi.telematicsSupportControllerSendProblemReport({
      ...report,
      vin: activeVIN ?? undefined,
    });
    return true;
  };

  const { send, isSending } = useSend(sendReport, {
    onSuccess: (isSent) => {
      if (!isSent) return;
      showSuccess(request.success.title);
      close();
    },
    onFailure: (failure) => showFailure(getCodeErrorText(failure)),
  });

  return { photos, send, isSending, isUploadingLog };
}
