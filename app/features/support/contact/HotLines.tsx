import { dial } from '@/navigation/openLink';
import { buildConfig } from '@/services/config/buildConfig';
import { noBreakSpace } from '@/services/constants/characters';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { PressableRun } from '@/ui/text/PressableRun';

const WORD_JOINER = '\u2060';

/** Not translated: Russian in both languages. */
export function HotLines() {
  return (
    <Typography size={14} colorVariant="SecondaryText" style={sharedLayoutStyles.mb12}>
      Вы можете задать все интересующие вас вопросы, позвонив на горячую линию ARVEL по номеру{' '}
      <HotLine phone={buildConfig.REACT_ARVEL_PHONE} /> или LUNARO по номеру{' '}
      <HotLine phone={buildConfig.REACT_LUNARO_PHONE} /> или заполнив форму ниже.
    </Typography>
  );
}

function HotLine({ phone }: { phone: string }) {
  const textWithoutBreaks = phone.replaceAll(' ', noBreakSpace).replaceAll('-', `-${WORD_JOINER}`);
  return <PressableRun onPress={() => dial(phone)}>{textWithoutBreaks}</PressableRun>;
}
