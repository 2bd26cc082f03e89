import type { RouteId } from '@/navigation/routeId';

export type NewsRouteParams = {
  Story: { id: RouteId };
  ContestDetail: { id: RouteId };
  ContestRegistration: { id: RouteId };
  ContestModal: undefined;
  BrandHistory: undefined;
  Offers: undefined;
  PublicationNews: { passedOfferId?: RouteId } | undefined;
  CalendarOfEvents: undefined;
  PublicationDetails: { id: RouteId; title?: string };
};
