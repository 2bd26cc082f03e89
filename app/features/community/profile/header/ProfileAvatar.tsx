/*
 * Shows a profile photo that opens in the viewer when pressed, either with a round ring or, if
 * isZez is set, as a square inside a drawn frame. The avatar is centered in a box as wide as the
 * frame, and the frame is laid over it from the top left corner, so the sizes here and in ZezFrame
 * have to change together.
 */
import { StyleSheet, View } from 'react-native';

import type { MediaFileResponse } from '@/api/community/mediaRecords';
import { navigateTo } from '@/navigation/navigationRef';
import { BORDER_RADIUS_ROUND, UXTapZone } from '@/services/constants/layout';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Avatar } from '@/ui/media/images/Avatar';
import { usePhotoViewer } from '@/ui/media/viewer/usePhotoViewer';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { ZEZ_FRAME, ZezFrame } from './ZezFrame';

const SIZE = 80;

interface ProfileAvatarProps {
  photo?: MediaFileResponse;
  isZez: boolean;
  /**
   * Decides what a press on the frame does. If set, the frame lies over the avatar as a button and
   * opens ZezBenefit instead of the photo; otherwise it takes no touches and the avatar below
   * receives them.
   */
  isViewerZez: boolean;
}

/** Overlaps the bottom edge of its parent. */
export function ProfileAvatar({ photo, isZez, isViewerZez }: ProfileAvatarProps) {
  const viewPhoto = usePhotoViewer();
  const { commonBackground, secondary300 } = useAppTheme();

  return (
    <View style={styles.place}>
      <StyledTouchableOpacity
        testID="PROFILE_AVATAR"
        accessibilityLabel={localizedStrings.screenReader.photo}
        disabled={!photo}
        style={[{ backgroundColor: commonBackground }, !isZez && styles.ring]}
        onPress={() => viewPhoto({ file: photo?.image })}
      >
        <Avatar
          file={photo}
          size={SIZE}
          style={[
            styles.avatar,
            isZez ? styles.square : photo && { borderWidth: 1, borderColor: secondary300 },
          ]}
        />
      </StyledTouchableOpacity>
      {isZez && isViewerZez && (
        <StyledTouchableOpacity
          accessibilityLabel="ZEZ"
          activeOpacity={1}
          hitSlop={UXTapZone}
          style={styles.frame}
          onPress={() => navigateTo('ZezBenefit')}
        >
          <ZezFrame />
        </StyledTouchableOpacity>
      )}
      {isZez && !isViewerZez && (
        <View style={[styles.frame, pointerEventsStyles.none]}>
          <ZezFrame />
        </View>
      )}
    </View>
  );
}

/**
 * With SIZE 80, the box is 102 high and leaves 11 above and below the avatar, which matches the
 * frame's square at y 11. The top margin of -51 puts the avatar's center on the line where the box
 * would otherwise start, and the bottom margin of -11 takes back the empty space below.
 */
const styles = StyleSheet.create({
  // Not positioned absolutely: Android ignores touches outside the parent's bounds.
  place: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: ZEZ_FRAME.width,
    height: SIZE + 22,
    marginTop: -SIZE / 2 - 11,
    marginBottom: -11,
  },
  ring: { padding: 4, borderRadius: BORDER_RADIUS_ROUND },
  avatar: { width: SIZE, height: SIZE },
  square: { borderRadius: 0 },
  frame: { position: 'absolute', top: 0, left: 0 },
});
