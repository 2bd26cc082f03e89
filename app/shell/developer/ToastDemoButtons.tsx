/*
 * Draws a button for each entry of the demo table; a tap builds the entry's action and dispatches
 * it.
 */
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import { toastDemos } from './toastDemos';

// Outside the component, to keep counting when the screen is opened again.
let counter = 0;

export function ToastDemoButtons() {
  const dispatch = useToastsDispatch();
  return toastDemos.map(({ title, getAction, isCounted }) => (
    <ButtonWithText
      key={title}
      text={title}
      styleVariant={ButtonStyleVariantEnum.Secondary}
      onPress={() => {
        dispatch(getAction(counter));
        // Increased after the dispatch, so the first counted toast shows 0. No render is needed,
        // as the handler reads the variable at each tap.
        if (isCounted) counter += 1;
      }}
    />
  ));
}
