import type { SetUpDesktopScrolling } from './types';

/** A phone has no mouse. */
export const setUpDesktopScrolling: SetUpDesktopScrolling = () => undefined;
