import type { ComponentType, PropsWithChildren } from 'react';
import { Defs as SvgDefs } from 'react-native-svg';

/** react-native-svg's `Defs`, whose types for the browser lack `children`. */
export const Defs = SvgDefs as ComponentType<PropsWithChildren>;
