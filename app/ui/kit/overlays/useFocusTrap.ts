import type { RefObject } from 'react';
import type { View } from 'react-native';

/**
 * Only needed in the browser: on the phone, the back button closes dialogs, and screen readers find new content
 * themselves.
 */
export function useFocusTrap(_dialog: RefObject<View | null>, _isOpen: boolean, _onClose: () => void): void {}
