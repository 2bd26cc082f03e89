/**
 * Lists the values accepted as the `path` of an upload, with a union type derived from them so
 * that the two stay in step.
 */
export const FileControllerCreatePathEnum = {
  UsersDocuments: 'users_documents',
  UsersPhotos: 'users_photos',
  CommunityPosts: 'community_posts',
  CommunityUserBackgrounds: 'community_user_backgrounds',
  ShopOrderRefund: 'shop_order_refund',
  TelematicsProblem: 'telematics_problem',
  VideosPreviews: 'videos_previews',
} as const;
export type FileControllerCreatePathEnum =
  (typeof FileControllerCreatePathEnum)[keyof typeof FileControllerCreatePathEnum];
