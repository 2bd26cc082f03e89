import { useRoute } from '@react-navigation/native';
import { View, StyleSheet } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { getBrandProgramme } from '../brandProgrammes';
import { Disclosure } from './Disclosure';
import { useTerms } from './useTerms';

/** The details of a brand's programme. `brand` of the route has priority over the prop. */
export function AssistanceAccordion({ brand }: { brand?: number }) {
  const texts = useLocale().translations.myGarage.vidod.accordion;
  const routeBrand = (useRoute().params as { brand?: number } | undefined)?.brand;
  const programme = getBrandProgramme(routeBrand ?? brand);
  const terms = useTerms(programme.termsSlug);

  return (
    <Disclosure
      label={texts.more}
      headerStyle={[sharedLayoutStyles.rowCenterBetween, sharedLayoutStyles.mb24]}
      contentStyle={styles.content}
    >
      {texts[programme.content].map(({ title, text }) => (
        <View key={title} style={[sharedLayoutStyles.mb24, sharedLayoutStyles.gap4]}>
          <Typography fontWeight={700}>{title}</Typography>
          {!!text && <Typography>{text}</Typography>}
        </View>
      ))}
      <Typography size={12}>{texts[programme.description]}</Typography>
      <StyledTouchableOpacity accessibilityRole="link" style={sharedLayoutStyles.mt16} onPress={terms.open}>
        <Typography colorVariant="primary400">{texts.fullTerms}</Typography>
      </StyledTouchableOpacity>
    </Disclosure>
  );
}

const styles = StyleSheet.create({ content: { marginBottom: 38 } });
