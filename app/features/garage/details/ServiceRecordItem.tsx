import { StyleSheet, View } from 'react-native';

import type { LSServiceRecord } from '@/api/garage/serviceRecords';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** A scheduled service visit. Callers wrap it in a pressable. */
export function ServiceRecordItem({ recordItem }: { recordItem: LSServiceRecord }) {
  const { common } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  const { AgreedDate, WishDate, WishTime, Miliage, DealerDescr, CategoryDescr } = recordItem;
  const rows = [
    { icon: IconEnum.Calendar, text: AgreedDate || [WishDate, WishTime].filter(Boolean).join(' ') },
    { icon: IconEnum.Path, text: Miliage ? `${Miliage} ${common.km}` : Miliage },
    { icon: IconEnum.Service, text: DealerDescr },
    { icon: IconEnum.Question, text: CategoryDescr },
  ];

  return (
    <View style={[styles.card, altBackground]}>
      {rows.map(({ icon, text }) => (
        <View key={icon} style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap12]}>
          <Typography icon={icon} size={24} />
          <Typography size={14} style={sharedLayoutStyles.flex}>
            {text}
          </Typography>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 12, padding: 16, borderRadius: 16 } });
