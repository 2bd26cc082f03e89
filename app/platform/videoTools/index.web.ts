/*
 * Takes still frames from videos in the browser, where compression just returns the same address.
 * A hidden video element loads the file and seeks to the moment, then its frame is drawn on a
 * canvas and saved as JPEG, all under one time limit.
 */
import { canvasToFile } from '../imageTools/canvasFile';
import { withTimeout } from '../withTimeout';
import { fitWithin } from './fitWithin';
import type { CompressVideo, MakeVideoStill } from './types';

export const compressVideo: CompressVideo = async (uri) => uri;

const nextEvent = (video: HTMLVideoElement, name: string) =>
  new Promise<void>((resolve, reject) => {
    // Whichever event comes first settles the promise; the later one has no effect.
    video.addEventListener(name, () => resolve(), { once: true });
    video.addEventListener('error', () => reject(new Error('The video cannot be read')), { once: true });
  });

async function drawFrame(uri: string, time: number, maxSize: number) {
  const video = document.createElement('video');
  video.muted = true;
  video.preload = 'auto';
  // CORS: without it, the canvas with a frame of another origin's video cannot be read.
  video.crossOrigin = 'anonymous';
  // Listen before setting `src`, so that the event cannot be missed.
  const loaded = nextEvent(video, 'loadeddata');
  video.src = uri;
  await loaded;
  // Milliseconds become seconds, kept 0.1 s before the end: 5000 in a 3-second video gives 2.9.
  const moment = Math.min(time / 1000, Math.max(0, video.duration - 0.1));
  if (moment > 0) {
    const found = nextEvent(video, 'seeked');
    video.currentTime = moment;
    await found;
  }
  const canvas = document.createElement('canvas');
  Object.assign(canvas, fitWithin({ width: video.videoWidth, height: video.videoHeight }, maxSize));
  canvas.getContext('2d')?.drawImage(video, 0, 0, canvas.width, canvas.height);
  return canvas;
}

export const makeVideoStill: MakeVideoStill = async (uri, { time, maxSize }) => {
  // Covers loading and seeking, because a stalled video may fire neither event.
  const canvas = await withTimeout(drawFrame(uri, time, maxSize), 20_000, 'The video');
  return { ...(await canvasToFile(canvas, 0.92)), type: 'image/jpeg' };
};
