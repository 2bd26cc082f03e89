import { StackActions, useRoute } from '@react-navigation/native';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

import { MAX_SETUP_PROFILE_STEP } from '../ProfileSetupStepsEnum';

/** Gives the function that leads from a step of the set-up to the next, and from the last to the PIN. */
export function useSetNextSetupAccountStep() {
  const { step } = useRouteParams('SetupAccount');
  const { key } = useRoute();
  const navigation = useAppNavigation();
  const { whenFocused } = useSafeNavigation();

  return () => {
    // After a second press, or a save that ends when its step has been skipped, the next step is open already.
    if (navigation.getState()?.routes.findLast(({ name }) => name === 'SetupAccount')?.key !== key) return;
    whenFocused(() =>
      navigation.dispatch(
        step >= MAX_SETUP_PROFILE_STEP
          ? StackActions.replace('Lock')
          : StackActions.push('SetupAccount', { step: step + 1 }),
      ),
    );
  };
}
