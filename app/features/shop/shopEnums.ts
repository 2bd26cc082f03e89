export enum ShopOrderStatusEnum {
  /** Waits for payment. */
  Pending = 'N',
  Accepted = 'P',
  OrderCollected = 'SO',
  InDelivery = 'ZO',
  Completed = 'F',
  AtPickupPoint = 'V',
  ReturnCompleted = 'BR',
  CancellationCompleted = 'W',
  /** The buyer has requested a cancellation or a return. */
  SentRequest = 'SR',
}

export enum DeliveryMethodType {
  /** Delivery to a pickup point. */
  Pvz = 'pvz',
  Courier = 'courier',
}
