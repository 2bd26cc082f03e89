import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

export type RouteEntry = {
  /** Reads what it needs of the route by `useRoute`. */
  screen: ComponentType;
  /** Shown over the screen below, as a sheet of its own. */
  isModal?: boolean;
  /** Closed with a notice while the backend announces works on the car stock. */
  isClosedWithStock?: boolean;
  /** A guest, whom a link may lead here, is offered the sign-in in its place. */
  needsAccount?: boolean;
  options?: NativeStackNavigationOptions;
};

/** A feature's routes; the compiler holds it to the feature's route parameters, name by name. */
export type RouteTable<Params> = { [Name in keyof Params]: RouteEntry };
