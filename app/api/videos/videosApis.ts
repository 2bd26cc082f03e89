/*
 * Lists the API classes of the videos service, currently just one.
 */
import { VideoApi } from './VideoApi';

export const videosApis = [VideoApi];
