/**
 * Props for a tappable text. In a browser, a text without a URL can get the keyboard focus but does not react to
 * Enter.
 */
export const pressByEnter = (onPress: () => void): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== 'Enter') return;
    // If the handler moves the focus to a button, the same key press would also activate that button.
    event.preventDefault();
    onPress();
  },
});
