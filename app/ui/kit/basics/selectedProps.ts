/** Tells screen readers whether a button is selected. */
export const getSelectedProps = (isSelected: boolean | undefined): object => ({
  'aria-selected': isSelected,
});
