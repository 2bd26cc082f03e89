/*
 * Provides the texts for browsing cars in stock, booking one and sharing it by QR code. The FAQ
 * answers are kept in their own typed list, which the exported object includes next to the
 * questions.
 */
import type { TextPair } from '../shape';

/**
 * A plain string is a complete answer. A pair is an answer split around a contact that is inserted
 * between its halves, for example after "call the hotline" and before ", and we will send the
 * confirmation again." The second half therefore starts with punctuation, and the first has no
 * space at its end. The answers are not in the order of the keys in `faq`: the first one belongs
 * to `howBookCar` and the last to `canITransferAnotherPerson`. Match them by meaning when adding
 * or moving one.
 */
const faqDescription: (string | TextPair)[] = [
  'All cars available for booking are listed in the “Store” section, under “Cars in stock”. Choose a car, press “Book”, fill in the form and pay for the booking service.',
  'One client can book one car. If you book another one, that application will be canceled and the money will be returned automatically.',
  'If the booking service is not paid for within 2 hours, the booking is canceled automatically. After that you can place a new one with the right details.',
  [
    'Check your spam folder. If there is no email there either, call the hotline',
    ', and we will send the confirmation again.',
  ],
  'You do not need any documents. Just enter your full name, email and mobile phone number.',
  'You can pay by bank card. The payment is made in rubles.',
  'We accept cards of all payment systems that work in Russia.',
  [
    'If you cancel the booking before signing the purchase contract, we will return the money to the card you paid with. To do this, send a request to',
    '. The refund takes up to 10 working days.',
  ],
  'No. Only the client who made the booking agreement can buy the car.',
];

/**
 * `totalInModels` and `totalInCars` take a number in `{0}`, while `titleModel` and the `share`
 * texts take a model. `specialOffer.hint` ends with a space because `hintLink` completes its
 * sentence. The amounts and periods in `share.steps` are fixed text, so a change in the bonus
 * rules must be repeated here. The refund and payment periods in the FAQ answers are fixed in the
 * same way.
 */
export const carStock = {
  totalInModels: '{0} cars available',
  totalInCars: 'Found {0} cars',
  title: 'Cars \nin stock',
  titleModel: '{0} \nin stock',
  book: 'Book',
  myBooking: 'My booking',
  withoutVin: 'This car cannot be booked here yet, as it has no VIN. Please ask for a consultation.',
  characteristics: 'Characteristics',
  equipment: 'Equipment {0}',
  drivetrain: 'Drivetrain',
  cost: 'Price, ₽',
  faqDescription,
  bonuses: 'Bonus points',
  filters: {
    title: 'Options',
    from: 'From',
    to: 'To',
    byCost: 'By price',
    filters: 'Filters',
  },
  faq: {
    title: 'Car booking FAQ',
    howGetCheck: 'How do I get a receipt?',
    howGetRefundInCase: 'Will I get a refund in case I cancel the reservation?',
    whatDocsRequiredToBook: 'What documents do I need to reserve a car?',
    bookingConfirmation: "I didn't get my confirmation by email. What do I do?",
    howChangeOrderOrCancel: 'Can I make any changes to the order or cancel it?',
    howBookCar: 'How to book a car?',
    howManyCarsCanBook: 'How many cars can I book?',
    howPayForTheBooking: 'How to pay for the booking?',
    canITransferAnotherPerson: 'Can I transfer the right to purchase the car to another person?',
    whatCardsAreAcceptedForPayment: 'What means of payment are accepted?',
  },
  specialOffer: {
    title: 'Special offer',
    getConsultation: 'Get a consultation',
    callMe: 'Call me back',
    text: 'To become the owner of the car of your choice, you can pre-order online. Find out more about booking.',
    hint: '* The information is not an offer. Vehicles shown in images may differ from production models. Advertised equipment may be optional. Check the availability of cars, prices, colors, models and other details with official ARVEL dealers, the list of which is located on the website ',
    hintLink: 'arvel.example',
  },
  share: {
    title: 'Your personal QR code for the {0} model',
    steps: [
      'Send this QR code or link to your friends',
      'You will get 5,000 bonus points for every friend who completes a car purchase using your QR code',
      'Bonus points are credited within 1 month after purchase',
    ],
    hint: '*The buyer of the car must be the same customer who made the online reservation',
    link: {
      title: 'Place an order for {0}',
      description:
        'Official distributor of ARVEL and LUNARO in Russia. Place an order for {0} in the mobile app',
    },
  },
};
