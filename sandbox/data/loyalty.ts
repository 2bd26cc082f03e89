/*
 * Seeds the bonus history of two users and the certificates of one. Compact tuples go through
 * `listEntries`, which adds dates and accrual defaults, and `createBonusLog` then joins the users
 * and numbers the result. Both create functions build new objects on each call, with dates
 * relative to that moment.
 */
import type { BonusLogResponse } from '@/api/bonuses/BonusesApi';
import type { UserCertificateResponse } from '@/api/users/certificateRecords';

import { isoFromNow } from './dates';
import { FRIEND_ID, OWNER_ID } from './users';

export type BonusEntry = BonusLogResponse & { userId: string; amount: number };

/**
 * `day` is an offset from today, negative for the past. `amount` is positive even when points are
 * taken; the direction is in `type`.
 */
type BonusSeed = [
  operation: BonusLogResponse['operation'],
  amount: number,
  day: number,
  fields?: Partial<BonusLogResponse>,
];

const about = (entity: BonusLogResponse['entity'], entityId: string) => ({ entity, entityId });
/**
 * Replaces two defaults of `listEntries`: the accrual type, and the expiry date, which has no
 * meaning for points that are held or gone.
 */
const taken = (type: 'hold' | 'remove') => ({ type, expiresAt: null });

/** Three pages with all kinds of operations. The oldest points expire soon. */
const ownerSeeds: BonusSeed[] = [
  ['community_post_create', 20, -1, about('community_post', 'post-album')],
  ['community_post_comment_create', 5, -2, about('community_post_comment', 'comment-8')],
  [
    'shop_order_payment',
    150,
    -3,
    { ...taken('hold'), ...about('shop_order', 'order-52011'), description: 'заказ ожидает оплаты' },
  ],
  ['shop_order_payment', 300, -12, { ...taken('remove'), ...about('shop_order', 'order-52006') }],
  ['shop_order_return', 120, -15, about('shop_order', 'order-52003')],
  ['booking_car_add_ref', 1000, -20],
  ['encouragement', 250, -26, { description: 'за помощь новичкам в Сообществе' }],
  ['send_feedback', 20, -33, about('feedback_form', 'feedback-1')],
  ['csi_form', 100, -40],
  ['booking_car_req_ref', 200, -52],
  ['send_nps', 20, -60, about('nps_form', 'nps-1')],
  ['expired_bonuses', 40, -70, taken('remove')],
  ['invite_user', 200, -90, about('user', FRIEND_ID)],
  ...[-101, -117, -140, -163].map((day): BonusSeed => ['community_post_create', 20, day]),
  ['ssi_form', 500, -210],
  ['add_car', 100, -215, about('user_car', '2b8c1f04-7f0e-4f59-8a34-5c1f6b9a0102')],
  ['booking_car_add', 300, -219],
  ['booking_car_req', 100, -240],
  ['add_car', 100, -290, about('user_car', '2b8c1f04-7f0e-4f59-8a34-5c1f6b9a0103')],
  ['add_car', 100, -290, about('user_car', '2b8c1f04-7f0e-4f59-8a34-5c1f6b9a0101')],
  ['community_registration', 50, -300],
  ['account_registration', 150, -340],
];

/**
 * The order of the spread matters: `fields` may replace the defaults before it, but `amount` after
 * it comes from the tuple in any case. An accrual expires 365 days after its own day, so the one
 * from day -340 runs out on day 25.
 */
const listEntries = (userId: string, seeds: BonusSeed[]) =>
  seeds.map(([operation, amount, day, fields]) => ({
    userId,
    operation,
    type: 'accrual' as const,
    createdAt: isoFromNow(day),
    expiresAt: isoFromNow(day + 365),
    ...fields,
    amount,
  }));

/**
 * Ids are given after joining, so they stay unique across users: the owner has bonus-1 to bonus-25
 * and the friend bonus-26. A notification refers to bonus-1 as the points for a post, so that seed
 * has to stay first.
 */
export const createBonusLog = (): BonusEntry[] =>
  [...listEntries(OWNER_ID, ownerSeeds), ...listEntries(FRIEND_ID, [['account_registration', 150, -30]])].map(
    (entry, index) => ({ ...entry, id: `bonus-${index + 1}` }),
  );

export type Certificate = UserCertificateResponse & { userId: string };

/**
 * The waiting certificates have no code, and one of them has no article either. Only the active
 * one carries a code and the car it was used for.
 */
export const createCertificates = (): Certificate[] => [
  {
    id: 'certificate-new',
    userId: OWNER_ID,
    status: 'await',
    amount: 3000,
    validTo: isoFromNow(180),
    article: 'CERT-3000',
  },
  { id: 'certificate-second', userId: OWNER_ID, status: 'await', amount: 5000, validTo: isoFromNow(300) },
  {
    id: 'certificate-active',
    userId: OWNER_ID,
    status: 'active',
    code: '4821-7730-1964',
    amount: 5000,
    validTo: isoFromNow(90),
    article: 'CERT-5000',
    entity: 'user_car',
    entityData: { lsId: 70101, lsDescr: 'ARVEL X12' },
  },
];
