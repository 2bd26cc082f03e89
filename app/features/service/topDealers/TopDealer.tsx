/*
 * Draws one dealer as a card with the name, the city and, if there is a website, a link that opens
 * it.
 */
import { View, StyleSheet } from 'react-native';

import type { TopDealerResponse } from '@/api/content/TopDealersApi';
import { tryToOpenLink } from '@/navigation/openLink';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export function TopDealer({ dealer: { name, city, website } }: { dealer: TopDealerResponse }) {
  const { arvel } = useLocale().translations;
  const { commonBGWithShadow } = useThemedStyles();
  // The city takes the spare height, so the links of stretched neighbours line up at the bottom.
  // `!!website` turns an empty string into `false`, because React Native does not allow a bare
  // string inside a `View`.
  return (
    <View testID="TOP_DEALER" style={[styles.card, commonBGWithShadow]}>
      <Typography size={18}>{name}</Typography>
      <Typography keepsWords size={18} colorVariant="SecondaryText" style={sharedLayoutStyles.flexGrow}>
        {city}
      </Typography>
      {!!website && (
        <StyledTouchableOpacity
          accessibilityRole="link"
          style={sharedLayoutStyles.mt16}
          onPress={() => void tryToOpenLink(website)}
        >
          <Typography size={14} colorVariant="primary400">
            {arvel.goToWebsite}
          </Typography>
        </StyledTouchableOpacity>
      )}
    </View>
  );
}

/**
 * In a wrapping row, two cards need 40% + 40% = 80% and leave room for a gap, while a third would
 * need 120% and wraps.
 */
const styles = StyleSheet.create({
  /** Two cards in a row. A single last card has the full width. */
  card: { flexGrow: 1, flexBasis: '40%', padding: 12, borderRadius: 20 },
});
