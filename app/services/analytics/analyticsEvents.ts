// Do not rename: the analytics reports would lose the history of the event.

export enum AnalyticsFormEnum {
  /**
   * The value does not follow from the key here, so look for `form_Callback` in the reports.
   */
  OrderCall = 'form_Callback',
  ScheduleService = 'form_ScheduleService',
  ScheduleMaintenance = 'form_ScheduleMaintenance',
  ScheduleTestDrive = 'form_ScheduleTestDrive',
  CancelService = 'form_CancelService',
  ContestRegistration = 'form_ContestRegistration',
}

/**
 * The prefix before the underscore groups the events by area in the reports. It is part of the
 * name, so it must stay unchanged too.
 */
export enum AnalyticsAuthEnum {
  LoginByPhone = 'auth_LoginByPhone',
  Logout = 'auth_Logout',
  SignUp = 'auth_SignUp',
  LoginByDealer = 'auth_LoginByDealer',
  RecoverAccess = 'auth_RecoverAccess',
  ChangePassword = 'auth_ChangePassword',
  ChangePhone = 'auth_ChangePhone',
  DeleteAccount = 'auth_DeleteAccount',
  EditProfile = 'auth_EditProfile',
  SkipAccountSetup = 'auth_SkipAccountSetup',
}

export enum AnalyticsShopEnum {
  /**
   * `AnalyticsAVNEnum` has a key `ApplyFilters` as well. Only the prefixes keep the two events
   * apart: `shop_ApplyFilters` and `vis_ApplyFilters`.
   */
  ApplyFilters = 'shop_ApplyFilters',
  AddToCart = 'shop_AddToCart',
  RemoveFromCart = 'shop_RemoveFromCart',
  ClearCart = 'shop_ClearCart',
  CreateOrder = 'shop_CreateOrder',
  CancelOrder = 'shop_CancelOrder',
  ReturnOrder = 'shop_ReturnOrder',
  /**
   * Has its own name, so it is not included in the count of `shop_CancelOrder`.
   */
  CancelOrderImmediately = 'shop_CancelOrderImmediately',
  ReviewOrder = 'shop_ReviewOrder',
}

/**
 * The prefix is `vis_`, which cannot be derived from the name of the enum.
 */
export enum AnalyticsAVNEnum {
  ApplyFilters = 'vis_ApplyFilters',
  SucceedPayment = 'vis_SucceedPayment',
  FailedPayment = 'vis_FailedPayment',
  Checkout = 'vis_Checkout',
}

export enum AnalyticsGarageEnum {
  ActivateVidod = 'garage_ActivateVidod',
  /**
   * Differs from its neighbours in prefix and word order: `job_`, not `garage_`.
   */
  ReportJobLogError = 'job_LogErrorFeedback',
  ActivateZirirCards = 'garage_ActivateZirirCards',
}

export enum AnalyticsSystemEnum {
  ChangeLanguage = 'system_ChangeLanguage',
  ChangeTheme = 'system_ChangeTheme',
  ChangeThemeMode = 'system_ChangeThemeMode',
  ChangeEffects = 'system_ChangeEffects',
  ShareInviteQR = 'system_ShareInviteQR',
}

export enum AnalyticsSupportEnum {
  Developers = 'support_Developers',
  ZAV = 'support_ZAV',
  Zavoz = 'support_Zavoz',
  Zelto = 'support_Zelto',
  AppealsCreate = 'support_AppealsCreate',
  AppealsResolve = 'support_AppealsResolve',
  AppealsReopen = 'support_AppealsReopen',
}

/**
 * `trackAnalyticsEvent` cuts names to 45 characters for attribution. The longest one here,
 * `community_RemoveDislikeComment`, has 30, so it arrives whole. Names that differ only after the
 * 45th character would become one event there.
 */
export enum AnalyticsCommunityEnum {
  CreatePost = 'community_CreatePost',
  EditPost = 'community_EditPost',
  RemovePost = 'community_RemovePost',
  LikePost = 'community_LikePost',
  /**
   * Undoing an action is a separate event, not a parameter of the first one.
   */
  UnlikePost = 'community_UnlikePost',
  CreateRepost = 'community_CreateRepost',
  EditRepost = 'community_EditRepost',
  Follow = 'community_Follow',
  Unfollow = 'community_Unfollow',
  RemoveFollower = 'community_RemoveFollower',
  PostComplaint = 'community_PostComplaint',
  CreateComment = 'community_CreateComment',
  ReplyComment = 'community_ReplyComment',
  LikeComment = 'community_LikeComment',
  UnlikeComment = 'community_UnlikeComment',
  DislikeComment = 'community_DislikeComment',
  RemoveDislikeComment = 'community_RemoveDislikeComment',
  CommentComplaint = 'community_CommentComplaint',
  SharePost = 'community_SharePost',
  ShareUser = 'community_ShareUser',
  BlockUser = 'community_BlockUser',
  UnblockUser = 'community_UnblockUser',
  UserComplaint = 'community_UserComplaint',
  LoadMoreFeed = 'community_LoadMoreFeed',
}
