import { openOverlayDoor, shutOverlayDoor } from '@/platform/overlayDoor';

import { createGate } from './createGate';

const navigationReady = createGate(false);
const firstAnswers = createGate(false);
const statusBarInit = createGate(false);
const startupPromptCheck = createGate(false);

// Code that runs before the start-up sequence has begun must not wait for it.
const bootstrap = createGate(true);
const autoNavigation = createGate(true);
const mandatoryScreens = createGate(true);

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

/**
 * While this gate is closed (start-up cover, PIN lock, greeting) nothing from outside
 * (pushes, links, prompts) may put a screen over what the user sees.
 */
export const holdAutoNavigation = autoNavigation.close;
export const isAutoNavigationAllowed = autoNavigation.isOpen;
export const waitForAutoNavigationAllowed = autoNavigation.wait;

let mandatoryCount = 0;

/** For as long as a screen that the user has to finish is open, the outside waits. Gives the function that ends it. */
export function holdForMandatoryScreen(): () => void {
  mandatoryCount++;
  mandatoryScreens.close();
  return () => {
    mandatoryCount--;
    if (mandatoryCount === 0) mandatoryScreens.open();
  };
}

/** Nothing covers the screens, and none of them has to be finished first. */
export const areScreensFree = (): boolean => autoNavigation.isOpen() && mandatoryScreens.isOpen();
export const waitForFreeScreens = async (): Promise<void> => {
  await autoNavigation.wait();
  await mandatoryScreens.wait();
};

/** The lock holds back the outside and, besides, all that is drawn over the screens. */
export function holdForLock(): void {
  holdAutoNavigation();
  shutOverlayDoor();
}

/** Ends either hold. */
export function allowAutoNavigation(): void {
  openOverlayDoor();
  autoNavigation.open();
}
