import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { HEADER_BUTTON_DIM, HeaderButton } from '@/ui/kit/buttons/HeaderButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

type TelematicsModalLayoutProps = PropsWithChildren<{
  title: string;
  description?: string;
  onClose: () => void;
}>;

export function TelematicsModalLayout({ title, description, onClose, children }: TelematicsModalLayoutProps) {
  const { common } = useLocale().translations;
  return (
    <View style={styles.body}>
      <View style={sharedLayoutStyles.rowCenter}>
        <Typography
          size={18}
          fontWeight={600}
          textAlign="center"
          numberOfLines={1}
          accessibilityRole="header"
          style={styles.title}
        >
          {title}
        </Typography>
        <HeaderButton accessibilityLabel={common.close} icon={IconEnum.Cross} onPress={onClose} />
      </View>
      {!!description && (
        <Typography textAlign="center" colorVariant="SecondaryText">
          {description}
        </Typography>
      )}
      <View style={[sharedLayoutStyles.rowBetween, sharedLayoutStyles.gap8]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 20, paddingBottom: 8 },
  title: { flex: 1, marginLeft: HEADER_BUTTON_DIM },
});
