import type { ManualSectionResponse } from '@/api/content/documentRecords';
import type { ContentBlock } from '@/ui/content/contentBlock';

/** Invalid blocks are null instead of removed, because search results refer to blocks by index. */
export type SectionBlocks = (ContentBlock | null)[];

/** Parses the blocks of a section. Empty if the body is invalid. */
export function readBlocks({ content }: Pick<ManualSectionResponse, 'content'>): SectionBlocks {
  try {
    const body: unknown = JSON.parse(content?.body ?? '');
    return Array.isArray(body) ? body.map((block) => (block?.data ? block : null)) : [];
  } catch {
    return [];
  }
}

function getSearchedText(block: ContentBlock): string {
  if (block.kind === 'prompt') return `${block.data.text ?? ''}${block.data.title ?? ''}`;
  return block.kind === 'text' || block.kind === 'heading' ? `${block.data.text ?? ''}` : '';
}

export interface SearchHit {
  item: ManualSectionResponse;
  /** The first matching block. Undefined if the title matches. */
  renderContent?: { item: ContentBlock; renderComponentIndex: number };
}

function searchRenderContent(
  blocks: SectionBlocks,
  matches: (text: string) => boolean,
): SearchHit['renderContent'] {
  const renderComponentIndex = blocks.findIndex((block) => block && matches(getSearchedText(block)));
  const item = blocks[renderComponentIndex];
  return item ? { item, renderComponentIndex } : undefined;
}

/** Finds sections that contain the text. Case-insensitive. */
export function findHits(sections: readonly ManualSectionResponse[], searchText: string): SearchHit[] {
  const matches = (text: string) => text.toLowerCase().includes(searchText.toLowerCase());
  return sections.flatMap((item): SearchHit[] => {
    if (matches(item.title ?? '')) return [{ item }];
    const renderContent = searchRenderContent(readBlocks(item), matches);
    return renderContent ? [{ item, renderContent }] : [];
  });
}
