import type { ManualSectionResponse } from '@/api/content/documentRecords';

import { findModel } from '../carModels';
import { isoFromNow } from '../dates';
import { chapters, type ChapterSeed } from './manualContents';

export interface Manual {
  id: string;
  /** As the content service names the model. */
  modelId: string;
  name: string;
  /** Only the file of the latest edition can be had. */
  edition: number;
  publishedAt: string;
  /** Whether the download of the file tells its length. */
  tellsLength: boolean;
  /** The chapters, and under them their sections. */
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

/** The other models have none. */
export const createManuals = (): Manual[] => [
  manual(12, chapters),
  manual(23, chapters, false),
  manual(14, chapters.slice(0, 1)),
];

export const getManualFileId = ({ id, edition }: Manual) => `${id}-edition-${edition}`;
