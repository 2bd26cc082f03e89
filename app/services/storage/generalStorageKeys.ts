/** Keys of the "general" store, which is cleared at sign-out. */
export enum GeneralStorageKeysEnum {
  /** "en" or "ru" */
  LOCALE = 'locale',
  IS_ONBOARDED = 'isOnboarded',
  IS_ONBOARDED_IGNORED = 'isOnboardedIgnored',
  /** The only key that is kept at sign-out. */
  ZAV_ONBOARDING_FINISHED = 'zavOnboardingFinished',
  SHOP_TARGET_SHOULD_OPEN_MAP = 'shopTargetShouldOpenMap',
  NEED_TO_REFRESH_FEED = 'NEED_TO_REFRESH_FEED',
  IS_FIRST_POST_CREATED = 'isFirstPostCreated',
  /** Id of the user who shared a stock car. */
  CAR_REFERRER = 'car_referrer',
  HAS_NOTIFICATION_PERMISSION = 'HAS_NOTIFICATION_PERMISSION',
  REFERRER_CODE = 'referrer_code',
  /** JSON text with the last verification code request. */
  SENT_CODE = 'sent_code',
  /** Only for a guest. */
  CART_ID = 'cart_id',
  /** Milliseconds since 1970. Until then the app asks for no PIN. */
  PINCODE_EXPIRE_TIME = 'pincodeAuth',
  /** Boolean: a sign-out has started but not finished. Cleared with the rest of the store. */
  IS_SIGNING_OUT = 'isSigningOut',
  /** Missing at the first launch. */
  LAUNCH_COUNTER = 'launchCounter',
  /** ISO 8601 text */
  SURVEY_SHOWN_TIMESTAMP = 'surveyShownTimestamp',
  /** ISO 8601 text */
  SURVEY_COMPLETED_TIMESTAMP = 'surveyCompletedTimestamp',
  /** Number: 0 means cards, 1 rows. */
  COMMUNITY_PROFILE_VIEW = 'profileView',
  CHECKED_ONBOARDING_WORK_ORDER_ID = 'checkedOnboardingWorkOrderId',
  /** Milliseconds since 1970. */
  ACCESS_TOKEN_EXPIRE = 'tokenExpire',
  /** When the token was received, in milliseconds since 1970. */
  ACCESS_TOKEN_OBTAINED = 'tokenObtained',
  /** "Light", "Dark" or "System" */
  APP_THEME = 'app_theme',
  /** "ARVEL", "LUNARO" or "TAVRIN" */
  APP_BRAND_THEME = 'app_brand_theme',
  APP_EFFECTS_THEME = 'app_effects_theme',
  FCM_TOKEN = 'fcmToken',
  /** JSON text, like the next three. */
  SHOP_DELIVERY_ADDRESS = 'shop_delivery_address',
  SHOP_DELIVERY_TARGET = 'shop_delivery_target',
  SHOP_DELIVERY_TYPE = 'shop_delivery_type',
  SHOP_PAYMENT_METHOD = 'shop_payment_method',
  /** Boolean: whether the garage is shown as a carousel. Default: true. */
  GARAGE_CAROUSEL_MODE = 'garage_carousel_mode',
  CONTEST_MODAL_SHOWED_STARTUP = 'contestModalShowedStartup',
  CONTEST_MODAL_LAUNCH_COUNTER = 'contestModalLaunchCounter',
  PROFILE_AUTH_MODAL_ACCEPTED = 'profileAuthModalAccepted',
  HAS_LS_ID = 'has_ls_id',
  REFERRER_ID = 'referrer_id',
  /** Minutes. Default: 10. */
  ZAV_CLIMATE_DURATION = 'zav_climate_duration',
  ZAV_PREPARATION_ALERT_TOAST_SHOWED = 'zav_preparation_alert_toast_showed',
}
