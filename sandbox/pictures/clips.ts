import type { FastifyInstance } from 'fastify';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

import type { MediaFileResponse } from '@/api/community/mediaRecords';

import { ORIGIN, picture } from './pictures';
import { sendInRanges } from '../http/ranges';
import { Refusal } from '../Refusal';

/**
 * The scene of each clip, and its height for a width of 900. The frame of a single video is square or, on most phones,
 * a little higher, so a square clip leaves no strips at its sides; 1200 fills the frame of an album with tall photos.
 * All clips last four seconds, only "long" lasts 32.
 */
const CLIP_SCENES = {
  day: ['road-E4574C-clip', 900],
  night: ['city-F5F7FA-clip', 900],
  snow: ['winter-3683F6-clip', 1200],
  evening: ['city-E4574C-clip', 1200],
  long: ['road-F39222-clip', 900],
} as const;

export type ClipName = keyof typeof CLIP_SCENES;

export const getClipPath = (name: ClipName) => join(__dirname, 'clips', `${name}.webm`);

/** The media record of a clip. With different `copy`, records of the same clip count as different videos. */
export const clip = (name: ClipName, copy = ''): MediaFileResponse => ({
  id: `file-clip-${name}${copy}`,
  mimetype: 'video/webm',
  video: {
    fullUrlOriginal: `${ORIGIN}/clips/${name}.webm${copy && `?copy=${copy}`}`,
    preview: picture(ORIGIN, CLIP_SCENES[name][0], 900, CLIP_SCENES[name][1]),
  },
});

export function addClipRoutes(app: FastifyInstance): void {
  app.get('/clips/:name.webm', async (request, reply) => {
    const { name } = request.params as { name: ClipName };
    if (!Object.hasOwn(CLIP_SCENES, name)) throw new Refusal(404, { message: 'There is no such clip' });
    return sendInRanges(request, reply.type('video/webm'), await readFile(getClipPath(name)));
  });
}
