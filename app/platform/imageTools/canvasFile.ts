import type { ResizedImage } from './types';

/** The canvas as a JPEG file behind a blob address. */
export async function canvasToFile(canvas: HTMLCanvasElement, quality: number): Promise<ResizedImage> {
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  if (!blob) throw new Error('The browser could not write the picture');
  return { uri: URL.createObjectURL(blob), width: canvas.width, height: canvas.height };
}
