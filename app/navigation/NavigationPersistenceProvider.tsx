/*
 * Provides one saved navigation state to its children. The initializer passed to `useState` runs
 * once per mount, so the context value stays the same object.
 */
import { type ReactNode, useState } from 'react';

import { createSavedNavigationState } from './savedNavigationState';
import { PersistNavigationContext } from './useNavigationPersistence';

export function NavigationPersistenceProvider({ children }: { children: ReactNode }) {
  const [value] = useState(createSavedNavigationState);
  return <PersistNavigationContext.Provider value={value}>{children}</PersistNavigationContext.Provider>;
}
