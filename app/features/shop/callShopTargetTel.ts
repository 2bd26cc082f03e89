import { dial } from '@/navigation/openLink';

/** Pickup points write their numbers from the area code on: "(495) 000-00-00". */
export const callShopTargetTel = (phone: string): void => dial(phone.startsWith('(') ? `+7${phone}` : phone);
