import type { ThemeColors } from './appTheme';
import type { AppThemeEnum } from './appThemes';
import { useAppTheme } from './useAppTheme';

const cache = new Map<string, Partial<Record<AppThemeEnum, unknown>>>();

/**
 * Builds a table of colours or styles once per theme and keeps it for the life of the process.
 * One name stands for one factory. The effects theme is no part of the key, which is why factories do
 * not get to see its fields: styles that follow it come from `useEffectsStyles`. An argument takes the
 * place of the theme and must itself depend on nothing but the theme.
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
