/*
 * Describes file uploads and later changes to how images are fitted. An upload sends form fields
 * and returns a record with the new file's id. That id can then go into a resize request, which is
 * a JSON body covering several files at once.
 */
import { defineApi } from '@/api/client/defineApi';
import type { FormFile } from '@/api/client/formFields';
import type {
  ImageResponse,
  ImageResponseAspectRatioEnum,
  ImageResponseResizeModeEnum,
} from '@/api/client/ImageResponse';
import { form, json, op } from '@/api/client/operation';

import type { FileControllerCreatePathEnum } from './FileControllerCreatePathEnum';

export interface FileResponse {
  /** Other services refer to the file by this id. */
  id: string;
  fullUrl: string;
  /** Contains "video/" if the file is a video. */
  mimetype: string;
  /**
   * Both `image` and `video` can be null or absent, and so can the preview inside `video`.
   */
  image?: ImageResponse | null;
  video?: { fullUrlOriginal: string; preview?: ImageResponse | null } | null;
}

/**
 * Each entry names a file by id. Both settings are optional, so an entry can carry just one of
 * them.
 */
export interface FilesUpdateResizeFieldsDto {
  data: {
    id: string;
    aspectRatio?: ImageResponseAspectRatioEnum;
    resizeMode?: ImageResponseResizeModeEnum;
  }[];
}

/**
 * `path` is a form field, not a part of the URL, which stays `/v1/files` for each kind of upload.
 */
export class FilesApi extends defineApi('FilesApi', '/files', {
  fileControllerCreate: op<
    [
      path: FileControllerCreatePathEnum,
      file: FormFile,
      aspectRatio?: ImageResponseAspectRatioEnum,
      resizeMode?: ImageResponseResizeModeEnum,
    ],
    FileResponse
  >(
    'POST',
    '/v1/files',
    [form('path', 'required'), form('file', 'required'), form('aspectRatio'), form('resizeMode')],
    'secured',
  ),
  fileControllerUpdateResizeFields: op<[filesUpdateResizeFieldsDto: FilesUpdateResizeFieldsDto]>(
    'PATCH',
    '/v1/files/resize-fields',
    [json('filesUpdateResizeFieldsDto', 'required')],
    'secured',
  ),
}) {}
