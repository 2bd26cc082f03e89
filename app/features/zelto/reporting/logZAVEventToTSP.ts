import type { ZeltoCommandCodeEnum } from './ZeltoCommandCodeEnum';

/** Tells the platform what the user did with a car. Never fails. `happenTime` is in milliseconds since 1970. */
export async function logZAVEventToTSP(
  _vin: string | null | undefined,
  _func: ZeltoCommandCodeEnum,
  _payload?: string | number | Record<string, unknown>,
  _happenTime?: number,
): Promise<void> {
  // Placeholder: reports nothing yet.
}
