type ValueOf<Values> = Values[keyof Values];

export const BonusLogResponseTypeEnum = { Accrual: 'accrual', Hold: 'hold', Remove: 'remove' } as const;
export type BonusLogResponseTypeEnum = ValueOf<typeof BonusLogResponseTypeEnum>;

export const BonusLogResponseOperationEnum = {
  AccountRegistration: 'account_registration',
  CommunityRegistration: 'community_registration',
  AddCar: 'add_car',
  CommunityPostCreate: 'community_post_create',
  CommunityPostCommentCreate: 'community_post_comment_create',
  SendFeedback: 'send_feedback',
  SendNps: 'send_nps',
  InviteUser: 'invite_user',
  CsiForm: 'csi_form',
  SsiForm: 'ssi_form',
  Encouragement: 'encouragement',
  ShopOrderPayment: 'shop_order_payment',
  ShopOrderReturn: 'shop_order_return',
  /** A user with a referral code booked a car. "Ref" marks the points for the friend who shared the code. */
  BookingCarReq: 'booking_car_req',
  BookingCarReqRef: 'booking_car_req_ref',
  /** The same, but after the purchase. */
  BookingCarAdd: 'booking_car_add',
  BookingCarAddRef: 'booking_car_add_ref',
  ExpiredBonuses: 'expired_bonuses',
} as const;
export type BonusLogResponseOperationEnum = ValueOf<typeof BonusLogResponseOperationEnum>;

/** The kind of record that the `entityId` of a log entry refers to. */
export const BonusLogResponseEntityEnum = {
  CommunityPost: 'community_post',
  CommunityPostComment: 'community_post_comment',
  FeedbackForm: 'feedback_form',
  NpsForm: 'nps_form',
  /** A car in the users service. */
  UserCar: 'user_car',
  User: 'user',
  ShopOrder: 'shop_order',
  BookingCar: 'booking_car',
} as const;
export type BonusLogResponseEntityEnum = ValueOf<typeof BonusLogResponseEntityEnum>;
