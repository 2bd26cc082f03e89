import { Platform } from 'react-native';

/** For buttons inside a text field: in a browser, a click on them would remove the focus from the field. */
export const keepFocusProps: object =
  Platform.OS === 'web' ? { onMouseDown: (event: Event) => event.preventDefault() } : {};
