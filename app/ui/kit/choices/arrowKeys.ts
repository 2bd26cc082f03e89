import { Platform, type ViewProps } from 'react-native';

const steps: Partial<Record<string, number>> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** Props for a view around radio buttons: in a browser, the arrow keys move between them. */
export const arrowKeyProps: ViewProps =
  Platform.OS === 'web'
    ? ({
        onKeyDown: (event: KeyboardEvent) => {
          const step = steps[event.key];
          if (!step) return;
          event.preventDefault();
          const group = event.currentTarget as HTMLElement;
          const choices = [
            ...group.querySelectorAll<HTMLElement>('[role="radio"]:not([aria-disabled="true"])'),
          ];
          const current = choices.indexOf(document.activeElement as HTMLElement);
          choices.at((current + step) % choices.length)?.focus();
        },
      } as ViewProps)
    : {};
