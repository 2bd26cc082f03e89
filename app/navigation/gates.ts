import { whenUnblocked } from '@/platform/uiBlockers';

import { createGate } from './createGate';

const navigationReady = createGate(false);
const firstAnswers = createGate(false);
const statusBarInit = createGate(false);
const startupPromptCheck = createGate(false);

// Initially open, so that code which runs before the start-up sequence does not wait for it.
const bootstrap = createGate(true);

/** Opened when the navigation container has rendered its first state. */
export const finishNavigationReadyPromise = navigationReady.open;
export const waitForNavigationReady = navigationReady.wait;

/** Opened when the start-up no longer waits for responses. The cover stays visible a little longer. */
export const finishFirstAnswers = firstAnswers.open;
export const waitForFirstAnswers = firstAnswers.wait;

/** Opened just before the start-up cover is replaced by the first screens. */
export const setStatusBarInitFinished = statusBarInit.open;
export const waitForStatusBarInit = statusBarInit.wait;

/** Opened when the app-survey check of this start has ended. */
export const finishStartupPromptCheck = startupPromptCheck.open;
export const waitForStartupPromptCheck = startupPromptCheck.wait;

export const beginBootstrap = bootstrap.close;
export const finishBootstrap = bootstrap.open;
export const waitForBootstrap = bootstrap.wait;

/** Does not wait for the policies. For work that opens no screen, like reporting that a push was tapped. */
export const waitForAutoNavigationAllowed = () => whenUnblocked('start', 'sign-in', 'lock', 'sign-out');
