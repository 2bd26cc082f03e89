import type { GestureResponderEvent } from 'react-native';

/**
 * Props for a tappable text or a link. In a browser, one without a URL can get the keyboard focus but does not react to
 * Enter.
 */
export const pressByEnter = (onPress: (event: GestureResponderEvent) => void): object => ({
  // Touchables replace `onKeyDown` by their own.
  onKeyDownCapture: (event: KeyboardEvent & GestureResponderEvent) => {
    // A card also receives the keys of the buttons inside it.
    if (event.key !== 'Enter' || event.target !== event.currentTarget) return;
    // If the handler moves the focus to a button, the same key press would also activate that button.
    event.preventDefault();
    if (!event.repeat) onPress(event);
  },
});
