import { StackActions, useRoute } from '@react-navigation/native';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

import { MAX_SETUP_PROFILE_STEP } from '../ProfileSetupStepsEnum';

/** Returns a function that opens the next step, or the PIN screen after the last one. */
export function useSetNextSetupAccountStep() {
  const { step } = useRouteParams('SetupAccount');
  const { key } = useRoute();
  const navigation = useAppNavigation();
  const { whenFocused } = useSafeNavigation();

  return () => {
    // The next step is already open after a double tap, or when the user has skipped this step during a save.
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
