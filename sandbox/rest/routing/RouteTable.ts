export interface RoutePattern {
  method: string;
  /** With placeholders: "/users/v1/cars/{id}". */
  path: string;
}

interface Compiled<Route> {
  route: Route;
  segments: (string | RegExp)[];
}

/** Finds the route of a request. A literal segment has priority over a placeholder. */
export class RouteTable<Route extends RoutePattern> {
  private compiled: Compiled<Route>[];

  constructor(routes: readonly Route[]) {
    this.compiled = routes
      .map((route) => ({ route, segments: route.path.split('/').map(compileSegment) }))
      .sort((a, b) => compareSegments(a.segments, b.segments));
  }

  /**
   * Pass the path as received: it is split before it is decoded, so that an encoded slash stays part of its
   * value. Throws a `URIError` if the path cannot be decoded.
   */
  find(method: string, rawPath: string): { route: Route; params: Record<string, string> } | null {
    const values = rawPath.split('/').map(decodeURIComponent);
    for (const { route, segments } of this.compiled) {
      if (route.method !== method || segments.length !== values.length) continue;
      const params = matchSegments(segments, values);
      if (params) return { route, params };
    }
    return null;
  }
}

function compileSegment(text: string): string | RegExp {
  if (!text.includes('{')) return text;
  const source = text.replace(/[.+*?^$()|[\]\\]/g, '\\$&').replace(/\{(\w+)\}/g, '(?<$1>[^]+)');
  return new RegExp(`^${source}$`);
}

function compareSegments(a: (string | RegExp)[], b: (string | RegExp)[]): number {
  const index = a.findIndex((segment, i) => typeof segment !== typeof b[i]);
  if (index < 0) return 0;
  return typeof a[index] === 'string' ? -1 : 1;
}

function matchSegments(segments: (string | RegExp)[], values: string[]): Record<string, string> | null {
  const params: Record<string, string> = {};
  for (const [index, segment] of segments.entries()) {
    const value = values[index] ?? '';
    if (typeof segment === 'string') {
      if (segment !== value) return null;
    } else {
      const match = segment.exec(value);
      if (!match) return null;
      Object.assign(params, match.groups);
    }
  }
  return params;
}
