/*
 * Makes an uploaded picture the preview of an uploaded video; both are records in `world.uploads`,
 * told apart by the field they carry.
 */
import { VideoApi, type VideoPreviewDto } from '@/api/videos/VideoApi';

import { refuse } from '../../Refusal';
import { findOrRefuse, readRecord } from '../findOrRefuse';
import { handlersFor } from '../routing/handler';

export const handlers = handlersFor(VideoApi, {
  videoControllerSetPreview: ({ params, body, world }) => {
    const { video } = findOrRefuse(world.uploads, params.id);
    const { image } = findOrRefuse(world.uploads, readRecord<VideoPreviewDto>(body).previewId);
    if (!video || !image) return refuse(400, 'bad_request', 'A video and a picture are expected.');
    // Changes the stored upload itself, so later reads of the video include the preview.
    video.preview = image;
    return undefined;
  },
});
