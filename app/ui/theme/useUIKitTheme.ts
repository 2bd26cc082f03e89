import type { ThemeColors } from './appTheme';
import type { AppThemeEnum } from './appThemes';
import { useAppTheme } from './useAppTheme';

const cache = new Map<string, Partial<Record<AppThemeEnum, unknown>>>();

/**
 * Creates colours or styles once per theme and caches them for the life of the process. Use each name for one factory
 * only. The cache ignores the effects theme, so factories do not receive its fields; use `useEffectsStyles` for such
 * styles. `argument` replaces the theme and must depend on nothing but the theme.
 */
export function useUIKitTheme<T>(cacheName: string, factory: (theme: ThemeColors) => T): T;
export function useUIKitTheme<T, A extends object>(
  cacheName: string,
  factory: (argument: A) => T,
  argument: A,
): T;
export function useUIKitTheme<T>(cacheName: string, factory: (argument: never) => T, argument?: unknown): T {
  const appTheme = useAppTheme();
  const entry = cache.get(cacheName);
  const cached = entry?.[appTheme.theme];
  if (cached) return cached as T;

  const value = factory((argument ?? appTheme) as never);
  cache.set(cacheName, { ...entry, [appTheme.theme]: value });
  return value;
}
