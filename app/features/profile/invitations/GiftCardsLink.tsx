import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Typography } from '@/ui/kit/basics/Typography';

import { profileStaticLinks } from '../profileStaticLinks';

/** Inline link to the gift card shop. */
export function GiftCardsLink({ text }: { text: string }) {
  const navigation = useAppNavigation();
  return (
    <Typography
      accessibilityRole="link"
      colorVariant="primary400"
      onPress={() => navigation.navigate('WebViewModal', { url: profileStaticLinks.zezGiftery })}
    >
      {text}
    </Typography>
  );
}
