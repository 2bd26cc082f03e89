import { decodeHTML } from 'entities';

/**
 * Decodes HTML entities: "Oil &amp; filters" becomes "Oil & filters". Returns an empty string for anything but a
 * string.
 */
export const decodeHtml = (text: unknown): string => (typeof text === 'string' ? decodeHTML(text) : '');
