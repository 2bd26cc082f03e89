import Constants from 'expo-constants';

/** A setting from `extra.settings` of the Expo configuration. Returns "" if it is missing. */
export function readBuiltSetting(name: string): string {
  const settings: unknown = Constants.expoConfig?.extra?.settings;
  if (typeof settings !== 'object' || settings === null || !Object.hasOwn(settings, name)) return '';
  const value = (settings as Record<string, unknown>)[name];
  return typeof value === 'string' ? value : '';
}
