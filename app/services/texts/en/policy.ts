/**
 * Announces a changed usage policy and names the policy kinds; the keys under type are
 * case-sensitive, including TelematicsZAV.
 */
export const policy = {
  title: 'Policy change',
  description: 'The usage policy has changed in our application, please review and accept the new one',
  type: {
    privacy: 'Privacy',
    mobile: 'Mobile',
    bonuses: 'Bonuses',
    community: 'Community',
    shop: 'Shop',
    TelematicsZAV: 'ZAV Telematics',
  },
};
