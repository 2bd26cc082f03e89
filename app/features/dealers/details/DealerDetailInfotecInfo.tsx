import { View } from 'react-native';

import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { DealerName, DetailBlock, DetailSection, DetailText } from './detailParts';
import { DealerContactItems } from '../contacts/DealerContactItem';
import { getDealerName } from '../points/externalDealers';
import { describeWeek } from '../points/workingHours';

/** Shows a dealer from the backend's list. */
export function DealerDetailInfotecInfo({ dealer }: { dealer: ExternalDealerResponse }) {
  const { translations, dateLocale } = useLocale();
  return (
    <View style={sharedLayoutStyles.gap16}>
      <DealerName>{getDealerName(dealer)}</DealerName>
      <DetailSection>
        <DetailText heading={translations.contacts.address} text={dealer.address} />
      </DetailSection>
      {dealer.workTime && (
        <DetailSection>
          <DetailBlock heading={translations.dealers.details.workTime}>
            {describeWeek(dealer.workTime, translations, dateLocale).map((line) => (
              <Typography key={line}>{line}</Typography>
            ))}
          </DetailBlock>
        </DetailSection>
      )}
      <View>
        <DealerContactItems dealer={dealer} />
      </View>
    </View>
  );
}
