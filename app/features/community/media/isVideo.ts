/**
 * Looks for `video/` anywhere in the text; null gives false.
 */
export const isVideo = (mimeType: string | null | undefined): boolean => !!mimeType?.includes('video/');
