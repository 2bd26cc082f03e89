/** ARIA has no `aria-selected` for buttons, only `aria-pressed`. */
export const getSelectedProps = (isSelected: boolean | undefined): object => ({ 'aria-pressed': isSelected });
