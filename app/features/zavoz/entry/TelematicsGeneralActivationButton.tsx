import type { ClientCar } from '@/features/garage/cars/ClientCar';

interface TelematicsGeneralActivationButtonProps {
  cars: readonly ClientCar[];
}

/** Leads to the activation of a unit, or to the shop when no car has one. */
export function TelematicsGeneralActivationButton(_props: TelematicsGeneralActivationButtonProps) {
  // Placeholder: draws nothing yet.
  return null;
}
