/**
 * What every haptic impulse keeps to: where the device has no engine for it the phone vibrates, and where
 * its owner has switched haptics off nothing happens. The system offers no other way, hence `as const`.
 */
export const HAPTIC_BASE_OPTIONS = {
  enableVibrateFallback: true,
  ignoreAndroidSystemSettings: false,
} as const;
