import { showAlert } from '@/platform/alert';
import { localizedStrings } from '@/services/locale/localizedStrings';

/** Asks "No" or "Yes" in the system's manner. Any other way out of the alert is a no. */
export async function confirmDeletion(title: string, message?: string): Promise<boolean> {
  const { alertCancel, alertOK } = localizedStrings.common;
  const pressed = await showAlert({
    title,
    message,
    buttons: [
      { text: alertCancel, style: 'cancel' },
      { text: alertOK, style: 'destructive' },
    ],
    isDismissible: true,
  });
  return pressed === 1;
}
