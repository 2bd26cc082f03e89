import {
  type ImageResponse,
  ImageResponseAspectRatioEnum,
  ImageResponseResizeModeEnum,
} from '@/api/client/ImageResponse';
import type { FilesUpdateResizeFieldsDto } from '@/api/files/FilesApi';

import { MAX_POST_MEDIA, type PostMediaItem } from '../PostMediaItem';

const { Square, Rectangle } = ImageResponseAspectRatioEnum;
const { Contain, Cover } = ImageResponseResizeModeEnum;

/** What one visit of the picker has gathered. */
export interface Gallery {
  items: PostMediaItem[];
  /** In the order in which they were chosen. */
  chosenIds: string[];
}

export type FramingKey = 'aspectRatio' | 'resizeMode';

/** New items are chosen as long as there is room. */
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

function reframe(image: ImageResponse, key: FramingKey): ImageResponse {
  if (key === 'resizeMode') return { ...image, resizeMode: image.resizeMode === Contain ? Cover : Contain };
  if (image.aspectRatio === Rectangle) return { ...image, aspectRatio: Square };
  return { ...image, aspectRatio: Rectangle, ...(image.height > image.width && { resizeMode: Contain }) };
}

export const toggleImageConfig = ({ items, chosenIds }: Gallery, id: string, key: FramingKey): Gallery => ({
  items: items.map((item) =>
    item.id === id && item.image ? { ...item, image: reframe(item.image, key) } : item,
  ),
  chosenIds,
});

const isFramedAsUploaded = ({ image }: PostMediaItem) =>
  image?.aspectRatio === Square && image.resizeMode === Cover;

/**
 * The framings that the files service must be told. For a new post it knows those of the uploads already,
 * unless an earlier visit, which left `earlierItems`, has changed them.
 */
export function getFramings(
  { items }: Gallery,
  earlierItems: PostMediaItem[],
  isEdit: boolean,
): FilesUpdateResizeFieldsDto['data'] {
  const isKnown = (item: PostMediaItem) =>
    [item, ...earlierItems.filter(({ id }) => id === item.id)].every(isFramedAsUploaded);
  return items
    .filter((item) => isEdit || !isKnown(item))
    .flatMap(({ id, image }) =>
      id && image ? { id, aspectRatio: image.aspectRatio, resizeMode: image.resizeMode } : [],
    );
}
