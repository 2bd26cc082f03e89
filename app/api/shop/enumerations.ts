type ValueOf<Values> = Values[keyof Values];

// The service has an enum for each field, even if the values are equal. So many names share one object.

const productTypes = { Product: 'product', Certificate: 'certificate' } as const;
type ProductType = ValueOf<typeof productTypes>;

export const ShopProductResponseTypeEnum = productTypes;
export type ShopProductResponseTypeEnum = ProductType;
export const ShopRelevantProductResponseTypeEnum = productTypes;
export type ShopRelevantProductResponseTypeEnum = ProductType;
export const ShopCartProductResponseTypeEnum = productTypes;
export type ShopCartProductResponseTypeEnum = ProductType;
export const ShopCartProductItemResponseTypeEnum = productTypes;
export type ShopCartProductItemResponseTypeEnum = ProductType;
export const ShopOrderProductResponseTypeEnum = productTypes;
export type ShopOrderProductResponseTypeEnum = ProductType;
export const ShopOrderProductItemResponseTypeEnum = productTypes;
export type ShopOrderProductItemResponseTypeEnum = ProductType;

const popularityTabs = { TopMonth: 'top-month', TopWeek: 'top-week' } as const;
type PopularityTab = ValueOf<typeof popularityTabs>;

export const ShopCatalogFilterBodyDtoTabsEnum = popularityTabs;
export type ShopCatalogFilterBodyDtoTabsEnum = PopularityTab;
export const ShopProductResponseTabsEnum = popularityTabs;
export type ShopProductResponseTabsEnum = PopularityTab;
export const ShopRelevantProductResponseTabsEnum = popularityTabs;
export type ShopRelevantProductResponseTabsEnum = PopularityTab;

export const ShopControllerGetProductsSortFieldEnum = { Price: 'price' } as const;
export type ShopControllerGetProductsSortFieldEnum = ValueOf<typeof ShopControllerGetProductsSortFieldEnum>;
export const ShopControllerGetProductsSortOrderEnum = { Asc: 'asc', Desc: 'desc' } as const;
export type ShopControllerGetProductsSortOrderEnum = ValueOf<typeof ShopControllerGetProductsSortOrderEnum>;

/** The type of a filter in the catalogue. The format of its value depends on it. */
export const ShopFilterResponseTypeEnum = {
  Checkbox: 'checkbox',
  CheckboxGroup: 'checkbox_group',
  Range: 'range',
  Color: 'color',
} as const;
export type ShopFilterResponseTypeEnum = ValueOf<typeof ShopFilterResponseTypeEnum>;

export const ShopCartCheckResponseTypeEnum = {
  /** The cart contains more pieces than are in stock. */
  Overflow: 'overflow',
  Disabled: 'disabled',
  PriceWasChanged: 'price_was_changed',
  BonusesWasChanged: 'bonuses_was_changed',
} as const;
export type ShopCartCheckResponseTypeEnum = ValueOf<typeof ShopCartCheckResponseTypeEnum>;

const contactWays = { Phone: 'phone', Email: 'email' } as const;
type ContactWay = ValueOf<typeof contactWays>;

export const ShopOrderCreateDtoContactWayEnum = contactWays;
export type ShopOrderCreateDtoContactWayEnum = ContactWay;
export const ShopOrderResponseContactWayEnum = contactWays;
export type ShopOrderResponseContactWayEnum = ContactWay;

export const ShopOrderCreateResponseTypeEnum = {
  /** The user has not enough bonuses. */
  BonusError: 'bonus-error',
  CartError: 'cart-error',
  Success: 'success',
} as const;
export type ShopOrderCreateResponseTypeEnum = ValueOf<typeof ShopOrderCreateResponseTypeEnum>;

const orderStatuses = {
  /** Waiting for payment. */
  N: 'N',
  /** Being collected. */
  P: 'P',
  /** Collected. */
  So: 'SO',
  /** Out for delivery. */
  Zo: 'ZO',
  /** Completed. */
  F: 'F',
  /** At the pickup point. */
  V: 'V',
  /** Returned. */
  Br: 'BR',
  /** Cancelled. */
  W: 'W',
  /** Cancellation or return requested. */
  Sr: 'SR',
} as const;
type OrderStatus = ValueOf<typeof orderStatuses>;

export const ShopOrderResponseStatusEnum = orderStatuses;
export type ShopOrderResponseStatusEnum = OrderStatus;
export const ShopOrdersResponseStatusEnum = orderStatuses;
export type ShopOrdersResponseStatusEnum = OrderStatus;

export const BookingCarResponseStatusEnum = {
  Processed: 'processed',
  NotPaid: 'not_paid',
  Paid: 'paid',
  Delivery: 'delivery',
  Completed: 'completed',
} as const;
export type BookingCarResponseStatusEnum = ValueOf<typeof BookingCarResponseStatusEnum>;

export const CreateUnifiedFormOrderDtoEntityEnum = { CAR_STICKER_FORM: 'car_sticker_form' } as const;
export type CreateUnifiedFormOrderDtoEntityEnum = ValueOf<typeof CreateUnifiedFormOrderDtoEntityEnum>;
export const UnifiedFormOrderEntityEnum = { CarStickerForm: 'car_sticker_form' } as const;
export type UnifiedFormOrderEntityEnum = ValueOf<typeof UnifiedFormOrderEntityEnum>;
export const UnifiedFormTypeEnum = { CarStickerForm: 'car_sticker_form' } as const;
export type UnifiedFormTypeEnum = ValueOf<typeof UnifiedFormTypeEnum>;
