import { View, StyleSheet } from 'react-native';

import type { UserCertificateResponse } from '@/api/users/certificateRecords';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { getShortName } from '@/ui/text/personNames';
import { IconEnum } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { formatRussianDate } from '../formatRussianDate';

export function CertificateDetails({ certificate }: { certificate?: UserCertificateResponse }) {
  const { certificates: texts, common, carStock } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  const owner = getShortName(useAuth().userData);
  const validTo = formatRussianDate(certificate?.validTo, 'PPP');

  const rows = [
    { icon: IconEnum.Profile, label: texts.owner, value: owner || common.notSpecified },
    {
      icon: IconEnum.LightningFilled,
      label: texts.nominal,
      value: certificate?.amount ? formattedPrice(certificate.amount) : '',
    },
    { icon: IconEnum.Calendar, label: texts.validTo, value: validTo && `${carStock.filters.to} ${validTo}` },
    { icon: IconEnum.Shop, label: texts.articleProduct, value: certificate?.article },
    { icon: IconEnum.Car, value: certificate?.entityData?.lsDescr },
  ].filter(({ value }) => value);

  return (
    <View style={[styles.card, altBackground]}>
      {rows.map(({ icon, label, value }) => (
        <View key={icon} style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap16]}>
          <Typography icon={icon} size={24} colorVariant="primary400" />
          <View style={sharedLayoutStyles.flex}>
            {!!label && (
              <Typography size={14} colorVariant={TextColorEnum.Secondary}>
                {label}
              </Typography>
            )}
            <Typography>{value}</Typography>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 12, padding: 16, borderRadius: 16 } });
