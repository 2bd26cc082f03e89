import { readBuiltSetting } from './readBuiltSetting';

/** The page can override settings with `appSettings`, so one browser build works with several sandboxes. */
export function readBuildSetting(name: string): string {
  const { appSettings } = globalThis as { appSettings?: Record<string, string> };
  return appSettings && Object.hasOwn(appSettings, name) ? (appSettings[name] ?? '') : readBuiltSetting(name);
}
