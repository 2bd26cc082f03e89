import {
  type ImageResponse,
  ImageResponseAspectRatioEnum,
  ImageResponseResizeModeEnum,
} from '@/api/client/ImageResponse';
import type { FilesUpdateResizeFieldsDto } from '@/api/files/FilesApi';

import { MAX_POST_MEDIA, type PostMediaItem } from '../PostMediaItem';

const { Square, Rectangle } = ImageResponseAspectRatioEnum;
const { Contain, Cover } = ImageResponseResizeModeEnum;

export interface Gallery {
  items: PostMediaItem[];
  /** In the order of selection. */
  chosenIds: string[];
}

export type CropKey = 'aspectRatio' | 'resizeMode';

/** Selects the new items too, up to the limit. */
export const addItems = ({ items, chosenIds }: Gallery, added: PostMediaItem[]): Gallery => ({
  items: [...items, ...added],
  chosenIds: [...chosenIds, ...added.map(({ id }) => id)].slice(0, MAX_POST_MEDIA),
});

export const toggleChoice = ({ items, chosenIds }: Gallery, id: string): Gallery => ({
  items,
  chosenIds: chosenIds.includes(id)
    ? chosenIds.filter((chosen) => chosen !== id)
    : [...chosenIds, id].slice(0, MAX_POST_MEDIA),
});

export const getChosenItems = ({ items, chosenIds }: Gallery): PostMediaItem[] =>
  chosenIds.flatMap((id) => items.find((item) => item.id === id) ?? []);

function changeCrop(image: ImageResponse, key: CropKey): ImageResponse {
  if (key === 'resizeMode') return { ...image, resizeMode: image.resizeMode === Contain ? Cover : Contain };
  if (image.aspectRatio === Rectangle) return { ...image, aspectRatio: Square };
  return { ...image, aspectRatio: Rectangle, ...(image.height > image.width && { resizeMode: Contain }) };
}

export const toggleImageConfig = ({ items, chosenIds }: Gallery, id: string, key: CropKey): Gallery => ({
  items: items.map((item) =>
    item.id === id && item.image ? { ...item, image: changeCrop(item.image, key) } : item,
  ),
  chosenIds,
});

const hasUploadCrop = ({ image }: PostMediaItem) =>
  image?.aspectRatio === Square && image.resizeMode === Cover;

/**
 * Crop settings to save in the files service. Uploads are stored as "square, cover", so an item of a new post is sent
 * only if its crop differs now or differed on an earlier visit (`earlierItems`). For an existing post, all photos are
 * sent.
 */
export function getCropChanges(
  { items }: Gallery,
  earlierItems: PostMediaItem[],
  isEdit: boolean,
): FilesUpdateResizeFieldsDto['data'] {
  const isKnown = (item: PostMediaItem) =>
    [item, ...earlierItems.filter(({ id }) => id === item.id)].every(hasUploadCrop);
  return items
    .filter((item) => isEdit || !isKnown(item))
    .flatMap(({ id, image }) =>
      id && image ? { id, aspectRatio: image.aspectRatio, resizeMode: image.resizeMode } : [],
    );
}
