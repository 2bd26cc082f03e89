/*
 * Assembles the in-memory data that the sandbox services share. The seeds of the neighbouring
 * modules and the empty collections for records created later are gathered into one object, which
 * is then deep-copied and handed out as a world. The copy matters because many seeds are module
 * constants: handlers change a world in place, and without it those changes would show up in the
 * next world. The type of a world is inferred from the gathered object, so a new key needs no
 * separate declaration.
 */
import type { MediaFileResponse } from '@/api/community/mediaRecords';
import type { TechWorkResponse } from '@/api/content/techWorkRecords';
import type { FileResponse } from '@/api/files/FilesApi';

import { createAppeals } from './appeals';
import { createCars } from './cars';
import { communityTags } from './community/catalogues';
import { createComments } from './community/comments';
import { members } from './community/members';
import { createPosts } from './community/posts';
import type { CommunityReport } from './community/records';
import { appConfig, contentBlocks } from './configuration';
import { type ContestApplication, createContests } from './contests';
import { cities, dealers } from './dealers';
import { createFleet } from './fleet';
import { createJobs } from './jobs';
import { createBonusLog, createCertificates } from './loyalty';
import { createNotifications } from './notifications';
import { createPolicyAcceptances, policies } from './policies';
import { createPrivilegeCodes } from './privileges';
import { profiles } from './profiles';
import { createPublications, publicationTags } from './publications';
import { createManuals } from './service/manuals';
import { createRoadAssistanceCards, createRoadAssistanceTasks } from './service/roadAssistance';
import { createServiceRecords, createServiceVisits, marketingActions } from './service/service';
import { createShopOrders, createStickerOrders } from './shop/orderSeeds';
import { type Cart, createProducts } from './shop/products';
import { shopCategories } from './shop/shop';
import { createBookings } from './stock/bookings';
import { createStock } from './stock/stock';
import { stories, storyProgress } from './stories';
import { type SurveyAnswer, surveyInvitations, surveys } from './surveys';
import { createTariffBookings, tariffs } from './telematics/tariffs';
import type { UnitSettingsRecord } from './telematics/unitSettings';
import { createZeltoPlatform } from './telematics/zelto';
import { userDocuments } from './userDocuments';
import { dealerClients, users } from './users';
import type { SimulatedCar } from '../car/SimulatedCar';
import type { Payment } from '../external/payments';
import type { SimulatedUnit } from '../unit/SimulatedUnit';

/**
 * Some values are constants and others come from `create` functions, which run again for each
 * world. Everything returned must survive `structuredClone`: a function among the seeds would make
 * it throw, and a class instance would lose its methods. The simulated cars and units therefore
 * start as empty records. Empty collections need their casts, because the inferred type would
 * otherwise not say what they may hold.
 */
function gatherSeeds() {
  // Built first and kept in a variable, because the telematics platform, the service visits and
  // the service records are all derived from this one list, fleet cars included.
  const cars = [...createCars(), ...createFleet()];
  // Kept in a variable because `uploads` collects the media of these same posts. `structuredClone`
  // keeps shared references within one call, so a media object found in a post and in `uploads` is
  // still a single object in the new world, and a change through one is visible through the other.
  const posts = createPosts();
  // The bookings are created from this same list, so it has to exist before the object below is
  // built.
  const stock = createStock();
  // Records keyed by an id start empty unless they are seeded, so a lookup can give undefined
  // although the type does not say so. In `personalDealers` the keys are dealer-system client ids,
  // not user ids: 51001 is the owner's client for one brand, while 51005 and 51006 are the two
  // fleet clients and share dealer 4202.
  return {
    users,
    dealerClients,
    profiles,
    cars,
    /** Requests to add a car that a dealer must approve. */
    accessRequests: [] as { vin: string; phone: string }[],
    manuals: createManuals(),
    roadAssistanceCards: createRoadAssistanceCards(),
    roadAssistanceTasks: createRoadAssistanceTasks(),
    zelto: createZeltoPlatform(cars),
    /** By VIN, created on first use. */
    simulatedCars: {} as Record<string, SimulatedCar>,
    simulatedUnits: {} as Record<string, SimulatedUnit>,
    cities,
    dealers,
    marketingActions,
    serviceVisits: createServiceVisits(cars),
    serviceRecords: createServiceRecords(cars),
    lastServiceRecordId: 560_000,
    /** The id of the personal dealer, by client id. */
    personalDealers: { 51001: 4201, 51005: 4202, 51006: 4202 } as Record<number, number>,

    appConfig,
    contentBlocks,
    techWorks: [] as TechWorkResponse[],
    publications: createPublications(),
    publicationTags,
    stories,
    storyProgress,

    contests: createContests(),
    contestApplications: [] as ContestApplication[],
    policies,
    policyAcceptances: createPolicyAcceptances(),
    jobs: createJobs(),
    surveys,
    surveyInvitations,
    surveyAnswers: [] as SurveyAnswer[],

    appeals: createAppeals(),
    developerMessages: [] as object[],

    notifications: createNotifications(),
    /** Only for users who have changed them. */
    notificationConfigs: {} as Record<string, Record<string, boolean>>,
    /** By push token. `userId` is null while a guest uses the device. */
    pushTokens: {} as Record<string, { userId: string | null }>,

    bonusLog: createBonusLog(),
    certificates: createCertificates(),
    privilegeCodes: createPrivilegeCodes(),
    userDocuments,
    tariffs,
    tariffBookings: createTariffBookings(),
    /** By unit id, created on first use. */
    unitSettings: {} as Record<string, UnitSettingsRecord>,
    settingsApplySeconds: 6,
    shopCategories,
    products: createProducts(),
    carts: [] as Cart[],

    /** Newest first. */
    shopOrders: createShopOrders(),
    stickerOrders: createStickerOrders(),
    stock,
    bookings: createBookings(stock),
    dealerRequests: [] as ({ kind: string } & Record<string, unknown>)[],
    /** Payments by the path of their page. */
    payments: {} as Record<string, Payment>,

    communityTags,
    members,
    posts,
    comments: createComments(),
    communityReports: [] as CommunityReport[],

    /** Uploaded files. Other records refer to them by id. */
    uploads: posts.flatMap(({ media }) => media) as (FileResponse | MediaFileResponse)[],
  };
}

/** The data of all services. Handlers change it in place. */
export type World = ReturnType<typeof gatherSeeds>;

/** Returns a new copy of the seeds. Add new kinds of records to `gatherSeeds`. */
export const createWorld = (): World => structuredClone(gatherSeeds());
