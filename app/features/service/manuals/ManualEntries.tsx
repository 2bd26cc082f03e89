/*
 * Turns the sections of a manual into a list of pressable entries, or returns `empty` when there
 * are none. A search text takes precedence over chapters: its hits come as a flat list, while
 * chapters produce accordions. All paths build their entries with the same component, which opens
 * the section on the detail screen.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { ManualSectionResponse } from '@/api/content/documentRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { RenderComponent } from '@/ui/content/RenderComponent';
import { Accordion } from '@/ui/kit/accordion/Accordion';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { SectionCard } from './SectionCard';
import { findHits, type SearchHit } from './sectionContent';

interface ManualEntriesProps {
  manualId: string;
  sections: ManualSectionResponse[];
  /** The sections are grouped by these chapters. Undefined if one chapter is selected. */
  chapters?: ManualSectionResponse[];
  searchText: string;
  empty: ReactNode;
}

/** The search results. Without a search, all sections, grouped by chapter if `chapters` is set. */
export function ManualEntries({
  manualId,
  sections,
  chapters,
  searchText,
  empty,
}: ManualEntriesProps): ReactNode {
  // The section id is the key, so a list must not hold two hits for one section.
  const renderHit = (hit: SearchHit) => (
    <ManualSearchComponent key={hit.item.id} manualId={manualId} {...hit} />
  );
  const renderSection = (item: ManualSectionResponse) => renderHit({ item });
  // A chapter without subsections gives an empty array, which `flatMap` drops, so no empty
  // accordion appears. A section whose `parentId` matches no chapter isn't listed.
  const renderChapter = ({ id, title }: ManualSectionResponse) => {
    const subsections = sections.filter(({ parentId }) => parentId === id);
    if (subsections.length === 0) return [];
    return (
      <Accordion key={id} label={title} style={sharedLayoutStyles.gap8}>
        {subsections.map(renderSection)}
      </Accordion>
    );
  };

  // `??` falls back to the flat list only if `chapters` is undefined. An empty array of chapters
  // gives no entries, and so `empty`, even if there are sections.
  const entries = searchText
    ? findHits(sections, searchText).map(renderHit)
    : (chapters?.flatMap(renderChapter) ?? sections.map(renderSection));
  return entries.length > 0 ? entries : empty;
}

function ManualSearchComponent({ manualId, item, renderContent }: SearchHit & { manualId: string }) {
  const { altBackgroundWithShadow } = useThemedStyles();
  const navigation = useAppNavigation();
  // `searchedIndex` tells the detail screen which component was hit; it is undefined for an entry
  // without `renderContent`.
  const open = () =>
    navigation.navigate('ManualDetail', {
      manualId,
      sectionId: item.id,
      searchedIndex: renderContent?.renderComponentIndex,
    });

  // Plain sections arrive without `renderContent` and show just their title; a hit with content
  // also previews the component found.
  if (!renderContent) return <SectionCard title={item.title} onPress={open} />;
  return (
    <StyledTouchableOpacity style={[styles.hit, altBackgroundWithShadow]} onPress={open}>
      <Typography size={22} fontWeight={600} style={sharedLayoutStyles.paddingHorizontal}>
        {item.title}
      </Typography>
      <RenderComponent {...renderContent.item} />
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({ hit: { gap: 8, paddingVertical: 16, borderRadius: 16 } });
