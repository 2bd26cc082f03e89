import { dial } from '@/navigation/openLink';

/** Pickup points list phone numbers without the country code: "(495) 000-00-00". */
export const callShopTargetTel = (phone: string): void => dial(phone.startsWith('(') ? `+7${phone}` : phone);
