import type { ClientCar } from '@/features/garage/cars/ClientCar';

interface CarDetailsHistoryTOSectionProps {
  currentClientCar?: ClientCar;
}

/** The car's next maintenance, or the way to the maintenance advice. */
export function CarDetailsHistoryTOSection(_props: CarDetailsHistoryTOSectionProps) {
  // Placeholder: draws nothing yet.
  return null;
}
