import { storage } from '@/services/storage/storage';

import { retrieveZeltoTelematicsCredentials, type ZeltoTelematicsCredentials } from './credentials';

const TASK_LIFETIME_MS = 9 * 60_000;

/** Caches the credentials of each car since the sign-in. Tasks are also written to the storage. */
export class CarCredentials {
  /** Null for a car that the user has disconnected. */
  private cars = new Map<string, ZeltoTelematicsCredentials | null>();

  has = (vin: string) => this.cars.has(vin);
  get = (vin: string) => this.cars.get(vin) ?? null;
  markDisconnected = (vin: string) => void this.cars.set(vin, null);

  async load(vin: string, renewsToken = false): Promise<ZeltoTelematicsCredentials | null> {
    // A response after the sign-out is written to the old map, which nobody reads any more.
    const { cars } = this;
    const credentials = await retrieveZeltoTelematicsCredentials(vin, renewsToken);
    if (credentials || renewsToken) cars.set(vin, credentials);
    return cars === this.cars ? credentials : null;
  }

  isTaskExpired(vin: string): boolean {
    const createdAt = this.get(vin)?.taskIdCreationDate;
    return !!createdAt && Date.now() - createdAt.getTime() >= TASK_LIFETIME_MS;
  }

  setTask(vin: string, taskId: string, taskIdCreationDate: Date | null): void {
    const credentials = this.get(vin);
    if (!credentials) return;
    this.cars.set(vin, { ...credentials, taskId, taskIdCreationDate });
    storage.setTelematicsTaskInfoByVIN(vin, taskId, taskIdCreationDate?.toISOString() ?? '');
  }

  clearTask(vin: string): void {
    const credentials = this.get(vin);
    if (credentials) this.cars.set(vin, { ...credentials, taskId: null, taskIdCreationDate: null });
    storage.clearTelematicsTaskInfoByVIN(vin);
  }

  clear(): void {
    this.cars = new Map();
    storage.clearTelematicsTasksInfo();
  }
}
