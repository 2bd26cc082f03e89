/*
 * Builds content blocks from plain strings. `paragraphs` returns an array with one block per text,
 * while the other two return a single block, so its result has to be spread when they are combined
 * in one list.
 */
import type { ContentBlock } from '@/ui/content/contentBlock';

export const heading = (level: number, text: string): ContentBlock => ({
  kind: 'heading',
  data: { level, text },
});

export const paragraphs = (...texts: string[]): ContentBlock[] =>
  texts.map((text) => ({ kind: 'text', data: { text } }));

export const bullets = (...texts: string[]): ContentBlock => ({
  kind: 'bulletList',
  data: texts.map((text) => ({ text })),
});
