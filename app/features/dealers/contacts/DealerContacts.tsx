import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { toPhoneLink, tryToOpenLink } from '@/navigation/openLink';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { getHexOpacity } from '@/services/utils/colors';
import { prettifyPhone, toDigits } from '@/services/utils/phones';
import { Typography } from '@/ui/kit/basics/Typography';
import { PlainDivider } from '@/ui/kit/cards/PlainDivider';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { MapMarker } from '@/ui/map/MapMarker';
import { ThemedMap } from '@/ui/map/ThemedMap';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { ContactLink } from './ContactLink';
import { isOnMap, toMapPoint } from '../points/DealerMapPoint';

const STREET_ZOOM = 15;

export interface DealerContactsProps {
  name: string;
  address: string;
  latitude?: number | null;
  longitude?: number | null;
  contacts?: readonly { phone?: string | null; email?: string | null }[] | null;
}

export function DealerContacts({ name, address, latitude, longitude, contacts }: DealerContactsProps) {
  const { translations } = useLocale();
  const { primary400 } = useAppTheme();
  const point = toMapPoint(latitude, longitude);

  return (
    <>
      <View style={styles.texts}>
        <Section label={translations.carService.dealer}>
          <Typography style={sharedLayoutStyles.mt4}>{name}</Typography>
        </Section>
        <PlainDivider />
        <Section label={translations.contacts.address}>
          <Typography style={sharedLayoutStyles.mt4}>{address}</Typography>
        </Section>
        <PlainDivider />
        {!!contacts?.length && (
          <Section label={translations.arvel.menu.contacts}>
            {contacts.map(({ phone, email }) => (
              <View key={`${phone}${email}`}>
                {!!phone && <Contact text={prettifyPhone(toDigits(phone))} link={toPhoneLink(phone)} />}
                {!!email && <Contact text={email} link={`mailto:${email}`} />}
              </View>
            ))}
          </Section>
        )}
      </View>
      {isOnMap(point) && (
        <View style={styles.map}>
          <ThemedMap
            accuracyColor={getHexOpacity(primary400, 50)}
            initialCamera={{ ...point, zoom: STREET_ZOOM }}
          >
            <MapMarker label={name} point={point} />
          </ThemedMap>
        </View>
      )}
    </>
  );
}

function Section({ label, children }: PropsWithChildren<{ label: string }>) {
  return (
    <View>
      <Typography size={14} fontWeight={600}>
        {label}
      </Typography>
      {children}
    </View>
  );
}

function Contact({ text, link }: { text: string; link: string }) {
  return (
    <ContactLink colorVariant="primary300" size={14} text={text} onPress={() => void tryToOpenLink(link)} />
  );
}

const styles = StyleSheet.create({
  texts: { gap: 12, padding: layoutPadding },
  map: { flex: 1, overflow: 'hidden', borderTopLeftRadius: 16, borderTopRightRadius: 16 },
});
