/**
 * If the device does not support haptics, the phone vibrates. If the user has switched haptics off, nothing
 * happens. The system has no other options, hence `as const`.
 */
export const HAPTIC_BASE_OPTIONS = {
  enableVibrateFallback: true,
  ignoreAndroidSystemSettings: false,
} as const;
