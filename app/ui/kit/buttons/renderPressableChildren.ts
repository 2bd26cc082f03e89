import type { ReactNode } from 'react';
import type { PressableStateCallbackType } from 'react-native';

/** For buttons that render their own elements next to the caller's children. */
export const renderPressableChildren = (
  children: ReactNode | ((state: PressableStateCallbackType) => ReactNode),
  state: PressableStateCallbackType,
) => (typeof children === 'function' ? children(state) : children);
