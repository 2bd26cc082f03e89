/**
 * Properties for a text that can be pressed. A browser lets the keyboard reach such a text, but not press
 * it unless it leads to an address of its own.
 */
export const pressByEnter = (onPress: () => void): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== 'Enter') return;
    // If the press moves the focus to a button, the same stroke would press that one too.
    event.preventDefault();
    onPress();
  },
});
