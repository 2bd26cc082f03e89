export enum ShopOrderStatusEnum {
  /** Not paid yet. */
  Pending = 'N',
  Accepted = 'P',
  OrderCollected = 'SO',
  InDelivery = 'ZO',
  Completed = 'F',
  AtPickupPoint = 'V',
  ReturnCompleted = 'BR',
  CancellationCompleted = 'W',
  /** A cancellation or a return was asked for. */
  SentRequest = 'SR',
}

export enum DeliveryMethodType {
  /** To a pickup point. */
  Pvz = 'pvz',
  Courier = 'courier',
}
