import type { StockBookingRequest } from '@/api/stock/ContentOrdersBookingRequestsApi';

type Request = Pick<StockBookingRequest, 'isExpired' | 'status'> | undefined;

/** A car returns to the published store only when its booking has run out unpaid. */
export const isCarInDraftStore = (request: Request): boolean =>
  !request?.isExpired || request.status === 'paid';

export const getBookingState = (request: Request): string | undefined =>
  request?.isExpired ? 'expired' : request?.status;

const paidStates: readonly (string | undefined)[] = ['paid', 'delivery', 'completed'];

export const isBookingPaid = (request: Request): boolean => paidStates.includes(request?.status);
