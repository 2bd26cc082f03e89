import { StyleSheet, View } from 'react-native';

import type { LSServiceRecord } from '@/api/garage/serviceRecords';
import { useLocale } from '@/services/locale/useLocale';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getVisitMoment } from './getVisitMoment';
import { IconLine } from './IconLine';

/** A booked visit. Not pressable itself. */
export function ServiceRecordItem({ recordItem }: { recordItem: LSServiceRecord }) {
  const { common } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  const { Miliage, DealerDescr, CategoryDescr } = recordItem;
  const rows = [
    { icon: IconEnum.Calendar, text: getVisitMoment(recordItem) },
    { icon: IconEnum.Path, text: Miliage ? `${Miliage} ${common.km}` : Miliage },
    { icon: IconEnum.Service, text: DealerDescr },
    { icon: IconEnum.Question, text: CategoryDescr },
  ];

  return (
    <View style={[styles.card, altBackground]}>
      {rows.map(({ icon, text }) => (
        <IconLine key={icon} icon={icon} text={text} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 12, padding: 16, borderRadius: 16 } });
