import { createGate } from '@/services/utils/createGate';

const navigationReady = createGate();
const firstQueries = createGate();
const startupPromptCheck = createGate();

/** Passed when the navigation container has rendered its first state. */
export const finishNavigationReadyPromise = navigationReady.open;
export const waitForNavigationReady = navigationReady.wait;

/** Passed when the start-up no longer waits for responses. The start-up cover stays visible a little longer. */
export const finishFirstQueries = firstQueries.open;
export const waitForFirstQueries = firstQueries.wait;

/** Passed when it is decided whether this start shows the app survey. Other prompts wait for it. */
export const finishStartupPromptCheck = startupPromptCheck.open;
export const waitForStartupPromptCheck = startupPromptCheck.wait;
