import type { ViewProps } from 'react-native';

const keySteps: Partial<Record<string, number>> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/** Props that let screen readers and the arrow keys change a draggable control by one step. */
export const getAdjustableProps = (changeBy: (step: number) => void, isDisabled = false) =>
  ({
    accessible: true,
    accessibilityRole: 'adjustable',
    'aria-disabled': isDisabled,
    tabIndex: 0,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => {
      if (!isDisabled) changeBy(nativeEvent.actionName === 'increment' ? 1 : -1);
    },
    onKeyDown: (event: KeyboardEvent) => {
      const step = keySteps[event.key];
      if (!step || isDisabled) return;
      event.preventDefault();
      changeBy(step);
    },
  }) as ViewProps;
