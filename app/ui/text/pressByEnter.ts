/**
 * Properties for a text that can be pressed. A browser lets the keyboard reach such a text, but not press
 * it unless it leads to an address of its own.
 */
export const pressByEnter = (onPress: () => void): object => ({
  onKeyDown: ({ key }: { key: string }) => {
    if (key === 'Enter') onPress();
  },
});
