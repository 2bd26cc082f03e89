/*
 * Serves a folder of static files over HTTP for the browser tests. Each request maps to a file
 * under the folder, or to index.html, so that a route known only to the app's router still loads
 * the app.
 */
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
};

/** Serves a browser build on 127.0.0.1. Paths without a file return index.html. */
export async function serveApp(folder: string): Promise<{ url: string; close: () => void }> {
  if (!existsSync(join(folder, 'index.html'))) {
    throw new Error(
      `No browser build in ${folder}: run "npx expo export --platform web --output-dir ${folder}"`,
    );
  }
  const server = createServer((request, response) => {
    // The base only completes the relative request URL, and taking the pathname drops the query:
    // "/a%20b.png?v=1" becomes "/a b.png".
    const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://app').pathname));
    const wanted = join(folder, path);
    const file = existsSync(wanted) && statSync(wanted).isFile() ? wanted : join(folder, 'index.html');
    response.setHeader('Content-Type', types[extname(file)] ?? 'application/octet-stream');
    createReadStream(file).pipe(response);
  });
  // Port 0 lets the system choose a free port, which is known only after listening has begun.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return {
    url: `http://127.0.0.1:${port}`,
    close: () => {
      // Ends connections that browsers keep open, which could otherwise delay the close.
      server.closeAllConnections();
      server.close();
    },
  };
}
