/*
 * Shows the dashboard lamps as tiles in three groups, from critical to informational. The lamps
 * are static data, and each group adds a heading and a default colour. A LampTile works out the
 * colour and the language for its lamp, and a tap passes the name, the description and an enlarged
 * glyph to the shared action modal. The screen therefore keeps no state about which lamp is open.
 */
import { StyleSheet, View } from 'react-native';

import { layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Paragraph } from '@/ui/text/Paragraph';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { criticalLamps } from '../lamps/criticalLamps';
import { informationalLamps } from '../lamps/informationalLamps';
import type { Lamp, LampColor } from '../lamps/Lamp';
import { warningLamps } from '../lamps/warningLamps';

const TILES_IN_ROW = 5;
/**
 * Every tile has this gap to its right, including the last one in a row, so five tiles need 5 ×
 * (side + 8). With a layoutWidth of 343, 343 / 5 = 68.6 is rounded down to 68, the side is 60 and
 * the row takes 340.
 */
const TILE_GAP = 8;
// Rounded down, otherwise a rounding error could move the fifth tile to the next line.
const TILE_SIDE = Math.floor(layoutWidth / TILES_IN_ROW) - TILE_GAP;

/**
 * `group` is both the React key and the name of the heading in the translations, so renaming one
 * here needs a text with the same name. `as const` keeps these names literal, which lets
 * TypeScript check that lookup.
 */
const groups = [
  { group: 'critical', color: 'red300', lamps: criticalLamps },
  { group: 'warning', color: 'warning', lamps: warningLamps },
  { group: 'informational', color: 'green200', lamps: informationalLamps },
] as const;

/** The warning lamps of the dashboard, grouped by urgency. A tap shows the description. */
export function ServiceVehicleIndicators() {
  const { carService } = useLocale().translations;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  // The icon is the key of a tile, so it must be unique within its group. The same icon may occur
  // in two groups, because their tiles have different parents.
  return (
    <FullScreenBackLayout
      useScrollView
      testID="INDICATORS_SCREEN"
      title={carService.vehicleIndicators}
      contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.gap24]}
    >
      {groups.map(({ group, color, lamps }) => (
        <View key={group}>
          <Paragraph accessibilityRole="header">{carService[group]}</Paragraph>
          <View style={styles.tiles}>
            {lamps.map((lamp) => (
              <LampTile key={lamp.icon} lamp={lamp} groupColor={color} />
            ))}
          </View>
        </View>
      ))}
    </FullScreenBackLayout>
  );
}

function LampTile({ lamp, groupColor }: { lamp: Lamp; groupColor: LampColor }) {
  const { currentLocale, translations } = useLocale();
  const { altBackgroundWithShadow, PrimaryText } = useThemedStyles();
  const { showActionModal } = useActionCallback();
  // A lamp's own colour wins over that of its group: in the critical group a lamp marked "warning"
  // gets the warning colour, and one without a colour gets red300. The tile and the modal share
  // this object, so they differ only in size, 32 and 64.
  const glyph = { icon: IconEnum[lamp.icon], color: useAppTheme()[lamp.color ?? groupColor] };
  // Both languages hold a pair of name and description in this order. Every locale other than "ru"
  // gets the English pair.
  const [name, description] = currentLocale === 'ru' ? lamp.ru : lamp.en;

  // The modal content is created on the tap, so the enlarged glyphs are not built for all tiles in
  // advance.
  const explain = () =>
    showActionModal({
      title: name,
      text: description,
      // Not the dimmed default colour, because this text is important for the driver.
      textStyle: PrimaryText,
      buttonText: translations.common.close,
      disableHapticFeedback: true,
      customIcon: (
        <View style={[sharedLayoutStyles.center, styles.enlarged, altBackgroundWithShadow]}>
          <Typography {...glyph} size={64} />
        </View>
      ),
    });

  // The tile shows nothing but a glyph, so the label is what gives a screen reader the name of the
  // lamp.
  return (
    <StyledTouchableOpacity
      accessibilityLabel={name}
      style={[sharedLayoutStyles.center, styles.tile, altBackgroundWithShadow]}
      onPress={() => void explain()}
    >
      <Typography {...glyph} size={32} />
    </StyledTouchableOpacity>
  );
}

/**
 * The right margin must equal the gap subtracted in TILE_SIDE. In the example with 343, a margin
 * of 9 would make the row 345 wide and push the fifth tile to the next line.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: TILE_SIDE, height: TILE_SIDE, marginTop: 16, marginRight: TILE_GAP, borderRadius: 8 },
  enlarged: { width: 140, height: 140, borderRadius: 8, alignSelf: 'center' },
});
