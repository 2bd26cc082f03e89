import type { SetUpDesktopScrolling } from './types';

/** Not needed on a phone. */
export const setUpDesktopScrolling: SetUpDesktopScrolling = () => undefined;
