/**
 * Explains the referral program and who gains what. The sharing sentence is cut into first,
 * hyperText and second so that the middle can be a link; the spaces at the cuts keep the words
 * apart when joined. The result step has an object as its description where the other steps have a
 * string, so display code must handle both. The inviter's reward is per booking: two bookings
 * bring two fuel cards, 6,000 rubles together. The zez texts repeat the 3,000 and 20,000 ruble
 * amounts.
 */
export const referralProgram = {
  title: 'Referral program',
  personalPromocode: 'Your personal promo code for\nparticipation in the A-PEOPLE referral program',
  copied: 'The code has been copied',
  sharePromocodeWithFriends: {
    first: 'Share the promo code with friends and subscribers and receive ',
    hyperText: 'Giftery',
    second: ' cards for 3,000 rubles for each new vehicle reservation through A&L.',
  },
  howParticipateReferralProgram: {
    title: 'How to participate in the referral program:',
    steps: {
      share: { title: 'Share', description: 'Share the referral promo code with your friends' },
      installApp: {
        title: 'Installing the application',
        description: 'Invite them to install A&L to book a car through the "Store" section - "Cars in stock"',
      },
      bookingCar: {
        title: 'Car booking',
        description: 'When booking a car through A&L, the referral must enter your promo code',
      },
      benefit: {
        title: 'Benefit',
        description:
          'For each booking you get a fuel card for 3,000 rubles, and your friend gets an extra benefit of 20,000 rubles on the car, a certificate for 3,000 rubles for the first maintenance at an official dealer and 1,000 bonuses for accessories in the app',
      },
      conditions: {
        title: 'Conditions',
        description:
          'The main condition of the referral to receive all the benefits is to load the car into the A&L Garage and specify the same mobile phone number as when booking the car.',
      },
      result: {
        title: 'Result',
        description: { hyperText: 'The Giftery', text: ' card will be sent to your email' },
      },
    },
  },
};
