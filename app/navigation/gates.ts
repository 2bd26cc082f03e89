import { whenUnblocked } from '@/platform/uiBlockers';

import { createGate } from './createGate';

const navigationReady = createGate(false);
const firstAnswers = createGate(false);
const statusBarInit = createGate(false);
const startupPromptCheck = createGate(false);

// Code that runs before the start-up sequence has begun must not wait for it.
const bootstrap = createGate(true);

/** Opened by the navigation container once it has drawn its first state. */
export const finishNavigationReadyPromise = navigationReady.open;
export const waitForNavigationReady = navigationReady.wait;

/** Opened by the start-up once it waits for no more answers; the cover stays a moment longer. */
export const finishFirstAnswers = firstAnswers.open;
export const waitForFirstAnswers = firstAnswers.wait;

/** Opened by the start-up cover just before it gives way to the first screens. */
export const setStatusBarInitFinished = statusBarInit.open;
export const waitForStatusBarInit = statusBarInit.wait;

/** Opened when the app-survey check of this start has ended. */
export const finishStartupPromptCheck = startupPromptCheck.open;
export const waitForStartupPromptCheck = startupPromptCheck.wait;

export const beginBootstrap = bootstrap.close;
export const finishBootstrap = bootstrap.open;
export const waitForBootstrap = bootstrap.wait;

/** For what opens nothing yet, like the report of a pressed push: it need not wait for the policies. */
export const waitForAutoNavigationAllowed = () => whenUnblocked('start', 'sign-in', 'lock', 'sign-out');
