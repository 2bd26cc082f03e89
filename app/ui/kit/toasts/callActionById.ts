import { openTarget } from '@/navigation/openTarget';
import type { RootRouteName } from '@/navigation/routeParams';
import { storage } from '@/services/storage/storage';
import { assertNever } from '@/services/utils/assertNever';

import { NotificationActionId, type ToastAction } from './toastTypes';

// The type of the action guarantees that the parameters belong to the route.
const openRoute = openTarget as (name: RootRouteName, params?: object) => void;

/** Resolves after the action. Rejects if the caller's callback fails. */
export async function callActionById(action: ToastAction): Promise<void> {
  switch (action.type) {
    case NotificationActionId.NavigateTo:
      return openRoute(action.payload.screen, action.payload.params);
    case NotificationActionId.RestartApp:
      return undefined;
    case NotificationActionId.SaveToStorage:
      return storage.general.set(action.payload.key, action.payload.value);
    case NotificationActionId.CustomCallback:
      await action.payload.callback();
      return undefined;
    default:
      return assertNever(action);
  }
}
