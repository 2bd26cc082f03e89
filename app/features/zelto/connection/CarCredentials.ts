import { storage } from '@/services/storage/storage';

import { retrieveZeltoTelematicsCredentials, type ZeltoTelematicsCredentials } from './credentials';

const TASK_LIFE = 9 * 60_000;

/** The credentials of every car met since the sign-in. A task is written to the store as well. */
export class CarCredentials {
  /** Null marks a car whose connection was ended on purpose. */
  private cars = new Map<string, ZeltoTelematicsCredentials | null>();

  knows = (vin: string) => this.cars.has(vin);
  get = (vin: string) => this.cars.get(vin) ?? null;
  empty = (vin: string) => void this.cars.set(vin, null);

  async load(vin: string, renewsToken = false): Promise<ZeltoTelematicsCredentials | null> {
    // What arrives after a sign-out lands in the map that was thrown away.
    const { cars } = this;
    const credentials = await retrieveZeltoTelematicsCredentials(vin, renewsToken);
    if (credentials || renewsToken) cars.set(vin, credentials);
    return cars === this.cars ? credentials : null;
  }

  isTaskExpired(vin: string): boolean {
    const createdAt = this.get(vin)?.taskIdCreationDate;
    return !!createdAt && Date.now() - createdAt.getTime() >= TASK_LIFE;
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
