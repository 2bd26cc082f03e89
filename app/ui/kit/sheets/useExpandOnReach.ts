import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Only needed in the browser: a phone has neither a mouse wheel nor a Tab key. */
export function useExpandOnReach(_content: RefObject<View | null>, _isClosed: boolean): void {}
