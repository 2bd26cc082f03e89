import { useQuery } from '@tanstack/react-query';

import { ZAVTelematics } from '@/platform/telematicsSdk';

const LOG_SIZE_POLL = 5000;

export const getAntiTheftQueryKey = (vin: string | null) =>
  ['zelto-telematics', vin, 'anti-theft-mode'] as const;

export const useAntiTheftQuery = (vin: string | null) =>
  useQuery({
    queryKey: getAntiTheftQueryKey(vin),
    queryFn: async () => !!(await ZAVTelematics.getAntiTheftAlarmState()),
    // The SDK has a link of its own and tells when it is lost.
    networkMode: 'always',
  });

// The log lies on the phone, so neither of its queries waits for a network.

export const useIsLoggingEnabledQuery = () =>
  useQuery({
    queryKey: ['zelto-telematics', 'logging', 'isEnabled'],
    queryFn: async () => !!(await ZAVTelematics.getIsLoggingEnabled()),
    networkMode: 'always',
  });

/** In bytes. */
export const useLogSizeQuery = (isPolled: boolean) =>
  useQuery({
    queryKey: ['zelto-telematics', 'logging', 'size'],
    queryFn: () => ZAVTelematics.getLogFileByteSize(),
    networkMode: 'always',
    refetchInterval: isPolled && LOG_SIZE_POLL,
  });
