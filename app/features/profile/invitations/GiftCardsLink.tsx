import { useAppNavigation } from '@/navigation/useAppNavigation';
import { PressableRun } from '@/ui/text/PressableRun';

import { profileStaticLinks } from '../profileStaticLinks';

/** Inline link to the gift card shop. */
export function GiftCardsLink({ text }: { text: string }) {
  const navigation = useAppNavigation();
  return (
    <PressableRun onPress={() => navigation.navigate('WebViewModal', { url: profileStaticLinks.zezGiftery })}>
      {text}
    </PressableRun>
  );
}
