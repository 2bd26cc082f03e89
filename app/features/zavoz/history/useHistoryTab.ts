/*
 * Supplies the list for the selected history tab and marks block events as seen once they have
 * been on screen for a while. Three queries feed three paged lists, of which the caller gets the
 * one for `tab`. The events list also drives a timer that acknowledges everything after three
 * seconds of watching.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { usePagedList } from '@/ui/kit/requests/usePagedList';

import { type HistoryRecord, TabsZavozHistory } from './historyRecords';
import { type HistoryWindow, useZavozHistoryCommandsQuery, useZavozHistoryMessagesQuery } from './queries';
import { useTelematicsBlockEventsInfiniteQuery } from '../events/queries';
import { useAcknowledgements } from '../events/useAcknowledgements';

const SEEN_AFTER_MS = 3000;

const { BlockInfo, Messages, Commands } = TabsZavozHistory;

const getContent = ({ content }: HistoryWindow<HistoryRecord>) => content;

/** Fetches only the records of the selected tab. */
export function useHistoryTab(tab: TabsZavozHistory, unitId: string, vin: string) {
  // All three hooks run in every render, as React requires a fixed order of hooks; `enabled` is
  // what holds back the requests of the other tabs.
  const queries = {
    [BlockInfo]: useTelematicsBlockEventsInfiniteQuery(unitId, undefined, { enabled: tab === BlockInfo }),
    [Messages]: useZavozHistoryMessagesQuery(vin, { enabled: tab === Messages }),
    [Commands]: useZavozHistoryCommandsQuery(vin, { enabled: tab === Commands }),
  };
  const lists = {
    [BlockInfo]: usePagedList(queries[BlockInfo]),
    [Messages]: usePagedList<HistoryWindow<HistoryRecord>, HistoryRecord>(queries[Messages], getContent),
    [Commands]: usePagedList<HistoryWindow<HistoryRecord>, HistoryRecord>(queries[Commands], getContent),
  };

  // While the PIN screen covers this one, the user cannot see a new alarm: it stays unseen.
  const isWatched = useIsFocused() && tab === BlockInfo;
  const events = lists[BlockInfo].items;
  const [count, newestId] = [events.length, events[0]?.id];
  const { acknowledgeAll } = useAcknowledgements(unitId);
  // The effect event calls the latest `acknowledgeAll` without being a dependency, so a new
  // function identity does not restart the timer.
  const markSeen = useEffectEvent(() => void acknowledgeAll());
  useEffect(() => {
    // Leaving the tab or screen early cancels the timer. A new event changes `count` or `newestId`
    // and restarts it: one arriving after 2 seconds still gets its full 3.
    if (!isWatched || count === 0) return undefined;
    const timer = setTimeout(() => markSeen(), SEEN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [count, isWatched, newestId]);

  return { list: lists[tab], hasNextPage: queries[tab].hasNextPage };
}
