import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

export type RouteEntry = {
  /** Reads its parameters with `useRoute`. */
  screen: ComponentType;
  /** Opened as a modal over the previous screen. */
  isModal?: boolean;
  /** Replaced with a notice while the backend reports maintenance work on the car stock. */
  isClosedWithStock?: boolean;
  /** Guests see an offer to sign in instead: links can open every screen, also for guests. */
  needsAccount?: boolean;
  options?: NativeStackNavigationOptions;
};

/** A feature's routes. The compiler checks that each of its route names has an entry. */
export type RouteTable<Params> = { [Name in keyof Params]: RouteEntry };
