import { decodeHTML } from 'entities';

/** "Oil &amp; filters" as a reader expects it: "Oil & filters". What has come in place of a text is left out. */
export const decodeHtml = (text: unknown): string => (typeof text === 'string' ? decodeHTML(text) : '');
