import { readBuiltSetting } from './readBuiltSetting';

/** A page may lay settings of its own over those of the build: one browser build then serves several sandboxes. */
export function readBuildSetting(name: string): string {
  const { appSettings } = globalThis as { appSettings?: Record<string, string> };
  return appSettings && Object.hasOwn(appSettings, name) ? (appSettings[name] ?? '') : readBuiltSetting(name);
}
