/** Kinds of push notifications that the user can turn off. */
export enum ConfigNotificationEnum {
  CommunityComments = 'community_comments',
  CommunityFollowers = 'community_followers',
  CommunityLikes = 'community_likes',
  CommunityPostStatus = 'community_post_status',
  News = 'news',
  ProfileUpdate = 'profile_update',
  BonusAccrual = 'bonuses',
}
