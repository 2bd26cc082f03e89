import { createContext } from 'react';

import type { Toast } from './toastTypes';

/** All toasts, the oldest first. */
export const ToastsContext = createContext<readonly Toast[]>([]);
