/*
 * Describes the bonus points of a user: balance, history, and ways to earn and spend them. The
 * table of scenarios is built first and then placed in the exported object.
 */
import type { TextPair } from '../shape';

/**
 * Each row holds an activity and then its reward, so the order inside a pair matters. The amounts
 * are plain text and nothing is calculated from them: a changed reward must be edited here by
 * hand.
 */
const scenarios: TextPair[] = [
  ['Account registration', '150 points, one time'],
  ['Having a car in the Garage', '100 points, at a time'],
  ['Passing the SSI survey', '500 points, at a time'],
  ['Post to Community', '20 points times a day'],
  ['Commenting on a Community post', '5 points times a day'],
  ['Sending form"Write to developers"', '20 points, once a week'],
  ['Complete the App Quality Survey', '20 points, once a week'],
];

/**
 * `howDescription`, `howDescriptionScenariosText` and `howDescription2` form one sentence, and the
 * spaces at their inner ends separate the words. In `cardLabels` a key with `_ref` is for the
 * owner of the QR code, and the same key without it is for the friend who used it.
 */
export const bonuses = {
  title: 'My Bonus Points',
  myBalance: 'Bonus balance',
  howSpend: 'How can I redeem bonus points?',
  accrualHistory: 'Accrual history',
  howGet: 'How can I earn bonus points?',
  howDescription: 'You can earn bonus points by being ',
  howDescriptionScenariosText: 'active',
  howDescription2:
    ' in the Community section, adding a car to My Garage, and giving feedback on the app and service appointments',
  modalText: 'Bonus points can be spent when placing an order in the Store section of the A&L application.',
  readRules: 'Read the rules',
  goToShop: 'Go to shop',
  expire: 'expire on',
  bonusesEmpty: 'There are no accrued bonus points yet',
  scenariosTitle: 'Actual bonus points scenarios',
  scenarios,
  cardLabels: {
    account_registration: 'Account registration',
    community_registration: 'Community registration',
    add_car: 'Added car to My Garage',
    community_post_create: 'Published post in Community',
    community_post_comment_create: 'Comment in Community',
    send_feedback: '"Contact the developers" form',
    send_nps: 'UX-survey completion',
    invite_user: 'Invite a friend via QR-code',
    csi_form: 'Service quality survey',
    ssi_form: 'Buy car feedback',
    encouragement: 'Encouragement',
    shop_order_payment: 'Used bonus points in the store',
    shop_order_return: 'Refund due to order cancellation',
    booking_car_req: "Booked a car using a friend's QR code",
    booking_car_req_ref: 'A friend booked a car using your QR code',
    booking_car_add: "Bought a car using a friend's QR code",
    booking_car_add_ref: 'A friend bought a car using your QR code',
  },
  cardAmount: {
    bonusesExpireDate: 'bonuses\nexpire',
  },
};
