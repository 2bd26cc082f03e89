import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { bulletChar } from '@/services/constants/characters';
import { lookUpText } from '@/services/locale/lookUpText';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export function HeadCard({ name, title, children }: PropsWithChildren<{ name: string; title: string }>) {
  const { commonBackground } = useThemedStyles();
  return (
    <View style={[styles.head, commonBackground]}>
      <Typography size={20} fontWeight={600} textAlign="center" colorVariant="secondary400">
        {name}
      </Typography>
      <Typography size={20} fontWeight={600} textAlign="center">
        {title}
      </Typography>
      {children}
    </View>
  );
}

interface Work {
  name: string;
  /** Set for planned works. */
  type?: string | null;
  /** In roubles. Set for completed works. */
  sum?: number;
}

export function WorkList({ heading, works }: { heading: string; works?: readonly Work[] | null }) {
  return (
    <View style={[sharedLayoutStyles.gap8, sharedLayoutStyles.mt8]}>
      <Typography size={20} fontWeight={600} accessibilityRole="header" style={sharedLayoutStyles.mb4}>
        {heading}
      </Typography>
      {works?.map((work, index) => (
        <HistoryTOWorkItem key={`${index} ${work.name}`} item={work} />
      ))}
    </View>
  );
}

function HistoryTOWorkItem({ item: { name, type, sum } }: { item: Work }) {
  const { workType } = useLocale().translations.historyTO;
  const { commonBackground, primary100BG } = useThemedStyles();

  if (sum !== undefined) {
    return (
      <View style={[styles.work, commonBackground]}>
        <Typography fontWeight={700}>{name}</Typography>
        <Typography size={20} fontWeight={600} textAlign="right">
          {formattedPrice(sum)}
        </Typography>
      </View>
    );
  }
  const kind = lookUpText(workType, type);
  return (
    <View style={[sharedLayoutStyles.rowCenter, styles.work, commonBackground]}>
      <Typography fontWeight={700} style={sharedLayoutStyles.flex}>
        {name}
      </Typography>
      {!!kind && (
        <View style={[styles.kind, primary100BG]}>
          <Typography
            size={12}
            fontWeight={700}
            colorVariant="primary400"
          >{`${bulletChar} ${kind}`}</Typography>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 12, padding: 16, borderRadius: 16 },
  work: { gap: 8, padding: 16, borderRadius: 12 },
  kind: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 8 },
});
