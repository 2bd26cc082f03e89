/*
 * Shows a sad face with a message below it, through `Empty` in its non-loading state.
 */
import { useLocale } from '@/services/locale/useLocale';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { Empty } from './Empty';

/**
 * Only a missing `text` gets the translated default; an empty string passes `??` and leaves the
 * icon alone.
 */
export function NothingFound({ text }: { text?: string }) {
  const { common } = useLocale().translations;
  return (
    <Empty
      icon={IconEnum.Sadface}
      text={text ?? common.nothingFound}
      textColorVariant="SecondaryText"
      containerStyle={[sharedLayoutStyles.flexGrow, sharedLayoutStyles.mv32]}
    />
  );
}
