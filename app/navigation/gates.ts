import { createGate } from './createGate';

const navigationReady = createGate();
const firstQueries = createGate();
const startupPromptCheck = createGate();

/** Opened when the navigation container has rendered its first state. */
export const finishNavigationReadyPromise = navigationReady.open;
export const waitForNavigationReady = navigationReady.wait;

/** Opened when the start-up no longer waits for responses. The cover stays visible a little longer. */
export const finishFirstQueries = firstQueries.open;
export const waitForFirstQueries = firstQueries.wait;

/** Opened when the app-survey check of this start has ended. */
export const finishStartupPromptCheck = startupPromptCheck.open;
export const waitForStartupPromptCheck = startupPromptCheck.wait;
