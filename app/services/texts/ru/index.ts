/*
 * Gathers the Russian text groups into one table with the shape of the English one. Each group
 * lives in its own module and is typed there against its English counterpart; the table is checked
 * once more as a whole. The English table is imported only as a type, so this import loads no
 * English texts at run time. A new group needs its module, an import and an entry here, as well as
 * the same key in English.
 */
import type { en } from '../en';
import { gatherGroups } from '../gatherGroups';
import type { TextsLike } from '../shape';
import { about } from './about';
import { alerts } from './alerts';
import { appeals } from './appeals';
import { appSurvey } from './appSurvey';
import { arvel } from './arvel';
import { askQuestion } from './askQuestion';
import { auth } from './auth';
import { bonuses } from './bonuses';
import { brandHistory } from './brandHistory';
import { calculatorTO } from './calculatorTO';
import { car } from './car';
import { carConcierge } from './carConcierge';
import { carPicker } from './carPicker';
import { carService } from './carService';
import { carStock } from './carStock';
import { certificates } from './certificates';
import { checkout } from './checkout';
import { common } from './common';
import { community } from './community';
import { connection } from './connection';
import { contacts } from './contacts';
import { contests } from './contests';
import { csiOnboaring } from './csiOnboaring';
import { dealerConfirmOnboarding } from './dealerConfirmOnboarding';
import { dealers } from './dealers';
import { documents } from './documents';
import { errorBoundary } from './errorBoundary';
import { filePicker } from './filePicker';
import { guarantee } from './guarantee';
import { historyTO } from './historyTO';
import { jobs } from './jobs';
import { lang } from './lang';
import { lock } from './lock';
import { manual } from './manual';
import { marketplace } from './marketplace';
import { modals } from './modals';
import { myGarage } from './myGarage';
import { news } from './news';
import { notifications } from './notifications';
import { onboarding } from './onboarding';
import { orderCall } from './orderCall';
import { policy } from './policy';
import { profile } from './profile';
import { qr } from './qr';
import { referralProgram } from './referralProgram';
import { request } from './request';
import { scheduleTestDrive } from './scheduleTestDrive';
import { screenReader } from './screenReader';
import { service } from './service';
import { shop } from './shop';
import { support } from './support';
import { system } from './system';
import { telematics } from './telematics';
import { updateModal } from './updateModal';
import { welcome } from './welcome';
import { ws } from './ws';
import { zez } from './zez';

/**
 * The annotation makes a missing group or a text of the wrong type a compile error. It does not
 * see placeholders or the length of lists; the test of both languages compares the placeholders.
 * The order of the entries matters to neither check.
 */
export const ru: TextsLike<typeof en> = gatherGroups({
  // Each entry is a function, not the group itself, so the imported binding is read when the
  // function is called and not while this object is being built. Keep this form for new entries.
  common: () => common,
  request: () => request,
  carPicker: () => carPicker,
  system: () => system,
  csiOnboaring: () => csiOnboaring,
  dealerConfirmOnboarding: () => dealerConfirmOnboarding,
  updateModal: () => updateModal,
  manual: () => manual,
  bonuses: () => bonuses,
  certificates: () => certificates,
  appSurvey: () => appSurvey,
  arvel: () => arvel,
  community: () => community,
  shop: () => shop,
  myGarage: () => myGarage,
  car: () => car,
  carService: () => carService,
  news: () => news,
  marketplace: () => marketplace,
  checkout: () => checkout,
  // The test makes one exception in this group: the Russian `phoneChange.succeed` must have no
  // placeholder, whatever the English text has. Adding one here makes the test fail.
  profile: () => profile,
  documents: () => documents,
  // The group contains a text with its own name, so the full path is `lang.lang`. The same holds
  // for `news.news` and `marketplace.marketplace`.
  lang: () => lang,
  contacts: () => contacts,
  about: () => about,
  askQuestion: () => askQuestion,
  appeals: () => appeals,
  auth: () => auth,
  connection: () => connection,
  onboarding: () => onboarding,
  carStock: () => carStock,
  lock: () => lock,
  welcome: () => welcome,
  modals: () => modals,
  notifications: () => notifications,
  alerts: () => alerts,
  qr: () => qr,
  errorBoundary: () => errorBoundary,
  filePicker: () => filePicker,
  calculatorTO: () => calculatorTO,
  historyTO: () => historyTO,
  telematics: () => telematics,
  ws: () => ws,
  zez: () => zez,
  referralProgram: () => referralProgram,
  brandHistory: () => brandHistory,
  policy: () => policy,
  support: () => support,
  jobs: () => jobs,
  dealers: () => dealers,
  service: () => service,
  scheduleTestDrive: () => scheduleTestDrive,
  orderCall: () => orderCall,
  carConcierge: () => carConcierge,
  contests: () => contests,
  guarantee: () => guarantee,
  screenReader: () => screenReader,
});
