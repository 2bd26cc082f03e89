/*
 * Frames a list of plans: a top bar, pull to refresh, an optional warning, and below it either the
 * plan cards or a single replacement for them. The cards come ready-made as `children`, while the
 * state of the query decides which replacement appears and whether adding is offered. The caller
 * owns the query; this component refetches it and keeps only the state of a manual refresh.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { type ReactElement, useState } from 'react';

import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { InfoBlock } from '@/ui/kit/cards/InfoBlock';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';

import { CarNotConnected } from '../../lists/CarNotConnected';
import { ZeltoTelematicsListEmpty } from '../../lists/ZeltoTelematicsListEmpty';

interface PlanListLayoutProps {
  texts: { title: string; list: { empty: string; add: string } };
  emptyIcon: IconGlyph;
  query: UseQueryResult;
  /** Shows a warning of exhaust gases, for plans that start the engine. */
  warnsOfExhaust?: boolean;
  isAddInHeader: boolean;
  onAdd: () => void;
  /**
   * Has to be an array, as its length decides between the cards and the empty states.
   */
  children: ReactElement[];
}

/** Plans can be added only after a successful read. Otherwise a new plan could overwrite the ones in the car. */
export function PlanListLayout({
  texts,
  emptyIcon,
  query,
  warnsOfExhaust,
  isAddInHeader,
  onAdd,
  children,
}: PlanListLayoutProps) {
  const { preparation } = useLocale().translations.telematics;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { status } = useQueryState(query);
  // Kept apart from `query.isFetching`, so that a refetch in the background doesn't show the
  // pull-to-refresh spinner.
  const [isRefreshing, setIsRefreshing] = useState(false);

  const refresh = async () => {
    // `refetch` would run even for a disabled query, so the pull is ignored here.
    if (!query.isEnabled) return;
    setIsRefreshing(true);
    // By default `refetch` resolves even if the read fails, so the spinner is also reset after an
    // error.
    await query.refetch();
    setIsRefreshing(false);
  };

  // The order of the checks matters. A disabled query has no data either, so it is handled before
  // loading and failure; a successful read without plans offers to add one; what remains after
  // loading is a failed read.
  const renderEmpty = () => {
    if (!query.isEnabled) return <CarNotConnected />;
    if (query.isSuccess) {
      return (
        <ZeltoTelematicsListEmpty
          icon={emptyIcon}
          emptyText={texts.list.empty}
          buttonText={texts.list.add}
          onButtonPress={onAdd}
        />
      );
    }
    // `isFetching` covers a retry after a failure, which then shows loading instead of the old
    // error.
    if (status === 'loading' || query.isFetching) return <ZeltoTelematicsListEmpty isLoading />;
    return <LoadFailure failure={query.error} onRetry={() => void query.refetch()} />;
  };

  // Spread into the header's props, so the empty object means no button on the right.
  const addButton =
    isAddInHeader && query.isSuccess
      ? {
          rightButtonIcon: IconEnum.Plus16,
          rightButtonLabel: texts.list.add,
          rightButtonStyleVariant: ButtonStyleVariantEnum.Primary,
          onRightButtonPress: onAdd,
        }
      : {};

  return (
    <FullScreenBackLayout
      useScrollView
      testID="ZELTO_PLAN_LIST"
      renderTopBar={<HeaderWithBackButton text={texts.title} {...addButton} />}
      refreshControl={<CustomRefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
      contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.gap8]}
    >
      {warnsOfExhaust && (
        <InfoBlock
          icon={IconEnum.Info}
          text={preparation.preparationAlertText}
          iconColorVariant="white"
          contentColorVariant="white"
          backgroundVariant="primary400BG"
        />
      )}
      {children.length > 0 ? children : renderEmpty()}
    </FullScreenBackLayout>
  );
}
