/**
 * Defines the string values used in community records and requests, as plain objects with matching
 * union types instead of TypeScript enums. A group with shared values starts with one `as const`
 * object, `ValueOf` turns it into the union of its values, and exported pairs reuse both under the
 * name of each field. A constant and a type may have the same name, so one import can serve for
 * both. Without `as const` the unions would widen to `string`; with it, `sortOrders` gives 'asc' |
 * 'desc'.
 */
type ValueOf<Values> = Values[keyof Values];

// The service has an enum for each field, even if the values are equal. So many names share one object.

const roles = {
  User: 'user',
  OfficialAccount: 'official_account',
  OfficialDealer: 'official_dealer',
  Zez: 'zez',
} as const;
/**
 * Follows from the object, so an entry added to `roles` widens all the role types below at once.
 */
type Role = ValueOf<typeof roles>;

/**
 * These six constants are the same object at run time, and their types are equal, so a role from
 * one record fits a field of another. If one record ever needs a different set, give it its own
 * object instead of editing `roles`.
 */
export const CommunityProfileResponseRoleEnum = roles;
export type CommunityProfileResponseRoleEnum = Role;
export const CommunityProfileFollowingResponseRoleEnum = roles;
export type CommunityProfileFollowingResponseRoleEnum = Role;
export const CommunityUserResponseRoleEnum = roles;
export type CommunityUserResponseRoleEnum = Role;
export const CommunityPostLikeUsersResponseRoleEnum = roles;
export type CommunityPostLikeUsersResponseRoleEnum = Role;
export const CommunityFindResponseDataInnerRoleEnum = roles;
export type CommunityFindResponseDataInnerRoleEnum = Role;
export const PaginateCommunityFindResponseDataInnerRoleEnum = roles;
export type PaginateCommunityFindResponseDataInnerRoleEnum = Role;

/**
 * 'await' and 'await_approved' are different statuses, so compare the whole value and not its
 * beginning.
 */
const postStatuses = {
  Await: 'await',
  Canceled: 'canceled',
  Approved: 'approved',
  AwaitApproved: 'await_approved',
} as const;
type PostStatus = ValueOf<typeof postStatuses>;

export const CommunityPostResponseStatusEnum = postStatuses;
export type CommunityPostResponseStatusEnum = PostStatus;
export const CommunityPostV2ResponseStatusEnum = postStatuses;
export type CommunityPostV2ResponseStatusEnum = PostStatus;
export const CommunityPostProfileResponseStatusEnum = postStatuses;
export type CommunityPostProfileResponseStatusEnum = PostStatus;
export const CommunityFindResponseDataInnerStatusEnum = postStatuses;
export type CommunityFindResponseDataInnerStatusEnum = PostStatus;
export const PaginateCommunityFindResponseDataInnerStatusEnum = postStatuses;
export type PaginateCommunityFindResponseDataInnerStatusEnum = PostStatus;

/**
 * 'banned' and 'permanent_banned' are separate values: a comparison with `Banned` alone misses the
 * permanent ban. 'await' is also a post status, so the compiler accepts that literal for both
 * types.
 */
const profileStatuses = {
  Await: 'await',
  Active: 'active',
  Banned: 'banned',
  PermanentBanned: 'permanent_banned',
} as const;
type ProfileStatus = ValueOf<typeof profileStatuses>;

export const CommunityProfileResponseStatusEnum = profileStatuses;
export type CommunityProfileResponseStatusEnum = ProfileStatus;
export const CommunityProfileFollowingResponseStatusEnum = profileStatuses;
export type CommunityProfileFollowingResponseStatusEnum = ProfileStatus;

/**
 * For posts and comments only. A report on a profile sends the id of a reason loaded from the
 * service instead.
 */
const reportReasons = {
  Spam: 'spam',
  Scam: 'scam',
  Insult: 'insult',
  InappropriateContent: 'inappropriate_content',
} as const;
type ReportReason = ValueOf<typeof reportReasons>;

export const CommunityPostReportDtoReasonEnum = reportReasons;
export type CommunityPostReportDtoReasonEnum = ReportReason;
export const CommunityPostCommentReportDtoReasonEnum = reportReasons;
export type CommunityPostCommentReportDtoReasonEnum = ReportReason;

/**
 * Has no shared object behind it because only comments use these values.
 */
export const CommunityPostCommentResponseMarkEnum = { Like: 'like', Dislike: 'dislike' } as const;
/**
 * `typeof` refers to the constant above, not to this type, so the definition is not circular.
 */
export type CommunityPostCommentResponseMarkEnum = ValueOf<typeof CommunityPostCommentResponseMarkEnum>;

/** The name that other members see. "full_name" is last name and first name. */
const privacyTypes = { Username: 'username', FirstName: 'first_name', FullName: 'full_name' } as const;
type PrivacyType = ValueOf<typeof privacyTypes>;

/**
 * The response and the update share their values, so a setting that was read can be sent back
 * without conversion.
 */
export const CommunityProfileResponsePrivacyTypeEnum = privacyTypes;
export type CommunityProfileResponsePrivacyTypeEnum = PrivacyType;
export const CommunityProfileUpdateDtoPrivacyTypeEnum = privacyTypes;
export type CommunityProfileUpdateDtoPrivacyTypeEnum = PrivacyType;

/**
 * Selects what a search looks for, and is passed as `filterType`.
 */
const searchScopes = { User: 'user', Post: 'post' } as const;
type SearchScope = ValueOf<typeof searchScopes>;

export const CommunityControllerFindFilterTypeEnum = searchScopes;
export type CommunityControllerFindFilterTypeEnum = SearchScope;
export const CommunityV3ControllerFindFilterTypeEnum = searchScopes;
export type CommunityV3ControllerFindFilterTypeEnum = SearchScope;

const sortOrders = { Asc: 'asc', Desc: 'desc' } as const;
type SortOrder = ValueOf<typeof sortOrders>;

/**
 * One pair for each sortable list and API version. All are interchangeable, since they share
 * `sortOrders`.
 */
export const CommunityPostControllerFindManySortCreatedAtEnum = sortOrders;
export type CommunityPostControllerFindManySortCreatedAtEnum = SortOrder;
export const CommunityPostControllerFindManyCommentsSortCreatedAtEnum = sortOrders;
export type CommunityPostControllerFindManyCommentsSortCreatedAtEnum = SortOrder;
export const CommunityPostV2ControllerFindManySortCreatedAtEnum = sortOrders;
export type CommunityPostV2ControllerFindManySortCreatedAtEnum = SortOrder;
export const CommunityPostV2ControllerFindManyCommentsSortCreatedAtEnum = sortOrders;
export type CommunityPostV2ControllerFindManyCommentsSortCreatedAtEnum = SortOrder;
export const CommunityPostV2ControllerFindManyProfileSortCreatedAtEnum = sortOrders;
export type CommunityPostV2ControllerFindManyProfileSortCreatedAtEnum = SortOrder;
export const CommunityPostV3ControllerFindManySortCreatedAtEnum = sortOrders;
export type CommunityPostV3ControllerFindManySortCreatedAtEnum = SortOrder;
export const CommunityPostV3ControllerFindManyCommentsSortCreatedAtEnum = sortOrders;
export type CommunityPostV3ControllerFindManyCommentsSortCreatedAtEnum = SortOrder;
export const CommunityPostV3ControllerFindManyProfileSortCreatedAtEnum = sortOrders;
export type CommunityPostV3ControllerFindManyProfileSortCreatedAtEnum = SortOrder;
