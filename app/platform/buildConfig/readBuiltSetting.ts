import Constants from 'expo-constants';

/** A text setting that the build carries (`extra.settings` of the app configuration); "" when absent. */
export function readBuiltSetting(name: string): string {
  const settings: unknown = Constants.expoConfig?.extra?.settings;
  if (typeof settings !== 'object' || settings === null || !Object.hasOwn(settings, name)) return '';
  const value = (settings as Record<string, unknown>)[name];
  return typeof value === 'string' ? value : '';
}
