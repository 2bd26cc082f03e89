/*
 * Turns a push into a function that opens its target, but opens nothing itself. `findPushTarget`
 * decides about news and guests first, then picks a finder from `targets` by the type of the push.
 * A finder checks the fields it needs, makes a request if the push lacks something, and returns
 * undefined if there is nothing to open. Because the result is a function, the caller can finish
 * the requests first and then choose the moment to navigate, or drop the target.
 */
import {
  NotificationResponseEntityEnum,
  NotificationResponseTypeEnum,
} from '@/api/notifications/enumerations';
import type { NotificationResponse } from '@/api/notifications/notificationRecords';
import type { UserJobTypeEnum } from '@/api/users/enumerations';
import { findDealerSystemCar } from '@/features/cars/dealerSystem/dealerSystemCar';
import { PeopleListEnum } from '@/features/community/PeopleListEnum';
import { tryToOpenLink } from '@/navigation/openLink';
import { openTarget } from '@/navigation/openTarget';
import { refreshAccessToken } from '@/services/auth/tokens/accessTokens';
import { CommentsV3Api } from '@/services/backend/registry/community';
import { storage } from '@/services/storage/storage';
import { lookUp } from '@/services/utils/lookUp';

/** The fields of a push or a notification that describe its target. In a push, all values are strings. */
export type PushRecord = Partial<Pick<NotificationResponse, 'type' | 'entity' | 'entityId' | 'url'>> & {
  /**
   * Either an object or its JSON text; `readJobType` accepts both.
   */
  payload?: unknown;
};

/** Opens the target. Call it only when no lock or sign-in screen blocks navigation. */
type Target = () => void;

type FindTarget = (push: PushRecord, title: string) => Target | undefined | Promise<Target | undefined>;

const SERVICE_BOOKING_LINK = 'arvel://service/schedule';

const findPost: FindTarget = ({ entityId: id }) =>
  id ? () => openTarget('CommunityPostDetail', { id }) : undefined;

/**
 * Here `entityId` is the id of a comment, so the post that contains it has to be requested first.
 */
const findPostOfComment: FindTarget = async ({ entityId }) => {
  if (!entityId) return undefined;
  const { postId: id } = (await CommentsV3Api.communityPostCommentV3ControllerFind(entityId)).data;
  return id ? () => openTarget('CommunityPostDetail', { id }) : undefined;
};

const findProfile: FindTarget = async () => {
  // The profile editor reads the user from the access token. If the refresh fails, it shows the old data.
  await refreshAccessToken();
  // Checked again after the refresh, because the token may be gone by then. In that case nothing
  // opens.
  return storage.getAccessToken() ? () => openTarget('UserProfileEdit') : undefined;
};

const findShopTarget: FindTarget = ({ url, entity, entityId: id }) => {
  // A link takes precedence over the order, even if the push names both.
  if (url) return () => void tryToOpenLink(url);
  if (entity !== NotificationResponseEntityEnum.ShopOrder || !id) return undefined;
  return () => openTarget('ShopOrderDetails', { id });
};

const findRoadAssistance: FindTarget = async ({ entity, entityId }) => {
  if (entity !== NotificationResponseEntityEnum.UserCar || !entityId) return undefined;
  const car = await findDealerSystemCar(entityId);
  // The push identifies the car by its user car id, while the screen needs the dealer system's
  // `CarId`. Without a matching car there is nothing to open.
  if (!car?.CarId) return undefined;
  const { CarId: carId, BrandId: brand, VinNumber: vin } = car;
  // A car without a VIN gets an empty `vin`, but no `search` at all.
  return () => openTarget('RoadAssistance', { carId, brand, vin: vin || '', search: vin || undefined });
};

/** The booking screen reports this title, so that analytics can attribute the booking to the push. */
function withTitle(url: string, title: string): string {
  // Other links stay as they are. With the title `50% & more`, the plain booking link ends in
  // `?notificationTitle=50%25%20%26%20more`.
  if (!title || !url.startsWith(SERVICE_BOOKING_LINK)) return url;
  return `${url}${url.includes('?') ? '&' : '?'}notificationTitle=${encodeURIComponent(title)}`;
}

const findAdvertisementTarget: FindTarget = ({ url }, title) =>
  url ? () => void tryToOpenLink(withTitle(url, title)) : undefined;

function readJobType(payload: unknown): string | undefined {
  // Text that is not JSON, such as `x`, makes `JSON.parse` throw and counts as having no type. The
  // text `null` parses to null, which the optional chaining below handles.
  try {
    const record = (typeof payload === 'string' ? JSON.parse(payload) : payload) as { type?: unknown } | null;
    return typeof record?.type === 'string' ? record.type : undefined;
  } catch {
    return undefined;
  }
}

const findJob: FindTarget = ({ entityId: id, payload }) => {
  const type = readJobType(payload) as UserJobTypeEnum | undefined;
  return id && type ? () => openTarget('JobDetail', { id, type }) : undefined;
};

/** Targets for signed-in users. Other kinds only open the app. */
const targets: { [Kind in NotificationResponseTypeEnum]?: FindTarget } = {
  [NotificationResponseTypeEnum.ProfileUpdate]: findProfile,
  // The outer function is the finder, the inner one opens the screen. With a single arrow, the
  // screen would open during the lookup, before the caller has checked for blockers.
  [NotificationResponseTypeEnum.Bonuses]: () => () => openTarget('Bonuses'),
  [NotificationResponseTypeEnum.CommunityPostStatus]: findPost,
  [NotificationResponseTypeEnum.CommunityPostLikes]: findPost,
  [NotificationResponseTypeEnum.CommunityFollowers]: () => () =>
    openTarget('CommunityPeopleList', { type: PeopleListEnum.Followers }),
  [NotificationResponseTypeEnum.CommunityPostComments]: findPostOfComment,
  [NotificationResponseTypeEnum.CommunityCommentComments]: findPostOfComment,
  [NotificationResponseTypeEnum.CommunityCommentLikes]: findPostOfComment,
  [NotificationResponseTypeEnum.Shop]: findShopTarget,
  [NotificationResponseTypeEnum.Reminder]: findRoadAssistance,
  [NotificationResponseTypeEnum.Advertisement]: findAdvertisementTarget,
  [NotificationResponseTypeEnum.Jobs]: findJob,
};

/** Returns undefined for a push without a target. Rejects if a request fails. */
export async function findPushTarget(push: PushRecord, title: string): Promise<Target | undefined> {
  const { type, entityId: id } = push;
  // Comes before the token check, so that guests can read news. News without an id falls through:
  // guests get the sign-in screen, and for signed-in users nothing opens, as `targets` has no
  // entry for news.
  if (type === NotificationResponseTypeEnum.News && id) return () => openTarget('PublicationDetails', { id });
  if (!storage.getAccessToken()) return () => openTarget('LoginByPhone');
  // The type comes from outside and may be unknown. A plain index would also find inherited
  // members, such as `constructor`.
  return lookUp(targets, type)?.(push, title);
}
