/*
 * Shows one appeal as a chat thread. AppealChat turns the route parameter into a numeric id and
 * passes it both to the refresh key and to Conversation. Conversation reads the appeal, its
 * replies and its history with three separate queries and draws them in that order, followed by
 * bubbles that depend on the status. The queries can fail independently, so whatever has loaded
 * stays on screen with a compact failure notice below it.
 */
import { useRouteParams } from '@/navigation/useAppNavigation';
import { getStatus } from '@/services/errors/apiErrorBody';
import { isRefusal } from '@/services/errors/isRefusal';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { useRefreshControl } from '@/ui/kit/listStates/useRefreshControl';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';

import { AppealChatMessage } from '../appeals/AppealChatMessage';
import { AppealsStatus, canRateAppeal, isPermanentlyClosed } from '../appeals/AppealsStatus';
import { Bubble } from '../appeals/Bubble';
import { getAppealsHistoryWithTitleDate, getMasterMessageText } from '../appeals/conversation';
import {
  getAppealsListQueryKey,
  useGetAppealChatQuery,
  useGetAppealMasterMessageQuery,
  useGetAppealSubMessagesQuery,
} from '../appeals/queries';
import { useRatingPrompt } from '../appeals/useRatingPrompt';

export function AppealChat() {
  const { appeals } = useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  // The string "12" gives the id 12, while "abc" gives NaN and so falls back to 0. The title still
  // shows the parameter as it came.
  const params = useRouteParams('AppealChat');
  // A deep link passes a string, which would result in other query keys than the number.
  const id = Number.isSafeInteger(Number(params.id)) ? Number(params.id) : 0;
  const { handleRefresh } = useRefreshControl();

  // The key on Conversation remounts it when the id changes, so no local state of its hooks
  // carries over from one appeal to the next.
  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      title={localizedStrings.formatString(appeals.appealNumber, params.id)}
      refreshControl={<CustomRefreshControl onRefresh={handleRefresh([getAppealsListQueryKey(id)])} />}
      contentContainerStyle={[paddingBottomHorizontalGrow, sharedLayoutStyles.pt8, sharedLayoutStyles.gap12]}
    >
      <Conversation key={id} id={id} />
    </FullScreenBackLayout>
  );
}

function Conversation({ id }: { id: number }) {
  const { appeals } = useLocale().translations;
  const appealQuery = useGetAppealMasterMessageQuery(id);
  const repliesQuery = useGetAppealSubMessagesQuery(id);
  const historyQuery = useGetAppealChatQuery(id);
  const state = useQueryState(appealQuery, repliesQuery, historyQuery);
  useRatingPrompt(id, appealQuery, historyQuery);

  const parts = [appealQuery, repliesQuery, historyQuery];
  // Waits for all three queries, so that the thread does not grow out of order as the parts
  // arrive.
  if (parts.some(({ isLoading }) => isLoading)) return listStateLoader;
  const appeal = appealQuery.data;
  // A 404 counts as gone only when there is no appeal data. An appeal that is already loaded stays
  // visible when a later refetch fails. For other errors the full-page failure needs all three
  // parts to be empty.
  const isGone = !appeal && getStatus(appealQuery.error) === 404;
  if (isGone || parts.every(({ data }) => !data)) return <QueryFailure state={state} />;

  const isRunning = appeal?.StatusId !== AppealsStatus.COMPLETED && appeal?.StatusId !== AppealsStatus.CANCEL;
  return (
    <>
      {appeal && <Bubble isOwn text={getMasterMessageText(appeal).trim()} />}
      {repliesQuery.data?.map(({ RowId, Descr }) => (
        <Bubble key={RowId} text={Descr} />
      ))}
      {getAppealsHistoryWithTitleDate(historyQuery.data ?? [])
        .reverse()
        .map((point) => (
          <AppealChatMessage key={point.id} {...point} canRate={!!appeal && canRateAppeal(appeal)} />
        ))}
      {isRunning && <Bubble text={appeals.waitAppeals} />}
      {appeal && isPermanentlyClosed(appeal) && <Bubble text={appeals.appealClosed} />}
      {!isRefusal(state.failure) && <QueryFailure isCompact state={state} />}
    </>
  );
}
