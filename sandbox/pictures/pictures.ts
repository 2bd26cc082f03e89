import type { FastifyInstance } from 'fastify';

import type { ImageResponse } from '@/api/client/ImageResponse';

import { drawPicture } from './scenes';
import { Refusal } from '../Refusal';

const MAX_SIDE = 4000;

/** Placeholder in seeds. Responses replace it by the sandbox's own origin. */
export const ORIGIN = 'http://sandbox.invalid';

/** Draws pictures on request: "/images/640x360/city-3683F6-opening.svg". `scenes.ts` explains the names. */
export function addPictureRoutes(app: FastifyInstance): void {
  app.get('/images/:size/:name', (request, reply) => {
    const { size, name } = request.params as { size: string; name: string };
    const [, width, height] = (/^(\d+)x(\d+)$/.exec(size) ?? []).map(Number);
    if (!width || !height || width > MAX_SIDE || height > MAX_SIDE) {
      throw new Refusal(404, { message: 'Picture addresses look like /images/640x360/road.svg' });
    }
    return reply
      .type('image/svg+xml')
      .header('cache-control', 'max-age=3600')
      .send(drawPicture(name.replace(/\.\w+$/, ''), { width, height }));
  });
}

/** The image record that all services use, for a drawn picture. */
export function picture(
  origin: string,
  name: string,
  width: number,
  height: number,
): ImageResponse & { id: string; original: string } {
  const address = (scale: number) =>
    `${origin}/images/${Math.round(width * scale)}x${Math.round(height * scale)}/${name}.svg`;
  return {
    id: name,
    original: `/${width}x${height}/${name}.svg`,
    fullUrlOriginal: address(1),
    fullUrlPresets: { x1: address(1 / 3), x2: address(2 / 3), x3: address(1) },
    width,
    height,
    aspectRatio: width === height ? 'square' : 'rectangle',
    resizeMode: 'cover',
  };
}

export const landscape = (name: string) => picture(ORIGIN, name, 1200, 675);
export const square = (name: string) => picture(ORIGIN, name, 900, 900);
/** The URL of a picture in the size of a phone screen. */
export const fullScreen = (name: string) => picture(ORIGIN, name, 1080, 2340).fullUrlOriginal;
