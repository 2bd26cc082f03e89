/** Lets a mouse scroll the lists as a finger does. */
export type SetUpDesktopScrolling = () => void;
