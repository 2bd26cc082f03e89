import { showAlert } from '@/platform/alert';
import { localizedStrings } from '@/services/locale/localizedStrings';

/** Shows the system's alert with "No" and "Yes". Closing it in any other way means "No". */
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
