/*
 * Shows the history of one unit under three tabs, grouped into sections. The selected tab is the
 * main state: it goes to the history hook, whose items are converted to sections and drawn by a
 * single list that all the tabs share. Each record is matched to its card by the fields it has,
 * not by the active tab. Further pages are loaded by a button in the footer, not by scrolling.
 */
import { useMemo, useRef, useState } from 'react';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { SectionList } from '@/ui/kit/lists/FlatList';

import { TelematicsThemedLayout } from '../frame/TelematicsThemedLayout';
import {
  convertHistoryDataToSectionList,
  getRecordKey,
  type HistoryRecord,
  type HistorySection,
  TabsZavozHistory,
} from '../history/historyRecords';
import { NoRecords } from '../history/NoRecords';
import {
  ZavozHistoryCardCommands,
  ZavozHistoryCardMessages,
  ZavozHistorySectionHeader,
} from '../history/recordCards';
import { Tabs } from '../history/Tabs';
import { useHistoryTab } from '../history/useHistoryTab';
import { ZavozTelematicsBlockMessage } from '../history/ZavozTelematicsBlockMessage';
import { ZavozHistoryCardTrips } from '../trips/ZavozHistoryCardTrips';

/**
 * Kept outside the component, so the list gets the same function on each render. The first
 * matching field decides the card, which makes the order of the tests matter.
 */
function renderRecord({ item }: { item: HistoryRecord }) {
  if ('messageDate' in item) return <ZavozHistoryCardMessages item={item} />;
  // Tested before code, so a record with both fields is drawn as a block message and not as a
  // command.
  if ('isAck' in item) return <ZavozTelematicsBlockMessage item={item} />;
  // Trips are whatever is left after the other tests, so a new kind of record needs its own test
  // above this fallback.
  return 'code' in item ? <ZavozHistoryCardCommands item={item} /> : <ZavozHistoryCardTrips {...item} />;
}

export function ZavozHistoryScreen() {
  const { common, telematics } = useLocale().translations;
  const { tabsHistory } = telematics.zidaduSettings;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const { unitId, vin } = useRouteParams('ZavozHistory');
  const [tab, setTab] = useState(TabsZavozHistory.BlockInfo);
  const { list, hasNextPage } = useHistoryTab(tab, unitId, vin);
  // Grouping is repeated only when the items array is replaced, not on each render.
  const sections = useMemo(() => convertHistoryDataToSectionList<HistoryRecord>(list.items), [list.items]);
  const sectionList = useRef<SectionList<HistoryRecord, HistorySection>>(null);

  const changeTab = (nextTab: TabsZavozHistory) => {
    setTab(nextTab);
    // The list stays mounted when the tab changes, so it would otherwise keep the offset of the
    // previous tab.
    sectionList.current?.getScrollResponder()?.scrollTo({ y: 0 });
  };
  // Offered only when there is another page and something is already listed, so an empty tab shows
  // NoRecords without a button. The value can be false, which the footer turns into null. A footer
  // from listProps takes precedence over the button.
  const showMore = hasNextPage && sections.length > 0 && (
    <ButtonWithText
      text={common.showMore}
      styleVariant={ButtonStyleVariantEnum.Secondary}
      onPress={list.loadMore}
    />
  );

  return (
    <TelematicsThemedLayout
      testID="ZAVOZ_HISTORY"
      useAnimatedScrollView={false}
      contentContainerStyle={null}
      renderTopBar={<HeaderWithBackButton text={telematics.history.title} />}
    >
      <Tabs
        data={[
          // Not a mistake: the translation keys of the first two tabs are swapped.
          { value: TabsZavozHistory.BlockInfo, label: tabsHistory.messages },
          { value: TabsZavozHistory.Messages, label: tabsHistory.events },
          { value: TabsZavozHistory.Commands, label: tabsHistory.commands },
        ]}
        activeValue={tab}
        containerStyle={[sharedLayoutStyles.paddingHorizontal, sharedLayoutStyles.mb8]}
        onChangeTab={changeTab}
      />
      <SectionList
        ref={sectionList}
        sections={sections}
        stickySectionHeadersEnabled={false}
        initialNumToRender={20}
        keyExtractor={getRecordKey}
        contentContainerStyle={[paddingBottomHorizontalGrow, sharedLayoutStyles.gap12]}
        refreshControl={list.listProps.refreshControl}
        renderSectionHeader={({ section }) => <ZavozHistorySectionHeader title={section.title} />}
        renderItem={renderRecord}
        ListEmptyComponent={<NoRecords query={list} />}
        ListFooterComponent={list.listProps.ListFooterComponent ?? (showMore || null)}
      />
    </TelematicsThemedLayout>
  );
}
