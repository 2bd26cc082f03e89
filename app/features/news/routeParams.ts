import type { RouteId } from '@/navigation/routeId';

export type NewsRouteParams = {
  Story: { id: RouteId };
  ContestDetail: { id: RouteId };
  /** `dealerPointId` is the dealer that the user has chosen on the map. */
  ContestRegistration: { id: RouteId; dealerPointId?: number };
  ContestModal: undefined;
  BrandHistory: undefined;
  Offers: undefined;
  /** `passedOfferId` is ignored: the screen always shows all news. */
  PublicationNews: { passedOfferId?: RouteId } | undefined;
  CalendarOfEvents: undefined;
  PublicationDetails: { id: RouteId; title?: string };
};
