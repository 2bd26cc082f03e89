/**
 * For what shows the keyboard focus in another way, or takes it without being pressed. A browser draws its
 * own line whatever the width, unless the style of the line is given too.
 */
export const noFocusRing = { outlineStyle: 'solid', outlineWidth: 0 } as const;
