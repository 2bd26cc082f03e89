import type { ComponentType, PropsWithChildren } from 'react';
import { Defs as SvgDefs } from 'react-native-svg';

/** The library's component, whose types for the browser leave out the children. */
export const Defs = SvgDefs as ComponentType<PropsWithChildren>;
