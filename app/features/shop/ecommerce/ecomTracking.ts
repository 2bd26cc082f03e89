/*
 * Sends shop events to analytics, either directly from an action or through hooks tied to the
 * focus of a screen. Both ways end in one gate, which checks the tracking setting and keeps
 * reporting errors away from the caller.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { reportEcommerceEvent } from '@/platform/analytics';
import type { EcommerceEvent } from '@/platform/analytics/types';
import { getIsTrackingEnabled } from '@/services/analytics/analyticsTracking';
import { aLogger } from '@/services/logger/aLogger';

import {
  type EcomCartItemDto,
  type EcomOrder,
  type EcomProductDto,
  type EcomReferrer,
  type EcomRoute,
  type EcomScreen,
  getEcomScreen,
} from './ecomRecords';

function track(event: EcommerceEvent): void {
  // The setting is read for each event, so a change takes effect from the next one.
  if (!getIsTrackingEnabled()) return;
  try {
    reportEcommerceEvent(event);
  } catch (failure) {
    // A failure in analytics must not stop the purchase.
    aLogger.debugError(failure);
  }
}

export const trackEcomOpenPage = (screen: EcomScreen) => track({ type: 'showScreen', screen });
export const trackEcomOpenProductDetail = (product: EcomProductDto, referrer?: EcomReferrer) =>
  track({ type: 'showProduct', product, referrer });
export const trackEcomAddToCart = (item: EcomCartItemDto) => track({ type: 'addToCart', item });
export const trackEcomRemoveFromCart = (item: EcomCartItemDto) => track({ type: 'removeFromCart', item });
export const trackEcomCreateOrder = (order: EcomOrder) => track({ type: 'beginCheckout', order });
export const trackEcomPurchase = (order: EcomOrder) => track({ type: 'purchase', order });

/** Reports on each focus, and when a dependency changes. Compares dependencies by value. */
function useReportOnFocus(report: () => void, dependencies: readonly unknown[]): void {
  const isFocused = useIsFocused();
  // The effect sees the newest `report` without depending on it. As a dependency, the callers'
  // inline functions would trigger a report on each render.
  const reportNow = useEffectEvent(report);
  // Callers may pass a new array on each render, since equal contents give the same string.
  const key = JSON.stringify(dependencies);
  useEffect(() => {
    if (isFocused) reportNow();
  }, [isFocused, key]);
}

export const useTrackEcomOpenPage = (screen: EcomScreen, dependencies: readonly unknown[] = []) =>
  useReportOnFocus(() => trackEcomOpenPage(screen), dependencies);

/** The referrer is the previous route. `buildReferrer` can add fields to it. */
export function useTrackEcomOpenProductDetail(
  product: EcomProductDto | undefined,
  buildReferrer: (previous?: EcomRoute) => EcomReferrer | undefined,
  dependencies: readonly unknown[] = [],
): void {
  const navigation = useNavigation();
  useReportOnFocus(() => {
    // A product that is still loading is not reported. The dependencies must therefore change when
    // it arrives, or the report waits for the next focus.
    if (!product) return;
    // The route before the last one, or undefined when the navigator holds a single route.
    const previous = navigation.getState()?.routes.at(-2);
    const own = buildReferrer(previous);
    // Fields of `own.screen` are spread last, so a payload given there replaces the whole payload
    // of the previous route.
    trackEcomOpenProductDetail(
      product,
      previous ? { ...own, screen: { ...getEcomScreen(previous), ...own?.screen } } : own,
    );
  }, dependencies);
}
