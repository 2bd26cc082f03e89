import { View } from 'react-native';

import type { LSDealerContact, LSDealerPoint } from '@/api/garage/dealerRecords';
import { useLocale } from '@/services/locale/useLocale';
import { prettifyPhone } from '@/services/utils/phones';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { DealerDetailsRating } from './DealerDetailsRating';
import { DealerName, DetailBlock, DetailSection, DetailText } from './detailParts';
import { ContactLink } from '../contacts/ContactLink';
import { ContactGroup, handleDealerContactPressLegacy } from '../contacts/contactLinks';

interface DealerDetailLSInfoProps {
  dealer: LSDealerPoint;
  isPicker?: boolean;
  cost?: string;
}

/** Shows a dealer from the dealer system. */
export function DealerDetailLSInfo({ dealer, isPicker, cost }: DealerDetailLSInfoProps) {
  const { carStock, contacts, dealers } = useLocale().translations;
  const { CSI_last_30_days: serviceMark, SSI_last_30_days: salesMark } = dealer;

  return (
    <View style={sharedLayoutStyles.gap16}>
      <DealerName>{dealer.Descr}</DealerName>
      {!!(serviceMark || salesMark) && (
        <DetailSection>
          <DetailBlock heading={dealers.details.rating}>
            <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap32]}>
              <DealerDetailsRating mark={serviceMark} title={dealers.details.csi} />
              <DealerDetailsRating mark={salesMark} title={dealers.details.ssi} />
            </View>
          </DetailBlock>
        </DetailSection>
      )}
      {!!(dealer.City || dealer.Address) && (
        <DetailSection>
          <DetailText heading={contacts.city} text={dealer.City} />
          <DetailText heading={contacts.address} text={dealer.Address} />
        </DetailSection>
      )}
      {!!dealer.WorktimeNotes && (
        <DetailSection>
          <DetailText heading={dealers.details.workTime} text={dealer.WorktimeNotes} />
        </DetailSection>
      )}
      {!!dealer.DealerContactList?.length && (
        <DetailSection>
          <DetailBlock heading={contacts.title}>
            {dealer.DealerContactList.map((contact, index) => (
              <Contact key={index} contact={contact} />
            ))}
          </DetailBlock>
        </DetailSection>
      )}
      {isPicker && !!cost && (
        <DetailSection>
          <DetailBlock heading={carStock.cost}>
            <Typography size={20}>{cost}</Typography>
          </DetailBlock>
        </DetailSection>
      )}
    </View>
  );
}

function Contact({ contact }: { contact: LSDealerContact }) {
  const { GroupId: group, Info: info } = contact;
  if (!info) return null;
  const isPhone = group === ContactGroup.Phone || group === ContactGroup.OtherPhone;
  return (
    <ContactLink
      text={isPhone ? prettifyPhone(info) : info}
      onPress={() => handleDealerContactPressLegacy(contact)}
    />
  );
}
