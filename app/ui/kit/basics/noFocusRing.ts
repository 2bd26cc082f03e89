/**
 * Removes the browser's focus outline, for elements that show the focus in another way or receive it from code. The
 * width alone has no effect: browsers ignore it without `outlineStyle`.
 */
export const noFocusRing = { outlineStyle: 'solid', outlineWidth: 0 } as const;
