import { lookUpText } from '@/services/locale/lookUpText';
import { useLocale } from '@/services/locale/useLocale';

type Method = { id?: string | number; name?: string } | null | undefined;

/** The app's own words for the methods that it knows by id, else the service's. */
export function useMethodLabels() {
  const { deliveries, paymentMethods } = useLocale().translations.shop.createOrder;
  const labelBy = (table: Record<string, string>) => (method: Method) =>
    lookUpText(table, String(method?.id)) ?? method?.name ?? '';
  return { getDeliveryLabel: labelBy(deliveries), getPaymentLabel: labelBy(paymentMethods) };
}
