import type { ComponentType } from 'react';

import { lazyScreen } from '@/navigation/lazyScreen';
import { useAuth } from '@/services/auth/useAuth';

const SignInOffer = lazyScreen(() => import('@/features/auth/SignInOffer'), 'SignInOffer');

/**
 * Guests get an offer to sign in instead of the screen, as a link may open any screen. The screen is not mounted, so
 * it sends no requests.
 */
export function withSignIn(Screen: ComponentType): ComponentType {
  return function ScreenOrSignInOffer() {
    return useAuth().isAuth ? <Screen /> : <SignInOffer />;
  };
}
