import type { ReactNode } from 'react';

/** Only needed in the browser: on the phone, a list below another screen keeps its size. */
export const PausedWhileHidden = ({ children }: { children: ReactNode }) => children;
