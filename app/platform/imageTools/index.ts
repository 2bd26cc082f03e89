/*
 * Resizes a picture with Expo's native manipulator and saves it as a new file.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import type { ResizeImage } from './types';

export const resizeImage: ResizeImage = async (uri, { width, height }) => {
  const context = ImageManipulator.manipulate(uri);
  const size = { width: Math.round(width), height: Math.round(height) };
  // `resize` only queues the step; `renderAsync` carries it out.
  const image = await context.resize(size).renderAsync();
  const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
  return { uri: saved.uri, width: saved.width, height: saved.height };
};
