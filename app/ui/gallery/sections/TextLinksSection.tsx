/*
 * Shows texts with pressable parts, texts that expand, and the helpers for counts and periods. The
 * active texts share one set of handlers, which write what was pressed into a single state shown
 * at the top. Links are also opened, and a failure to open one replaces that message.
 */
import { useState } from 'react';

import { openLink } from '@/navigation/openLink';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ActiveText } from '@/ui/text/ActiveText';
import { getDatePeriod } from '@/ui/text/formats';
import { pluralize } from '@/ui/text/pluralize';
import { TextWithExpand } from '@/ui/text/TextWithExpand';

import { GallerySample } from '../GallerySample';

/**
 * Covers the awkward cases in one text: a link written as `$address:label$`, a bare address with a
 * query and a full stop right after it, a mention with a dot inside, and hashtags with an
 * underscore and a hyphen.
 */
const post =
  'Собираемся в субботу у $https://example.com/meet:нового автосалона$, маршрут на ' +
  'https://example.com/routes/moscow-region/autumn-2025/long-way-home?from=club. ' +
  'Вопросы к @anna.petrova, фотографии под #осенний_выезд и #road-trip!';

export function TextLinksSection() {
  const { common } = useLocale().translations;
  const [pressed, setPressed] = useState('nothing yet');
  const handlers = {
    onMentionPress: setPressed,
    onHashtagPress: setPressed,
    // A bare address comes without a label and is shown with "no label".
    onLinkPress: (address: string, label?: string) => {
      setPressed(`${address} (${label ?? 'no label'})`);
      // The address is already shown at this point, so the message changes only if `openLink`
      // rejects. The `catch` also keeps the rejection from going unhandled.
      openLink(address).catch(() => setPressed(`refused ${address}`));
    },
  };
  return (
    <>
      <Typography size={14} style={sharedLayoutStyles.mb16} aria-live="polite">
        Pressed: {pressed}
      </Typography>
      <GallerySample title="Links, mentions and hashtags">
        <ActiveText text={post} {...handlers} />
      </GallerySample>
      <GallerySample title="An address of another kind is refused">
        <ActiveText text="Нажмите $javascript://example.com/%0aalert(1):сюда$" {...handlers} />
      </GallerySample>
      <GallerySample title="Cut to two lines, and short enough" style={sharedLayoutStyles.gap16}>
        <TextWithExpand text={`${post} ${post}`} {...handlers} />
        <TextWithExpand text="Короткий текст" {...handlers} />
      </GallerySample>
      <GallerySample title="Counts and periods">
        <Typography>
          {[1, 2, 5, 21].map((count) => pluralize(count, common.monthForms, true)).join(', ')}
        </Typography>
        <Typography>{getDatePeriod('2025-03-01', '2025-05-31')}</Typography>
      </GallerySample>
    </>
  );
}
