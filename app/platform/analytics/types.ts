export interface AnalyticsConfig {
  /** If empty, all calls do nothing. The browser version needs no key: it reports to the sandbox. */
  apiKey: string;
  appVersion: string;
  /** Undefined for a guest. */
  userId?: string;
  sessionTimeoutSeconds: number;
  /** False only at the first start on this device. */
  isKnownInstall: boolean;
  isSendingAllowed: boolean;
}

export interface AnalyticsProfile {
  userName?: string;
  areNotificationsEnabled?: boolean;
  custom?: Record<string, string | boolean>;
  /** Custom attributes that are set only if the profile does not have them yet. */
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

/** Events before the start are lost. */
export type ReportAnalyticsEvent = (name: string, parameters?: Record<string, unknown>) => void;

export type ReportEcommerceEvent = (event: EcommerceEvent) => void;

/** Can be called before the start: id and profile are then sent at the start. */
export type SetAnalyticsUser = (userId: string) => void;

export type ReportAnalyticsProfile = (profile: AnalyticsProfile) => void;
