import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone has neither a wheel nor a Tab key. */
export function useBrowserReach(_content: RefObject<View | null>, _isClosed: boolean): void {}
