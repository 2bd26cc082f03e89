import { decodeHTML } from 'entities';

/** "Oil &amp; filters" as a reader expects it: "Oil & filters". */
export const decodeHtml = (text: string): string => decodeHTML(text);
