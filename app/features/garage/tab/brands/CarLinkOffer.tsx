import type { ReactNode } from 'react';
import { View } from 'react-native';

import { isRefusal } from '@/services/errors/isRefusal';
import { useLocale } from '@/services/locale/useLocale';
import { type ReadableQuery, useQueryState } from '@/services/query/useQueryState';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';

import { ConnectLSBrandSection } from './ConnectLSBrandSection';

interface CarLinkOfferProps {
  /** The query for the cars of the dealer system. */
  query: ReadableQuery;
  loading?: ReactNode;
  /** The required model, if only cars of one model can be chosen. */
  model?: string;
}

/** Shown instead of a car field if the user has no cars to choose from. */
export function CarLinkOffer({ query, loading = null, model }: CarLinkOfferProps) {
  const { formatString, myGarage } = useLocale().translations;
  const state = useQueryState(query);
  if (state.status === 'loading') return loading;
  // Without a link to the dealer system the list is empty. With an expired link the request is rejected.
  if (state.status !== 'ready' && !isRefusal(state.failure)) return <QueryFailure isCompact state={state} />;

  return (
    <View testID="CAR_LINK_OFFER" style={[sharedLayoutStyles.gap16, sharedLayoutStyles.mb16]}>
      <Typography accessibilityRole="alert">
        {model ? formatString(myGarage.noLinkedModel, model) : myGarage.noLinkedCar}
      </Typography>
      <ConnectLSBrandSection iconSize={ButtonIconSizeEnum.Small} />
    </View>
  );
}
