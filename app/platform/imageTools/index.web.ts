/*
 * Resizes a picture by drawing it on a canvas.
 */
import { canvasToFile } from './canvasFile';
import type { ResizeImage } from './types';
import { readBlob } from '../files/browserFiles';

export const resizeImage: ResizeImage = async (uri, { width, height }) => {
  const image = await createImageBitmap(await readBlob(uri));
  const canvas = document.createElement('canvas');
  // Canvas sizes are whole numbers: 100.6 becomes 101.
  canvas.width = Math.round(width);
  canvas.height = Math.round(height);
  canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height);
  // Frees the decoded pixels, so it must follow the drawing.
  image.close();
  return canvasToFile(canvas, 1);
};
