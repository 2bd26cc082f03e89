import type { ReactNode } from 'react';

import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import type { ActionModalOptions } from '@/ui/kit/actionModal/actionModalTypes';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

/** The app has a single dialog: the next one can open only after the closing animation. */
const DIALOG_CLOSING_MS = 300;

interface ComplaintFlow<Complaint> {
  /** `onSubmit` resolves when the request has finished, also after a failure. */
  renderForm: (onSubmit: (complaint: Complaint) => Promise<void>) => ReactNode;
  send: (complaint: Complaint) => Promise<unknown>;
  /** `onSuccess` and `onFailure` run after the form has been told to close. */
  onSuccess: () => void;
  onFailure: (failure: unknown) => void;
}

/** Shows a report form, sends the report and shows the result. */
export function useComplaintDialog() {
  const { error, success } = useLocale().translations.community.report;
  const { showActionModal } = useActionCallback();

  const showDialog = (options: ActionModalOptions) =>
    void setTimeout(() => void showActionModal(options), DIALOG_CLOSING_MS);

  const showReportForm = <Complaint>({ renderForm, send, onSuccess, onFailure }: ComplaintFlow<Complaint>) =>
    showDialog({
      disableHapticFeedback: true,
      // Not `handleClose`: a late response could close another dialog that is open by then.
      render: ({ handleModalHide }) =>
        renderForm((complaint) =>
          send(complaint)
            .finally(() => handleModalHide())
            .then(onSuccess, onFailure),
        ),
    });

  const showResultInDialog = (thanks: string) => ({
    onSuccess: () => showDialog({ variant: 'success', title: success.title, text: thanks }),
    onFailure: (failure: unknown) => {
      aLogger.debugError(failure);
      showDialog({ variant: 'error', ...error });
    },
  });

  return { showReportForm, showResultInDialog };
}
