/*
 * Shows a map on which the points of a zone are placed by tapping, with one button per point to
 * choose which of them the next tap moves. The coordinates arrive in `values`, and `place` writes
 * each change to the surrounding form, so the parent must pass the updated values back down for
 * markers and check marks to follow. Only the choice of the active point is kept here. The
 * component must be rendered inside a form provider, as it takes `setValue` from the form context.
 */
import { useEffect, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { EFbodyListFenceTypeEnum } from '@/api/telematics/enumerations';
import type { MapPoint } from '@/platform/maps/types';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import { IconButton, type IconButtonProps } from '@/ui/kit/buttons/IconButton';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ZeltoTelematicsZoneMap } from './ZeltoTelematicsZoneMap';
import { getZonePoints, placePoint, type ZoneCorners, type ZoneFormValues, type ZonePoint } from './zoneForm';
import { centerOnDevice, useMapCamera } from '../map/useMapCamera';
import { MAP_ACTIONS_HEIGHT, MAP_BUTTON_SIZE } from '../map/ZeltoTelematicsMapActions';
import { ZeltoTelematicsMapCarMarker } from '../map/ZeltoTelematicsMapCarMarker';

const BUTTON_GAP = 8;

function ZeltoTelematicsZonePointButton({
  text,
  isSet,
  style,
  ...buttonProps
}: IconButtonProps & { text: string; isSet: boolean }) {
  const { shadow } = useThemedStyles();
  // Shared by the check mark and the letter, so that both follow the variant and disabled state of
  // the button around them.
  const appearance = {
    doNotFlex: true,
    styleVariant: buttonProps.styleVariant,
    disabled: buttonProps.disabled,
  };
  return (
    <IconButton
      sizeVariant={ButtonIconSizeEnum.Medium}
      {...buttonProps}
      style={[shadow, styles.point, style]}
    >
      {isSet && <ButtonText {...appearance} icon={IconEnum.Mark} size={12} style={styles.mark} />}
      <ButtonText {...appearance} size={20} fontWeight={700}>
        {text}
      </ButtonText>
    </IconButton>
  );
}

/** The second step of the editor: a tap on the map sets the active point. */
export function ZeltoTelematicsZoneFormMap({ values }: { values: ZoneFormValues }) {
  const texts = useLocale().translations.telematics.zoneControl.edit;
  const { setValue } = useFormContext<ZoneFormValues>();
  const { map, centerMap } = useMapCamera();
  // `void` makes the effect return undefined, since React would treat a returned value as a
  // cleanup function. The effect runs on mount and again if `centerMap` changes.
  useEffect(() => void centerOnDevice(centerMap), [centerMap]);

  const isSquare = values.zoneType === EFbodyListFenceTypeEnum.Square;
  const points = getZonePoints(values);
  // Read only on mount. A rectangle whose first corner is already set starts with the second one,
  // so that the next tap completes or resizes it. An empty rectangle and a circle start with point
  // 0.
  const [active, setActive] = useState<ZonePoint>(isSquare && points[0] ? 1 : 0);
  // With both corners known, `placePoint` returns all four coordinates, because a tap beyond the
  // opposite corner swaps their roles. Otherwise it returns just the two of the active point.
  const place = (point: MapPoint) => {
    for (const [name, degrees] of Object.entries(placePoint(values, active, point)))
      setValue(name as keyof ZoneCorners, degrees, { shouldDirty: true });
    // After a tap, a rectangle continues with the bottom right corner. Further taps keep moving
    // that one until the user presses the button of point 0.
    if (isSquare) setActive(1);
  };

  const buttons: [point: ZonePoint, text: string, label: string][] = isSquare
    ? [
        [0, texts.leftTopShort, texts.leftTopLabel],
        [1, texts.rightBottomShort, texts.rightBottomLabel],
      ]
    : [[0, texts.centerShort, texts.centerLabel]];

  return (
    <ZeltoTelematicsZoneMap
      ref={map}
      centerMap={centerMap}
      mapChildren={<ZeltoTelematicsMapCarMarker />}
      shape={values}
      onPress={place}
    >
      {buttons.map(([point, text, label]) => (
        <ZeltoTelematicsZonePointButton
          key={point}
          accessibilityLabel={label}
          accessibilityRole="radio"
          aria-checked={point === active}
          isSet={!!points[point]}
          style={{ top: MAP_ACTIONS_HEIGHT + BUTTON_GAP + point * (MAP_BUTTON_SIZE + BUTTON_GAP) }}
          styleVariant={point === active ? ButtonStyleVariantEnum.Primary : ButtonStyleVariantEnum.WhiteBlack}
          text={text}
          onPress={() => setActive(point)}
        />
      ))}
    </ZeltoTelematicsZoneMap>
  );
}

const styles = StyleSheet.create({
  point: { position: 'absolute', right: layoutPadding, paddingHorizontal: 0, paddingVertical: 0 },
  mark: { position: 'absolute', right: 2, bottom: 2 },
});
