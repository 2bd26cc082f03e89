import type { ReactNode } from 'react';

/** On the phone a list under another screen keeps its size, and nothing has to stand still. */
export const PausedWhileHidden = ({ children }: { children: ReactNode }) => children;
