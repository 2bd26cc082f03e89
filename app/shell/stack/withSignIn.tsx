import type { ComponentType } from 'react';

import { lazyScreen } from '@/navigation/lazyScreen';
import { useAuth } from '@/services/auth/useAuth';

const SignInOffer = lazyScreen(() => import('@/features/auth/SignInOffer'), 'SignInOffer');

/** A link may lead a guest to any screen. One that needs an account is not mounted for them, so it asks nothing. */
export function withSignIn(Screen: ComponentType): ComponentType {
  return function ScreenOrSignInOffer() {
    return useAuth().isAuth ? <Screen /> : <SignInOffer />;
  };
}
