import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On the phone the system's back button closes dialogs, and screen readers follow the new content by themselves. */
export function useFocusTrap(_dialog: RefObject<View | null>, _isOpen: boolean, _onClose: () => void): void {}
