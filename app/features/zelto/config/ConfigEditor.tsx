import type { ReactNode } from 'react';

import type { ReadableQuery } from '@/services/query/useQueryState';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { ZeltoTelematicsListEmpty } from '../lists/ZeltoTelematicsListEmpty';
import { useZeltoTelematicsConfig } from '../queries';
import type { TelematicsConfig } from './telematicsConfig';

interface ConfigEditorProps {
  title: string;
  needs?: readonly ReadableQuery[];
  testID: string;
  /** Receives null if the user has not saved a config yet. */
  children: (config: TelematicsConfig | null) => ReactNode;
}

/** Edits a part of the config. Saving replaces the whole config, so the form is shown only after it has been read. */
export function ConfigEditor({ title, needs, testID, children }: ConfigEditorProps) {
  const query = useZeltoTelematicsConfig();
  const form = query.data !== undefined && children(query.data);

  return (
    <FullScreenBackLayout
      testID={testID}
      useEffectsTheme={false}
      renderTopBar={<HeaderWithBackButton text={title} size={16} />}
    >
      <QueryView query={query} needs={needs} loading={<ZeltoTelematicsListEmpty isLoading />} empty={form}>
        {() => form}
      </QueryView>
    </FullScreenBackLayout>
  );
}
