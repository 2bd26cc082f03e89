import { BonusLogResponseEntityEnum } from '@/api/bonuses/enumerations';
import { findDealerSystemCar } from '@/features/cars/dealerSystem/dealerSystemCar';
import { navigateWhenUnblocked } from '@/navigation/navigateWhenUnblocked';
import { navigateTo } from '@/navigation/navigationRef';
import { CommentsV3Api } from '@/services/backend/registry/community';

async function findBonusTarget(
  entity: BonusLogResponseEntityEnum | null | undefined,
  id: string,
): Promise<(() => void) | undefined> {
  switch (entity) {
    case BonusLogResponseEntityEnum.CommunityPost:
      return () => navigateTo('CommunityPostDetail', { id });
    case BonusLogResponseEntityEnum.CommunityPostComment: {
      const { postId } = (await CommentsV3Api.communityPostCommentV3ControllerFind(id)).data;
      return postId ? () => navigateTo('PostComments', { postId }) : undefined;
    }
    case BonusLogResponseEntityEnum.UserCar: {
      const car = await findDealerSystemCar(id);
      if (!car) return undefined;
      const { CarId: carId, BrandId: brandId, VinNumber: vin } = car;
      return () => navigateTo('CarDetails', { carId, brandId, search: vin || undefined });
    }
    case BonusLogResponseEntityEnum.ShopOrder:
      return () => navigateTo('ShopOrderDetails', { id });
    default:
      return undefined;
  }
}

/** Opens the post, comment, car or order that the points belong to. Rejects if its data cannot be loaded. */
export async function handleBonusPress(
  entity?: BonusLogResponseEntityEnum | null,
  id?: string | null,
): Promise<void> {
  const open = id ? await findBonusTarget(entity, id) : undefined;
  if (open) await navigateWhenUnblocked(open);
}
