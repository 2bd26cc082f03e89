import { StyleSheet, View } from 'react-native';

import type { ExternalCarDetailResponse } from '@/api/users/externalCarRecords';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CopyableTypography } from './CopyableTypography';
import { listTechData } from './techTexts';

export function GarageTechDetails({ car }: { car: ExternalCarDetailResponse }) {
  return (
    <View>
      {listTechData(car).map(({ label, text }) => (
        <TechInfoLabel key={label} label={label} text={text} />
      ))}
    </View>
  );
}

function TechInfoLabel({ label, text }: { label: string; text?: string }) {
  const { common } = useLocale().translations;
  const { noEffects } = useAppTheme();
  const { secondary300BC } = useThemedStyles();
  return (
    <View style={[styles.block, secondary300BC]}>
      <Typography size={12} colorVariant={noEffects ? 'SecondaryText' : 'secondary600'}>
        {label}
      </Typography>
      <CopyableTypography>{text || common.noData}</CopyableTypography>
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 16, paddingVertical: 12, borderBottomWidth: 1 } });
