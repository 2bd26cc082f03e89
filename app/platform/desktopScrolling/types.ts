/** Lets users scroll lists by dragging with the mouse. */
export type SetUpDesktopScrolling = () => void;
