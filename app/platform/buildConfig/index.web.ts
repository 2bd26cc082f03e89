import { readBuiltSetting } from './readBuiltSetting';

/**
 * The page can override build settings with `appSettings`, so that the same browser build works with
 * different sandboxes.
 */
export function readBuildSetting(name: string): string {
  const { appSettings } = globalThis as { appSettings?: Record<string, string> };
  return appSettings && Object.hasOwn(appSettings, name) ? (appSettings[name] ?? '') : readBuiltSetting(name);
}
