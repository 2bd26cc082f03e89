/**
 * Lists the advantages of the status as title and description pairs, shown in array order. The
 * fuel card and discount amounts, 3,000 and 20,000 rubles, also stand in the referral texts, so a
 * change to the offer has to reach both groups.
 */
export const zez = {
  title: 'Advantages of the ZEZ status',
  benefits: [
    {
      title: 'Access to the private section of A&L online shop',
      description:
        'Once your profile is verified, a private section with branded goods at a large discount opens in the shop.',
    },
    {
      title: 'Maintenance certificates',
      description:
        'Spend your bonus points on maintenance and spare parts, and get maintenance certificates for 3,000 and 5,000 rubles.',
    },
    {
      title: 'Additional bonuses',
      description:
        'Get extra bonus points for special tasks, such as visiting brand events and taking test drives.',
    },
    {
      title: 'Fuel cards',
      description:
        'Get a fuel card for 3,000 rubles for each online car booking made with your promo code. Your friend gets a discount of 20,000 rubles.',
    },
  ],
  myGifts: 'My gifts',
};
