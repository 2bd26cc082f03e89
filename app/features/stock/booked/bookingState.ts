import type { StockBookingRequest } from '@/api/stock/ContentOrdersBookingRequestsApi';

type Request = Pick<StockBookingRequest, 'isExpired' | 'status'> | undefined;

/** Booked cars are only in the draft store, until the booking expires without payment. */
export const isCarInDraftStore = (request: Request): boolean =>
  !request?.isExpired || request.status === 'paid';

export const getBookingState = (request: Request): string | undefined =>
  request?.isExpired ? 'expired' : request?.status;

const paidStates: readonly (string | undefined)[] = ['paid', 'delivery', 'completed'];

export const isBookingPaid = (request: Request): boolean => paidStates.includes(request?.status);
