import type { ReactNode } from 'react';

import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import type { ActionModalOptions } from '@/ui/kit/actionModal/actionModalTypes';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

/** The app has one dialog, and the former needs this long to slide out. */
const PAUSE_BETWEEN_DIALOGS = 300;

interface ComplaintFlow<Complaint> {
  /** `onSubmit` ends when the outcome is known. */
  renderForm: (onSubmit: (complaint: Complaint) => Promise<void>) => ReactNode;
  send: (complaint: Complaint) => Promise<unknown>;
  /** Both run once the form has been told to close. */
  onSuccess: () => void;
  onFailure: (failure: unknown) => void;
}

/** The road of every complaint: its form, the request, and the outcome, which two kinds tell in a dialog. */
export function useComplaintDialog() {
  const { error, success } = useLocale().translations.community.report;
  const { showActionModal } = useActionCallback();

  const showNext = (options: ActionModalOptions) =>
    void setTimeout(() => void showActionModal(options), PAUSE_BETWEEN_DIALOGS);

  const takeComplaint = <Complaint>({ renderForm, send, onSuccess, onFailure }: ComplaintFlow<Complaint>) =>
    showNext({
      disableHapticFeedback: true,
      // Unlike `handleClose`, this ends only its own request: a late answer may find another dialog open.
      render: ({ handleModalHide }) =>
        renderForm((complaint) =>
          send(complaint)
            .finally(() => handleModalHide())
            .then(onSuccess, onFailure),
        ),
    });

  const tellInDialog = (thanks: string) => ({
    onSuccess: () => showNext({ variant: 'success', title: success.title, text: thanks }),
    onFailure: (failure: unknown) => {
      aLogger.debugError(failure);
      showNext({ variant: 'error', ...error });
    },
  });

  return { takeComplaint, tellInDialog };
}
