import { openTarget } from '@/navigation/openTarget';
import type { RootRouteName } from '@/navigation/routeParams';
import { storage } from '@/services/storage/storage';
import { assertNever } from '@/services/utils/assertNever';

import { NotificationActionId, type ToastAction } from './toastTypes';

// The action's type has already paired the route with its parameters.
const openRoute = openTarget as (name: RootRouteName, params?: object) => void;

/** Completes when the action has run; rejects with the failure of a caller's own callback. */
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
