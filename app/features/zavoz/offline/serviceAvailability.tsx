import { createContext, type PropsWithChildren, useContext, useState } from 'react';

const IsAvailableContext = createContext(true);
const SetAvailableContext = createContext<(isAvailable: boolean) => void>(() => undefined);

/**
 * Remembers that a command was rejected with SERVICE_DISABLED. Must wrap the whole screen, because the floating
 * buttons, which are outside the scroll view, also use it.
 */
export function ServiceAvailabilityProvider({ children }: PropsWithChildren) {
  const [isServiceAvailable, setIsServiceAvailable] = useState(true);
  return (
    <SetAvailableContext.Provider value={setIsServiceAvailable}>
      <IsAvailableContext.Provider value={isServiceAvailable}>{children}</IsAvailableContext.Provider>
    </SetAvailableContext.Provider>
  );
}

export const useIsServiceAvailable = () => useContext(IsAvailableContext);

/** Returns `setIsServiceAvailable`. */
export const useZavozTelematicsOfflineMode = () => useContext(SetAvailableContext);
