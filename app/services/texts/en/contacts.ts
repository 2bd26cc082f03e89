/**
 * Labels the contact details, opening hours and rating of a place.
 */
export const contacts = {
  title: 'Contacts',
  city: 'City',
  address: 'Address',
  phone: 'Phone',
  contactPhone: 'Contact number',
  email: 'E-mail',
  officialSite: 'Official website',
  workingTime: 'Operating hours',
  rating: 'Rating',
};
