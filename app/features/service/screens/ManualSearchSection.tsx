/*
 * Finds the manual of a model and lets the user narrow its sections by chapter and title. The
 * queries form a chain: the manual supplies the id for two section queries, one for the chapter
 * dropdown and one for the filtered list. A chapter applies at once, while typed text reaches the
 * list query only after a pause. The outcome goes to ManualEntries, or to a loader or failure view
 * when the only rows at hand belong to an earlier filter.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDebounce } from 'use-debounce';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { SearchInput } from '@/ui/kit/forms/SearchInput';
import { ScrollViewContainer } from '@/ui/kit/keyboard/ScrollViewContainer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { ListStateEmpty, listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ManualEntries } from '../manuals/ManualEntries';
import { ManualIntro } from '../manuals/ManualIntro';
import { useManualSectionsV2Query, useManualsV2Query } from '../manuals/queries';

/**
 * Each change of the text restarts this wait, so typing a word quickly leads to one search and not
 * to one per letter.
 */
const SEARCH_DEBOUNCE_MS = 1000;

/** The manual of a model, with a search and a button that downloads the whole file. */
export function ManualSearchSectionScreen() {
  const modelId = String(useRouteParams('ManualSearchSection').modelId);
  // `key`: a link can change the model of the open screen, and the chosen chapter must then be reset.
  return <Manual key={modelId} modelId={modelId} />;
}

function Manual({ modelId }: { modelId: string }) {
  const { manual: texts, community } = useLocale().translations;
  const { paddingBottom } = useSafeAreaStyles();
  const { altBackground } = useThemedStyles();
  // Null stands for no chapter filter. In that case ManualEntries also receives the list of
  // chapters.
  const [chapterId, setChapterId] = useState<string | null>(null);
  const [typedText, setTypedText] = useState('');
  // Trimmed before the delay, so "oil" and "oil " are the same search. The input itself keeps the
  // untrimmed text, otherwise a space between two words would vanish as it is typed.
  const [searchText] = useDebounce(typedText.trim(), SEARCH_DEBOUNCE_MS);

  const manualsQuery = useManualsV2Query(modelId);
  // Only the first manual of the response is used. It is undefined while loading and also when the
  // model has no manual, so the id and the screen title below both need a fallback.
  const manual = manualsQuery.data?.data[0];
  const id = manual?.id ?? '';
  // Rows requested with filterIsParent false fill the chapter dropdown, and rows requested with
  // true fill the list. This query takes no text or chapter, so the dropdown keeps its options
  // while the user searches.
  const chaptersQuery = useManualSectionsV2Query({ id, filterIsParent: false });
  const sectionsQuery = useManualSectionsV2Query({
    id,
    filterIsParent: true,
    filterTitle: searchText,
    filterParentId: chapterId ?? '',
  });
  const chapters = chaptersQuery.data?.data;

  const notFound = <ListStateEmpty icon={IconEnum.Document} title={community.profile.manualsEmpty} />;
  // While a new filter loads, the data is the previous filter's, so "nothing found" could be wrong.
  const waiting = sectionsQuery.isPaused ? <LoadFailure /> : listStateLoader;
  // A paused query has not been able to send its request, as happens offline. A loader could then
  // spin until the connection returns, which is why `waiting` becomes a failure view in that case.
  const { isPlaceholderData, isPaused } = sectionsQuery;

  // When the rows are left over from another filter, the request is paused and there is no search
  // text, the rows are replaced by the failure view, because they would not match the chosen
  // chapter. In the other cases ManualEntries gets the rows, and its `empty` content says "nothing
  // found" only when they belong to the current filter.
  return (
    <FullScreenBackLayout
      fixTitleOverflow
      useEffectsTheme={false}
      testID="MANUAL"
      title={manual?.name ?? texts.title}
    >
      <ScrollViewContainer isFlex isModal contentContainerStyle={[paddingBottom, sharedLayoutStyles.gap16]}>
        <ManualIntro manual={manual} />
        <InputBase<string | null>
          label={texts.section}
          value={chapterId}
          renderControl={(field) => (
            <Dropdown {...field} returnValue options={chapters} valueField="id" labelField="title" />
          )}
          onChange={setChapterId}
        />
        <SearchInput
          doNotShowClearButton
          placeholder={texts.enterTitle}
          value={typedText}
          style={[styles.search, altBackground]}
          onChange={setTypedText}
        />
        <QueryView
          query={sectionsQuery}
          needs={[manualsQuery, chaptersQuery]}
          loading={listStateLoader}
          empty={notFound}
        >
          {({ data: sections }) =>
            isPlaceholderData && isPaused && !searchText ? (
              waiting
            ) : (
              <ManualEntries
                manualId={id}
                sections={sections}
                chapters={chapterId ? undefined : chapters}
                searchText={searchText}
                empty={isPlaceholderData ? waiting : notFound}
              />
            )
          }
        </QueryView>
      </ScrollViewContainer>
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({ search: { height: 46, borderRadius: 12 } });
