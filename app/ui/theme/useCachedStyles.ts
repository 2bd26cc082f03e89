const cache = new Map<string, { value: unknown; dependency: unknown }>();

/**
 * Keeps one value per name for the whole process and builds it anew when its dependency changes.
 * The theme takes no part: what depends on it belongs to `useUIKitTheme`.
 */
export function useCachedStyles<T>(cacheName: string, factory: () => T, dependency: unknown = null): T {
  const cached = cache.get(cacheName);
  if (cached?.value && cached.dependency === dependency) return cached.value as T;

  const value = factory();
  cache.set(cacheName, { value, dependency });
  return value;
}
