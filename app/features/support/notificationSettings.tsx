import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';

import { hasNotificationPermission } from '@/platform/push';
import { aLogger } from '@/services/logger/aLogger';

interface NotificationSettings {
  /** Whether the system shows the app's notifications. */
  isEnabled: boolean;
  handleChangeEnabled: (isEnabled: boolean) => void;
}

const NotificationSettingsContext = createContext<NotificationSettings>({
  isEnabled: false,
  handleChangeEnabled: () => undefined,
});

export const useNotificationSettings = () => useContext(NotificationSettingsContext);

export function NotificationSettingsProvider({ children }: { children: ReactNode }) {
  const [isEnabled, handleChangeEnabled] = useState(false);

  useEffect(() => {
    hasNotificationPermission().then(handleChangeEnabled, (failure) => aLogger.debugError(failure));
  }, []);

  const value = useMemo(() => ({ isEnabled, handleChangeEnabled }), [isEnabled]);
  return (
    <NotificationSettingsContext.Provider value={value}>{children}</NotificationSettingsContext.Provider>
  );
}
