import { VideoApi as VideoApiClass } from '@/api/videos/VideoApi';

import { createAuthorisedApi } from '../createApi';

export const VideoApi = createAuthorisedApi(VideoApiClass);
