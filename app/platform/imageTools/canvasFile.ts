import type { ResizedImage } from './types';

/** Saves the canvas as a JPEG and returns a blob URL. */
export async function canvasToFile(canvas: HTMLCanvasElement, quality: number): Promise<ResizedImage> {
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  if (!blob) throw new Error('The browser could not encode the picture');
  return { uri: URL.createObjectURL(blob), width: canvas.width, height: canvas.height };
}
