import { folders } from '@/platform/files';

/** The app's documents folder, without a slash at the end. */
export const APP_DOCS_DIR = folders.documents.replace(/\/$/, '');
