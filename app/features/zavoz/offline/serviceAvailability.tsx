import { createContext, type PropsWithChildren, useContext, useState } from 'react';

const IsAvailableContext = createContext(true);
const SetAvailableContext = createContext<(isAvailable: boolean) => void>(() => undefined);

/**
 * Remembers that the service has called itself disabled. It stands around the whole screen, apart from the
 * guard that draws the outcome: the buttons that float outside the scrolling content report to it too.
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

/** Gives `setIsServiceAvailable`. */
export const useZavozTelematicsOfflineMode = () => useContext(SetAvailableContext);
