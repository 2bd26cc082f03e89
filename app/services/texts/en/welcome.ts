/**
 * Offers four greetings, one for each part of the day.
 */
export const welcome = {
  goodMorning: 'Good morning',
  goodAfternoon: 'Good afternoon',
  goodEvening: 'Good evening',
  goodNight: 'Good night',
};
