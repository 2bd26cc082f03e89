import type { BonusLogResponse } from '@/api/bonuses/BonusesApi';
import type { UserCertificateResponse } from '@/api/users/certificateRecords';

import { isoFromNow } from './dates';
import { FRIEND_ID, OWNER_ID } from './users';

export type BonusEntry = BonusLogResponse & { userId: string; amount: number };

/** The newest first. The balance is their sum. */
export const createBonusLog = (): BonusEntry[] =>
  (
    [
      [OWNER_ID, 'community_post_create', 20, -1],
      [OWNER_ID, 'shop_order_payment', 300, -12],
      [OWNER_ID, 'csi_form', 100, -40],
      [OWNER_ID, 'send_nps', 20, -60],
      [OWNER_ID, 'invite_user', 200, -90],
      [OWNER_ID, 'add_car', 100, -180],
      [OWNER_ID, 'add_car', 100, -199],
      [OWNER_ID, 'add_car', 100, -199],
      [OWNER_ID, 'community_registration', 50, -200],
      [OWNER_ID, 'account_registration', 150, -200],
      [FRIEND_ID, 'account_registration', 150, -30],
    ] as const
  ).map(([userId, operation, amount, day], index) => ({
    id: `bonus-${index + 1}`,
    userId,
    operation,
    amount,
    type: operation === 'shop_order_payment' ? 'remove' : 'accrual',
    createdAt: isoFromNow(day),
    expiresAt: operation === 'shop_order_payment' ? null : isoFromNow(day + 365),
  }));

export type Certificate = UserCertificateResponse & { userId: string };

export const createCertificates = (): Certificate[] => [
  {
    id: 'certificate-new',
    userId: OWNER_ID,
    status: 'await',
    amount: 3000,
    validTo: isoFromNow(180),
    article: 'CERT-3000',
  },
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
