/*
 * Shows one manual section as a list of content blocks, with a footer that links to the sections
 * sharing its parent. Route parameters select the section and, optionally, a block to scroll to.
 * The loaded section is turned into blocks, and every rendered block reports its height to
 * useScrollToBlock, which also supplies the list's ref; touching the list calls stopFollowing.
 * RelatedSections uses the same query hook to load the parent, and a tap on one of its links
 * pushes this screen again with another sectionId.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { RenderComponent } from '@/ui/content/RenderComponent';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { SectionHeading } from '@/ui/kit/headers/SectionHeading';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { useAllManualSectionDetailQuery } from '../manuals/manualQueries';
import { SectionCard } from '../manuals/SectionCard';
import { readBlocks, type SectionBlocks } from '../manuals/sectionContent';
import { useScrollToBlock } from '../manuals/useScrollToBlock';

/** Enough to fill a screen. */
const EXTRA_BLOCKS = 10;

/** A section of a manual, followed by links to the other sections of the chapter. */
export function ManualDetailScreen() {
  const { common } = useLocale().translations;
  const { paddingBottomGrow } = useSafeAreaStyles();
  const { close } = useSafeNavigation();
  const params = useRouteParams('ManualDetail');
  // Both ids become strings, so that the comparison with `String(id)` in RelatedSections also
  // holds when one side is a number: 12 and "12" then match.
  const [manualId, sectionId] = [String(params.manualId), String(params.sectionId)];
  // A missing or non-numeric index becomes NaN and then 0, and a negative one is raised to 0. So
  // undefined gives 0, "7" gives 7 and -1 gives 0.
  const searchedIndex = Math.max(Number(params.searchedIndex) || 0, 0);

  const query = useAllManualSectionDetailQuery({ id: manualId, sectionId });
  const section = query.data;
  const isLoading = useQueryState(query).status === 'loading';
  // Memoised, so that renders caused by other state neither read the blocks again nor hand the
  // list a new `data` array. Before the section has loaded the array is empty, which makes the
  // list show its QueryView.
  const blocks = useMemo(() => (section ? readBlocks(section) : []), [section]);
  const { list, reportHeight, stopFollowing } = useScrollToBlock<SectionBlocks[number]>(
    searchedIndex,
    blocks.length,
  );

  // `!!` turns a falsy parentId into false, so that no bare value lands in the View.
  const footer = (
    <View style={[sharedLayoutStyles.paddingHorizontal, sharedLayoutStyles.mt16]}>
      {!!section?.parentId && (
        <RelatedSections manualId={manualId} parentId={section.parentId} shownId={sectionId} />
      )}
      <ButtonWithText
        text={common.back}
        styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
        onPress={close}
      />
    </View>
  );

  // The `key` mounts a new list for another section, so its initial render and scroll position
  // start afresh. With searchedIndex 7, the first render covers 17 blocks. An empty item still
  // gets its measured wrapper, otherwise the reported heights would have a hole at that index.
  return (
    <FullScreenBackLayout fixTitleOverflow testID="MANUAL_SECTION" title={section?.title}>
      <FlatList
        key={sectionId}
        ref={list}
        data={blocks}
        // To scroll to the found block, all blocks above it must be rendered and measured.
        initialNumToRender={searchedIndex + EXTRA_BLOCKS}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <View onLayout={({ nativeEvent }) => reportHeight(index, nativeEvent.layout.height)}>
            {item && <RenderComponent {...item} style={sharedLayoutStyles.mt16} />}
          </View>
        )}
        contentContainerStyle={paddingBottomGrow}
        ListEmptyComponent={<QueryView query={query} loading={listStateLoader} />}
        ListFooterComponent={isLoading ? null : footer}
        onTouchStart={stopFollowing}
      />
    </FullScreenBackLayout>
  );
}

/**
 * Renders nothing while the parent has no data or has no subsections, so a failure here leaves the
 * section above untouched. The shown section stays in the list, but disabled.
 */
function RelatedSections({
  manualId,
  parentId,
  shownId,
}: {
  manualId: string;
  parentId: string;
  shownId: string;
}) {
  const navigation = useAppNavigation();
  // `retryOnMount` lets a parent request that failed earlier run again when this component is
  // mounted for another section.
  const { data: parent } = useAllManualSectionDetailQuery(
    { id: manualId, sectionId: String(parentId) },
    { retryOnMount: true },
  );
  if (!parent?.subsections?.length) return null;

  // The focus check drops a second quick tap that comes after the first has already opened a
  // screen. `push` adds a new entry although the route name is the same, so going back leads to
  // the previous section. No searchedIndex is passed, so the new screen starts from index 0.
  return (
    <View style={[sharedLayoutStyles.mv16, sharedLayoutStyles.gap8]}>
      <SectionHeading>{`Другие разделы по теме "${parent.title}"`}</SectionHeading>
      {parent.subsections.map(({ id, title }) => (
        <SectionCard
          key={id}
          title={title}
          disabled={String(id) === shownId}
          onPress={() =>
            navigation.isFocused() && navigation.push('ManualDetail', { manualId, sectionId: id })
          }
        />
      ))}
    </View>
  );
}
