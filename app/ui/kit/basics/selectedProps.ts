/** Tells screen readers whether a button is the chosen one. */
export const getSelectedProps = (isSelected: boolean | undefined): object => ({
  'aria-selected': isSelected,
});
