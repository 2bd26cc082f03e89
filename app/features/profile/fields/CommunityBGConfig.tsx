/*
 * Lets the user choose the background of the community profile from a grid of default pictures or
 * by uploading one. Both ways write a file id to the same form field, so the latest choice
 * replaces the earlier one, whichever control it came from. Nothing is sent to the community
 * profile here; the id is stored when the surrounding form is saved.
 */
import { useController } from 'react-hook-form';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FileControllerCreatePathEnum } from '@/api/files/FileControllerCreatePathEnum';
import { useCommunityProfileBGsQuery } from '@/features/community/memberQueries';
import { useMyCommunityProfileQuery } from '@/features/community/profileQueries';
import { layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { arrowKeyProps } from '@/ui/kit/choices/arrowKeys';
import { Radio } from '@/ui/kit/choices/Radio';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { Filepicker } from '@/ui/media/uploads/Filepicker';

interface CommunityBGConfigProps {
  /** Form field name; its value is a file id. */
  name: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Background of the community profile: a default picture or an upload. */
export function CommunityBGConfig({ name, containerStyle }: CommunityBGConfigProps) {
  const texts = useLocale().translations.community.profile;
  const query = useCommunityProfileBGsQuery();
  // Needed only for the picker's label. That follows the stored profile and not the form, so
  // choosing a tile does not change the wording until the choice is saved and the profile is
  // loaded again.
  const { data: profile } = useMyCommunityProfileQuery();
  // The single owner of the value: the tiles and the picker are both controlled by `field`.
  // Without a `control` argument the form comes from the context.
  const { field, fieldState } = useController<Record<string, string | null>>({ name });

  // The picker stands outside `QueryView`, so an upload does not depend on the list of default
  // pictures having loaded. Within a tile the order matters: picture, white disc, radio button,
  // each painted over the one before. The pictures have no text of their own, so screen readers
  // get the group's title with a number that starts at 1.
  return (
    <View style={containerStyle}>
      <QueryView isCompact query={query} loading={<Empty isLoading />}>
        {(backgrounds) => (
          <View
            {...arrowKeyProps}
            role="radiogroup"
            aria-label={texts.profileAppearance}
            style={styles.tiles}
          >
            {backgrounds.map((background, index) => (
              <View key={background.id} style={styles.tile}>
                <ResizableImage file={background} contentFit="cover" style={styles.tile} />
                <View style={styles.radioGround} />
                <Radio
                  accessibilityLabel={`${texts.profileAppearance} ${index + 1}`}
                  value={field.value === background.id}
                  style={styles.radio}
                  onClick={() => field.onChange(background.id)}
                />
              </View>
            ))}
          </View>
        )}
      </QueryView>
      <Filepicker
        fileType={FileControllerCreatePathEnum.CommunityUserBackgrounds}
        label={profile?.backgroundImage?.id ? texts.changeCover : texts.addBackgroundLabel}
        value={field.value}
        error={fieldState.error?.message}
        style={styles.thumbnail}
        containerStyle={styles.picker}
        onChange={field.onChange}
      />
    </View>
  );
}

/**
 * Three tiles and the two gaps of 1 between them fill a row. For a width of 375, (375 - 2) / 3 =
 * 124.33 is rounded down to 124, and 3 * 124 + 2 = 374 still fits. Rounding up would give 377 and
 * push the third tile to the next row.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 1 },
  tile: { width: Math.floor((layoutWidth - 2) / 3), height: 120 },
  // Covers the tile, so that a tap anywhere on the picture selects it.
  radio: { position: 'absolute', inset: 0, alignItems: 'flex-start', padding: 8 },
  // Makes the radio button visible on any picture.
  radioGround: {
    position: 'absolute',
    top: 8,
    left: 8,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  picker: { marginTop: 20 },
  thumbnail: { width: 80, height: 80 },
});
