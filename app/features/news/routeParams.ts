import type { RouteId } from '@/navigation/routeId';

export type NewsRouteParams = {
  Story: { id: RouteId };
  ContestDetail: { id: RouteId };
  /** The map brings `dealerPointId` back once a dealer is picked on it. */
  ContestRegistration: { id: RouteId; dealerPointId?: number };
  ContestModal: undefined;
  BrandHistory: undefined;
  Offers: undefined;
  /** Callers may name an offer; the list shows all news all the same. */
  PublicationNews: { passedOfferId?: RouteId } | undefined;
  CalendarOfEvents: undefined;
  PublicationDetails: { id: RouteId; title?: string };
};
