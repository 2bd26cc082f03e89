import { View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { PressableRun } from '@/ui/text/PressableRun';

import { Disclosure } from './Disclosure';
import { useTerms } from './useTerms';

/** The services of the premium programme. */
export function LunaroRoadAssistanceAccordion() {
  const { roadsideAssistanceLunaro: texts, roadsideAssistanceSection } = useLocale().translations.carService;
  const terms = useTerms('lunaro-assistance');

  return (
    <Disclosure
      label={roadsideAssistanceSection.moreAboutProgram}
      headerStyle={[sharedLayoutStyles.center, sharedLayoutStyles.mb12]}
      contentStyle={sharedLayoutStyles.gap12}
    >
      {texts.services.map((service) => (
        <View key={service} style={[sharedLayoutStyles.row, sharedLayoutStyles.gap8]}>
          <Typography aria-hidden colorVariant="primary400">
            •
          </Typography>
          <Typography style={sharedLayoutStyles.flex}>{service}</Typography>
        </View>
      ))}
      {terms.isLoading ? (
        <ActivityIndicator colorVariant="primary400" />
      ) : (
        <Typography style={sharedLayoutStyles.mv16}>
          {texts.more}
          <PressableRun onPress={terms.open}>{texts.link}</PressableRun>
        </Typography>
      )}
    </Disclosure>
  );
}
