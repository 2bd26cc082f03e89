import type { FastifyInstance } from 'fastify';

import type { ImageResponse } from '@/api/client/ImageResponse';

import { drawPicture } from './scenes';
import { Refusal } from '../Refusal';

const MAX_SIDE = 4000;

/** Stands in seeds for the sandbox's own address, which answers put in its place. */
export const ORIGIN = 'http://sandbox.invalid';

/** "/images/640x360/city-3683F6-opening.svg" is drawn on demand; `scenes.ts` tells what names mean. */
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

/** The picture record that the services share, for a drawn picture of the given size. */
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
/** The address alone, of a picture that fills a phone's screen. */
export const fullScreen = (name: string) => picture(ORIGIN, name, 1080, 2340).fullUrlOriginal;
