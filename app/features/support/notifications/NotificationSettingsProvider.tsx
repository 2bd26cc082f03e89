import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';

import { hasNotificationPermission } from '@/platform/push';
import { aLogger } from '@/services/logger/aLogger';

interface NotificationSettings {
  /** Whether the app has the system's permission for notifications. */
  isEnabled: boolean;
  handleChangeEnabled: (isEnabled: boolean) => void;
  /** Updates `isEnabled` from the system. A failure keeps the old value. */
  readPermission: () => void;
}

const NotificationSettingsContext = createContext<NotificationSettings>({
  isEnabled: false,
  handleChangeEnabled: () => undefined,
  readPermission: () => undefined,
});

export const useNotificationSettings = () => useContext(NotificationSettingsContext);

export function NotificationSettingsProvider({ children }: { children: ReactNode }) {
  const [isEnabled, handleChangeEnabled] = useState(false);

  const readPermission = useCallback(() => {
    hasNotificationPermission().then(handleChangeEnabled, (failure) => aLogger.debugError(failure));
  }, []);
  useEffect(readPermission, [readPermission]);

  const value = useMemo(
    () => ({ isEnabled, handleChangeEnabled, readPermission }),
    [isEnabled, readPermission],
  );
  return (
    <NotificationSettingsContext.Provider value={value}>{children}</NotificationSettingsContext.Provider>
  );
}
