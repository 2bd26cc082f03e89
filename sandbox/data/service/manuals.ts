import type { ManualSectionResponse } from '@/api/content/documentRecords';

import { findModel } from '../carModels';
import { isoFromNow } from '../dates';
import { chapters, type ChapterSeed } from './manualContents';

export interface Manual {
  id: string;
  /** The model's id in the content service. */
  modelId: string;
  name: string;
  /** Only the file of the latest edition can be downloaded. */
  edition: number;
  publishedAt: string;
  /** Whether the download has a `Content-Length` header. */
  tellsLength: boolean;
  sections: ManualSectionResponse[];
}

const listSections = (seeds: ChapterSeed[]): ManualSectionResponse[] =>
  seeds.flatMap(({ id: parentId, title: chapter, sections }) => [
    { id: parentId, title: chapter },
    ...sections.map(([id, title, body]) => ({
      id,
      title,
      parentId,
      content: { body: typeof body === 'string' ? body : JSON.stringify(body) },
    })),
  ]);

const manual = (familyId: number, seeds: ChapterSeed[], tellsLength = true): Manual => ({
  id: `manual-${familyId}`,
  modelId: `model-${familyId}`,
  name: `Руководство ${findModel(familyId).name}`,
  edition: 1,
  publishedAt: isoFromNow(-90),
  tellsLength,
  sections: listSections(seeds),
});

/** Other models have no manual. */
export const createManuals = (): Manual[] => [
  manual(12, chapters),
  manual(23, chapters, false),
  manual(14, chapters.slice(0, 1)),
];

export const getManualFileId = ({ id, edition }: Manual) => `${id}-edition-${edition}`;
