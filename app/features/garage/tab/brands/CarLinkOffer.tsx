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
  /** The dealer system's cars. */
  query: ReadableQuery;
  loading?: ReactNode;
  /** That of the cars that could be chosen, where not every one can. */
  model?: string;
}

/** Takes the place of a choice of the user's cars while it has none. */
export function CarLinkOffer({ query, loading = null, model }: CarLinkOfferProps) {
  const { formatString, myGarage } = useLocale().translations;
  const state = useQueryState(query);
  if (state.status === 'loading') return loading;
  // The dealer system lists nothing without a link, and refuses one that has run out.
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
