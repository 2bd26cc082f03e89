export interface AnalyticsConfig {
  /** Empty: the service stays off, and every later call does nothing. The browser reports to the sandbox without a key. */
  apiKey: string;
  appVersion: string;
  /** The signed-in user's id; absent for a guest. */
  userId?: string;
  sessionTimeoutSeconds: number;
  /** False only when the app starts for the first time on this device. */
  isKnownInstall: boolean;
  isSendingAllowed: boolean;
}

export interface AnalyticsProfile {
  userName?: string;
  areNotificationsEnabled?: boolean;
  /** Attributes of our own. */
  custom?: Record<string, string | boolean>;
  /** Attributes that only take effect while the profile has none of that name. */
  customUnlessSet?: Record<string, string>;
}

export interface EcommerceScreen {
  name: string;
  searchQuery?: string;
  payload?: Record<string, string>;
}

export interface EcommercePrice {
  amount: { amount: number; unit: string };
}

export interface EcommerceProduct {
  sku: string;
  name?: string;
  actualPrice?: EcommercePrice;
  originalPrice?: EcommercePrice;
  payload?: Record<string, string>;
}

export interface EcommerceReferrer {
  type?: string;
  screen?: EcommerceScreen;
}

export interface EcommerceCartItem {
  product: EcommerceProduct;
  price: EcommercePrice;
  quantity: number;
  referrer?: EcommerceReferrer;
}

export interface EcommerceOrder {
  orderId: string;
  products: EcommerceCartItem[];
}

export type EcommerceEvent =
  | { type: 'showScreen'; screen: EcommerceScreen }
  | { type: 'showProduct'; product: EcommerceProduct; referrer?: EcommerceReferrer }
  | { type: 'addToCart' | 'removeFromCart'; item: EcommerceCartItem }
  | { type: 'beginCheckout' | 'purchase'; order: EcommerceOrder };

export type StartAnalytics = (config: AnalyticsConfig) => void;

/** Events sent before the start are lost. */
export type ReportAnalyticsEvent = (name: string, parameters?: Record<string, unknown>) => void;

export type ReportEcommerceEvent = (event: EcommerceEvent) => void;

/** An id or a profile given before the start reaches the service at the start. */
export type SetAnalyticsUser = (userId: string) => void;

export type ReportAnalyticsProfile = (profile: AnalyticsProfile) => void;
