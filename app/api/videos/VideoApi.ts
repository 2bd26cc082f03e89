import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

export interface VideoPreviewDto {
  /** File id of an uploaded picture. */
  previewId: string;
}

export class VideoApi extends defineApi('VideoApi', '/videos', {
  /** Sets the preview picture of a video. `id` is the file id of the video. */
  videoControllerSetPreview: op<[id: string, videoPreviewDto: VideoPreviewDto]>(
    'PATCH',
    '/v1/videos/{id}/preview',
    [json('videoPreviewDto', 'required')],
    'secured',
  ),
}) {}
