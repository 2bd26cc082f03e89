/** A browser knows no selected button, only a pressed one. */
export const getSelectedProps = (isSelected: boolean | undefined): object => ({ 'aria-pressed': isSelected });
