/*
 * Lists the sales groups; the showcase operations come with `DefaultApi`.
 */
import { DefaultApi } from './DefaultApi';

export const salesApis = [DefaultApi];
