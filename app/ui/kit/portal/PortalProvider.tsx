import { type PropsWithChildren, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsBlocked } from '@/platform/uiBlockers';

import {
  type ChangePortal,
  ChangePortalContext,
  type PortalContent,
  PortalContentsContext,
  ROOT_PORTAL_HOST,
} from './portalContexts';
import { PortalHost } from './PortalHost';
import { useUnderDialogProps } from '../actionModal/useActionCallback';

/** Lets all components inside it use a `Portal`, to render above the app or at a named host. */
export function PortalProvider({ children }: PropsWithChildren) {
  const [contents, setContents] = useState<readonly PortalContent[]>([]);

  const change = useCallback<ChangePortal>((id, content) => {
    setContents((previous) => {
      if (!content) return previous.filter((other) => other.id !== id);
      const isKnown = previous.some((other) => other.id === id);
      return isKnown ? previous.map((other) => (other.id === id ? content : other)) : [...previous, content];
    });
  }, []);

  return (
    <ChangePortalContext value={change}>
      <PortalContentsContext value={contents}>
        {children}
        <RootHost />
      </PortalContentsContext>
    </ChangePortalContext>
  );
}

/** Hidden while the app is locked, including overlays that the lock cannot close, such as a loader. */
function RootHost() {
  const isHidden = useIsBlocked('lock');
  return (
    <View {...useUnderDialogProps()} style={[styles.host, isHidden && styles.hidden]}>
      <PortalHost name={ROOT_PORTAL_HOST} />
    </View>
  );
}

const styles = StyleSheet.create({
  host: { ...StyleSheet.absoluteFill, zIndex: 99999, pointerEvents: 'box-none' },
  hidden: { display: 'none' },
});
