import { useQuery } from '@tanstack/react-query';

import { ZAVTelematics } from '@/platform/telematicsSdk';

const LOG_SIZE_POLL_MS = 5000;

export const getAntiTheftQueryKey = (vin: string | null) =>
  ['zelto-telematics', vin, 'anti-theft-mode'] as const;

export const useAntiTheftQuery = (vin: string | null) =>
  useQuery({
    queryKey: getAntiTheftQueryKey(vin),
    queryFn: async () => !!(await ZAVTelematics.getAntiTheftAlarmState()),
    // The SDK has its own connection and reports its failures, so React Query must not pause offline.
    networkMode: 'always',
  });

// The log is on the phone, so both queries must also run offline.

export const useIsLoggingEnabledQuery = () =>
  useQuery({
    queryKey: ['zelto-telematics', 'logging', 'isEnabled'],
    queryFn: async () => !!(await ZAVTelematics.getIsLoggingEnabled()),
    networkMode: 'always',
  });

/** The size in bytes. */
export const useLogSizeQuery = (isPolled: boolean) =>
  useQuery({
    queryKey: ['zelto-telematics', 'logging', 'size'],
    queryFn: () => ZAVTelematics.getLogFileByteSize(),
    networkMode: 'always',
    refetchInterval: isPolled && LOG_SIZE_POLL_MS,
  });
