/*
 * Collects the English garage texts, from adding and renaming a car to warranty, dealer and
 * roadside assistance. The three lists of assistance terms, one for each brand, are private to the
 * module and reach callers through myGarage.vidod.accordion. Shorthand properties put them there,
 * so renaming one of the constants also renames the key that callers read. The object holds the
 * arrays themselves, not copies, so a caller that sorts or edits one changes it for every other
 * reader. TitledText is imported as a type and leaves nothing behind at run time.
 */
import type { TitledText } from '../shape';

/**
 * The order carries meaning: first how to activate the card, then an entry with a title and no
 * text, which serves as the heading for the five services after it. Code that shows the list must
 * therefore cope with a missing text. The roadside entry packs its bullets into one string with \n
 * and •, so the line breaks have to survive display or the four kinds of help run together. The
 * type annotation makes the compiler reject a misspelt key in an entry, which plain inference
 * would let through.
 */
const arvelContent: TitledText[] = [
  {
    title: 'Card activation',
    text: 'You can activate the card in the A&L app within 30 days of buying a new car from an official ARVEL dealer or within 30 days of a scheduled maintenance at an official ARVEL dealer.',
  },
  { title: 'Under the Program, the Contractor provides Clients with the following services:' },
  {
    title: 'Technical consultation',
    text: 'If something is wrong with the car, a specialist will tell you by phone what to do and whether it is safe to drive on. Consultations are available 24 hours a day.',
  },
  {
    title: 'Technical assistance on the road',
    text: 'A technical-assistance vehicle will come to you to help with:\n• starting the engine when the battery is flat;\n• replacing a damaged wheel with the spare one;\n• delivering fuel (the fuel itself is paid for by the client);\n• opening the car when the key is inside.',
  },
  {
    title: 'Evacuation',
    text: 'If the car cannot be repaired on the spot, it will be taken to the nearest official ARVEL dealer.',
  },
  {
    title: 'Keeping you mobile',
    text: 'After an evacuation, a taxi will take you and your passengers home or to a hotel. If the repair takes more than a day and you are far from home, the program covers the hotel.',
  },
  {
    title: 'Additional services of ARVEL Assistance',
    text: 'By phone, you can find out the address and opening hours of the nearest dealer and get advice on what to do after a road accident.',
  },
];

/**
 * Has the same seven entries as arvelContent, with the brand name changed in four places: twice in
 * the activation text, once under evacuation and once in the last title. The name is written out,
 * not passed as {0}, so a change to the shared wording has to be made in all three lists.
 * Activation has two separate windows of 30 days. A car bought on day 0 can have its card
 * activated up to day 30; if that is missed, a scheduled maintenance on day 200 opens a new window
 * up to day 230.
 */
const lunaroContent: TitledText[] = [
  {
    title: 'Card activation',
    text: 'You can activate the card in the A&L app within 30 days of buying a new car from an official LUNARO dealer or within 30 days of a scheduled maintenance at an official LUNARO dealer.',
  },
  { title: 'Under the Program, the Contractor provides Clients with the following services:' },
  {
    title: 'Technical consultation',
    text: 'If something is wrong with the car, a specialist will tell you by phone what to do and whether it is safe to drive on. Consultations are available 24 hours a day.',
  },
  {
    title: 'Technical assistance on the road',
    text: 'A technical-assistance vehicle will come to you to help with:\n• starting the engine when the battery is flat;\n• replacing a damaged wheel with the spare one;\n• delivering fuel (the fuel itself is paid for by the client);\n• opening the car when the key is inside.',
  },
  {
    title: 'Evacuation',
    text: 'If the car cannot be repaired on the spot, it will be taken to the nearest official LUNARO dealer.',
  },
  {
    title: 'Keeping you mobile',
    text: 'After an evacuation, a taxi will take you and your passengers home or to a hotel. If the repair takes more than a day and you are far from home, the program covers the hotel.',
  },
  {
    title: 'Additional services of LUNARO Assistance',
    text: 'By phone, you can find out the address and opening hours of the nearest dealer and get advice on what to do after a road accident.',
  },
];

/**
 * Repeats the same terms for the third brand, and the conditions inside the sentences matter when
 * rewording them. The hotel is covered when two things hold together: the repair takes more than a
 * day and the client is far from home. A two-day repair close to home therefore brings the taxi
 * ride but no hotel. Fuel delivery is part of the help, yet the client pays for the fuel itself.
 * Evacuation applies when the car can't be repaired on the spot, and it ends at the nearest
 * official dealer of this brand.
 */
const tavrinContent: TitledText[] = [
  {
    title: 'Card activation',
    text: 'You can activate the card in the A&L app within 30 days of buying a new car from an official TAVRIN dealer or within 30 days of a scheduled maintenance at an official TAVRIN dealer.',
  },
  { title: 'Under the Program, the Contractor provides Clients with the following services:' },
  {
    title: 'Technical consultation',
    text: 'If something is wrong with the car, a specialist will tell you by phone what to do and whether it is safe to drive on. Consultations are available 24 hours a day.',
  },
  {
    title: 'Technical assistance on the road',
    text: 'A technical-assistance vehicle will come to you to help with:\n• starting the engine when the battery is flat;\n• replacing a damaged wheel with the spare one;\n• delivering fuel (the fuel itself is paid for by the client);\n• opening the car when the key is inside.',
  },
  {
    title: 'Evacuation',
    text: 'If the car cannot be repaired on the spot, it will be taken to the nearest official TAVRIN dealer.',
  },
  {
    title: 'Keeping you mobile',
    text: 'After an evacuation, a taxi will take you and your passengers home or to a hotel. If the repair takes more than a day and you are far from home, the program covers the hotel.',
  },
  {
    title: 'Additional services of TAVRIN Assistance',
    text: 'By phone, you can find out the address and opening hours of the nearest dealer and get advice on what to do after a road accident.',
  },
];

/**
 * Three texts need a value for {0}: addCarFailed, accessBrandError and vidod.disclaimer, the last
 * two taking a brand. The line breaks in loginViaVuvavUdur, emptyDealerPromos and setupZavoz.title
 * are part of the layout. afterAddCar and afterCheck are open sentences, which the verb phrases
 * under menu can complete, as in "After adding a car you will be able to" and "View service
 * history". Linking a dealer account takes effect after a new login, so successfullyLinked says so
 * and reLoginApp names that step. The accordion descriptions start with an asterisk as footnotes,
 * and arvelDescription alone adds a condition on which cars qualify.
 */
export const myGarage = {
  enterNewCarName: 'Enter a new name for your car',
  enterNewCarLP: 'Enter a new license plate for your car',
  carRenaming: 'Car renaming',
  carRenamingButton: 'Rename',
  changeLPButton: 'Enter license plate',
  changeLP: 'License plate change',
  licensePlate: 'License plate',
  name: 'Name',
  successfulChangeCarName: 'You have successfully changed the name of the car',
  myGarage: 'My garage',
  dealerRecommendationsTitle: 'Dealer recommendations',
  addCar: 'Add car',
  addCarFailed: 'Failed to add {0}',
  addToCar: 'Add to car',
  loginViaVuvavUdur: 'I received my login and password\nfrom the dealer',
  addCarInGarage: 'Download vehicle documents to obtain a login and password',
  service: 'Service',
  yourCar: 'Your car',
  addCarTitle: 'Your vehicle and information about yourself',
  confirmOwner: 'You confirm that you are the owner of the car',
  vehicleRegistration: 'Vehicle registration',
  vinNumber: 'VIN code',
  vinPrompt: 'You will find the VIN in the vehicle registration certificate (STS)',
  addPhotoLabel: 'Add a photo',
  addStsLabel: 'Add photos of the STS',
  addCarSts: 'Photo of the front side of the STS',
  addCarStsBack: 'Photo of the back side of the STS',
  guide: 'User manual',
  serviceBook: 'Digital service book',
  guarantee: 'My warranty',
  guaranteeDescription: 'Warranty period and terms',
  guaranteeStatusLabel: 'Warranty status',
  guaranteeStartDate: 'Warranty start date',
  guaranteeEndDate: 'Warranty end date',
  carOwner: 'Car owner',
  serviceHistory: 'Service history',
  carDocs: 'Car documents',
  generateReport: 'Generate a report',
  serviceRecommendations: 'Maintenance advice',
  scheduleService: 'Submit a request for service',
  dealerRecommendations: 'Dealer recommendations',
  faq: 'FAQ',
  info: 'Car information',
  show: 'Show',
  hide: 'Hide',
  afterAddCar: 'After adding a car you will be able to',
  roadsideAssistance: 'Roadside assistance',
  ownerInformation: 'Information about owner',
  buyDate: 'Purchase date',
  validUntil: 'Validity period',
  activate: 'Activate card',
  cardActivated: 'The card has been successfully activated!',
  renewCard: 'Renew card',
  cardRenewed: 'The card has been successfully renewed!',
  cardNumber: 'Card number',
  ownerName: "Owner's name",
  tires: 'Tires',
  linkLS: 'Try to link dealer account automatically',
  relinkLS: 'Try to relink dealer account automatically',
  successfullyLinked:
    'Dealer account has successfully linked. For the changes to take effect, you must log in to the app again.',
  reLoginApp: 'Re-login to account',
  linkageFailed:
    'The automatic dealer account linkage was failed. Contact support or login via dealer credentials by yourself',
  myDealer: 'My Dealer',
  onTheMap: 'On the map',
  promotionsDealer: 'Promotions of dealer',
  chooseAnotherDealer: 'Choose another dealer',
  wantChangeDealer: 'Do you want to change your dealer?',
  activeService: 'There is an active service event on your car',
  success: 'Success!',
  CSI_last_30_days: 'Service rating for the last 30 days',
  SSI_last_30_days: 'Sales rating for the last 30 days',
  specialOffers: 'Special offers',
  scheduleServiceVisit: 'Schedule a service visit',
  afterCheck: 'After ownership of the car is confirmed you will be able to',
  checkProcessing: 'We are checking your documents',
  carsNotFound: 'No cars found for the service record',
  main: 'Main',
  online: 'Online',
  offline: 'Offline',
  activationAvailable: 'Activation is available',
  connectServices: 'Connect services',
  accessBrandError: 'To access brand {0}, add a car to your garage',
  showOtherDealerPromos: 'Show promotions from other dealers',
  emptyDealerPromos: 'The dealer currently has\nno active promotions',
  menu: {
    scheduleServiceVisits: 'Schedule service visits',
    viewServiceHistory: 'View service history',
    downloadTheDigitalServiceBooklet: 'Download the digital service book',
    viewTheOwnersManual: 'View the owners manual',
    viewWarrantyStatus: 'View warranty status',
  },
  location: {
    map: 'Map',
    mapLabel: 'Dealers map',
  },
  cancelScheduledService: {
    unsuccessCancel: 'Service was not canceled',
    successCancel: 'Service was canceled',
  },
  serviceBookDownload: {
    data: 'Your service book is ready',
    noData: 'Sorry, we could not find anything for this car',
  },
  vidod: {
    disclaimer:
      'The {0} Roadside Assistance program is available 365/366 days a year, subject to activation of the card in the A&L mobile app.',
    text: 'Roadside assistance is available 365/7 upon card activation.',
    promotionNotAvailable:
      'Activation of the "Road Assistance" service is available for a 30 days from the date of purchase of a new car and/or passing a maintenance',
    accordion: {
      more: 'More information about the program',
      arvelContent,
      arvelDescription:
        '* The ARVEL Assistance program is provided by the Russian AutoMotoClub. It is available for cars booked on the ARVEL website with the “A-Privilege” package.',
      lunaroContent,
      tavrinContent,
      lunaroDescription: '* The LUNARO Assistance program is provided by the Russian AutoMotoClub.',
      tavrinDescription: '* The TAVRIN Assistance program is provided by the Russian AutoMotoClub.',
      fullTerms: 'Full terms of service',
    },
  },
  setupZavoz: {
    title: 'Install\ntelematics Zavoz',
    inShop: 'In the shop',
  },
};
