/**
 * Holds the fixed strings that notifications use, as constant objects paired with union types of
 * the same name. An importer gets both through one name: the object for values at run time, the
 * type for annotations.
 */
type ValueOf<Values> = Values[keyof Values];

/** The type of a notification. It determines what a tap opens. */
export const NotificationResponseTypeEnum = {
  News: 'news',
  ProfileUpdate: 'profile_update',
  CommunityPostStatus: 'community_post_status',
  CommunityFollowers: 'community_followers',
  CommunityPostComments: 'community_post_comments',
  CommunityCommentComments: 'community_comment_comments',
  CommunityPostLikes: 'community_post_likes',
  CommunityCommentLikes: 'community_comment_likes',
  Bonuses: 'bonuses',
  Contests: 'contests',
  CommunityProfileBan: 'community_profile_ban',
  Advertisement: 'advertisement',
  Shop: 'shop',
  Reminder: 'reminder',
  TelematicsMessage: 'telematics_message',
  Service: 'service',
  Jobs: 'jobs',
} as const;
/**
 * `as const` keeps the literals, so this is `'news' | 'profile_update' | …`; without it the type
 * would widen to `string`.
 */
export type NotificationResponseTypeEnum = ValueOf<typeof NotificationResponseTypeEnum>;

/**
 * Each alias exports both the object and the type, so a new notification type also becomes a valid
 * filter value.
 */
export {
  NotificationResponseTypeEnum as NotificationControllerFindManyFilterTypesEnum,
  NotificationResponseTypeEnum as NotificationControllerCountFilterTypesEnum,
  NotificationResponseTypeEnum as NotificationControllerCountTestFilterTypesEnum,
};

/** The kind of record that `entityId` refers to. */
export const NotificationResponseEntityEnum = {
  Publication: 'publication',
  CommunityUser: 'community_user',
  CommunityPostComment: 'community_post_comment',
  CommunityPost: 'community_post',
  BonusLog: 'bonus_log',
  ShopOrder: 'shop_order',
  VidodCard: 'vidod_card',
  /** A car in the users service. */
  UserCar: 'user_car',
} as const;
export type NotificationResponseEntityEnum = ValueOf<typeof NotificationResponseEntityEnum>;

/**
 * `'service'` is also a notification type. The compiler accepts either constant for the other, so
 * check which field is compared.
 */
export const NotificationPayloadResponseTypeEnum = { Csi: 'csi', Ssi: 'ssi', Service: 'service' } as const;
export type NotificationPayloadResponseTypeEnum = ValueOf<typeof NotificationPayloadResponseTypeEnum>;
