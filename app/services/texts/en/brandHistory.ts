/**
 * Tells the history of each brand as a list of chapters, under the brand's lower-case name. The
 * array order is the order of the story, from the oldest chapter to "Today". The year exists only
 * inside the title text, so there is no separate field to sort by, and a new chapter has to be
 * inserted by hand before the last one. Each title is a date with a full stop, a line break and
 * then the heading, as in "1968." above "The first van". Some texts also contain a line break,
 * which starts a new paragraph, so the display has to keep these breaks.
 */
export const brandHistory = {
  arvel: [
    {
      title: '1961.\nA workshop on the river bank',
      text: 'ARVEL began as a small workshop that repaired farm machinery. In winter, when there was little work, its mechanics built light carts and trailers.\nCustomers kept coming back for them: simple, sturdy and easy to mend.',
    },
    {
      title: '1968.\nThe first van',
      text: 'The first vehicle under the ARVEL name was a delivery van for bakeries and post offices. It was not fast, but it started in any frost.',
    },
    {
      title: '1977.\nA car for the whole family',
      text: 'Van drivers asked for a car for the weekend, and ARVEL built a roomy station wagon. The rear seats folded flat, so a tent, a boat and all the luggage fitted inside.',
    },
    {
      title: '1986.\nOur own test track',
      text: 'A test track with gravel, fords and steep climbs opened next to the plant. Since then every new model has to pass it before it goes on sale.',
    },
    {
      title: '1995.\nThe first crossover',
      text: 'Engineers combined the comfort of a station wagon with higher ground clearance and all-wheel drive. The result was the first ARVEL crossover, and the brand found its character.',
    },
    {
      title: '2004.\nSafety comes first',
      text: 'ARVEL opened a safety center with its own crash-test laboratory. What was learned there changed the body structure of all the following models.',
    },
    {
      title: '2011.\nHello, Russia!',
      text: 'The first ARVEL dealerships opened in Russia. The cars were prepared for local roads and winters: heated seats, a powerful heater and reinforced suspension.',
    },
    {
      title: '2019.\nThe car gets connected',
      text: 'ARVEL cars learned to talk to their owners. Now you can start the engine, warm up the interior and find the car in a parking lot from your phone.',
    },
    {
      title: 'Today.\nThe story goes on',
      text: 'ARVEL is a community of owners who travel, help each other and share their stories.\nThe next page of this history is yours.',
    },
  ],
  lunaro: [
    {
      title: '2006.\nAn idea born at night',
      text: 'A small team of designers and engineers set out to create a car for calm evening drives: quiet, comfortable and with soft light in the interior. That is how the name LUNARO appeared.',
    },
    {
      title: '2009.\nThe first model',
      text: 'The first LUNARO went into production. Drivers liked its quiet interior and its headlights, whose shape resembles a crescent moon.',
    },
    {
      title: '2015.\nLUNARO in Russia',
      text: 'The first LUNARO dealerships opened in Russia. Along with the cars came a new level of care: a personal approach, roadside assistance and a car concierge.',
    },
    {
      title: 'Today.\nMore than a car',
      text: 'LUNARO keeps improving comfort and technology, and listens to its owners.\nThank you for being with us on this road.',
    },
  ],
};
