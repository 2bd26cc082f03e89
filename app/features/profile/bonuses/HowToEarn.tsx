import { Fragment } from 'react';
import { View, StyleSheet, ScrollView, useWindowDimensions } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { Divider } from '@/ui/kit/cards/Divider';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export function HowToEarn() {
  const { bonuses } = useLocale().translations;
  const { commonBGWithShadow } = useThemedStyles();
  const { showActionModal } = useActionCallback();
  const aside = { size: 14, colorVariant: TextColorEnum.Secondary } as const;

  const showWays = () =>
    void showActionModal({
      disableHapticFeedback: true,
      disableDefaultPaddings: true,
      disableKeyboardAwareScrollView: true,
      render: () => <ScenariosList />,
    });

  return (
    <StyledTouchableOpacity style={[styles.box, commonBGWithShadow]} onPress={showWays}>
      <Typography>{bonuses.howGet}</Typography>
      <Typography {...aside}>
        {bonuses.howDescription}
        <Typography {...aside} style={styles.underlined}>
          {bonuses.howDescriptionScenariosText}
        </Typography>
        {bonuses.howDescription2}
      </Typography>
    </StyledTouchableOpacity>
  );
}

function ScenariosList() {
  const { bonuses } = useLocale().translations;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const maxHeight = useWindowDimensions().height * 0.85;

  return (
    <View style={{ maxHeight }}>
      <Typography accessibilityRole="header" size={20} textAlign="center" style={styles.title}>
        {bonuses.scenariosTitle}
      </Typography>
      <ScrollView contentContainerStyle={paddingBottomLayoutTopHorizontal}>
        {bonuses.scenarios.map(([action, points], index) => (
          <Fragment key={action}>
            {index > 0 && <Divider style={styles.divider} />}
            <Typography size={14}>{action}</Typography>
            <Typography style={styles.points}>{points}</Typography>
          </Fragment>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 16, gap: 8, borderRadius: 8 },
  underlined: { textDecorationLine: 'underline' },
  title: { padding: 16 },
  divider: { marginTop: 0, marginBottom: 10 },
  points: { marginBottom: 10 },
});
