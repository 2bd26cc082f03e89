import { memo } from 'react';
import { useController, useWatch } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CommunityProfileResponse } from '@/api/community/userRecords';
import { layoutPadding, UXTapZone8 } from '@/services/constants/layout';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { useLocale } from '@/services/locale/useLocale';
import { wait } from '@/services/utils/wait';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { TextField } from '@/ui/kit/forms/TextField';
import { TELEGRAM_ANDROID_TIMING_CONFIG } from '@/ui/kit/keyboard/keyboardTiming';
import { useKeyboardAnimation } from '@/ui/kit/keyboard/useKeyboardAnimation';
import { usePreventWindowResize } from '@/ui/kit/keyboard/usePreventWindowResize';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { Avatar } from '@/ui/media/images/Avatar';
import { usePhotoUpload } from '@/ui/media/uploads/usePhotoUpload';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useCommentForm } from '../commentForm';
import { AttachedPhotos } from './AttachedPhotos';
import { useSendComment } from './useSendComment';

const MAX_PHOTOS = 5;
const KEYBOARD_CLOSING_MS = 150;

export const AddComment = memo(function AddComment({
  postId,
  user,
  onSent,
}: {
  postId: string;
  user?: CommunityProfileResponse;
  /** Receives the id of the comment replied to, or "". */
  onSent: (parentId: string) => void;
}) {
  const { community, errorBoundary, myGarage } = useLocale().translations;
  const { secondary300BC } = useThemedStyles();
  const { control, getValues, setValue } = useCommentForm();
  const [images, parentId, parentUser] = useWatch({ control, name: ['images', 'parentId', 'parentUser'] });
  const {
    field: { value, onChange, onBlur },
    fieldState: { error },
  } = useController({ control, name: 'comment', rules: requiredValidationRule });
  const { submit, isSending } = useSendComment(postId, onSent);

  const { choosePhoto } = usePhotoUpload(MAX_PHOTOS - images.length);
  const pickPhotos = async () => {
    Keyboard.dismiss();
    await wait(KEYBOARD_CLOSING_MS);
    const { assets } = await choosePhoto(true);
    setValue('images', [...getValues('images'), ...assets].slice(0, MAX_PHOTOS));
  };
  const picking = useSend(pickPhotos, { failureText: errorBoundary.title });

  const { bottom } = useSafeAreaInsets();
  const { height: keyboardHeight } = useKeyboardAnimation();
  usePreventWindowResize();
  const keyboardRoom = useAnimatedStyle(() => ({
    height: withTiming(Math.max(keyboardHeight.get(), bottom), TELEGRAM_ANDROID_TIMING_CONFIG),
  }));

  return (
    <View style={[styles.bar, secondary300BC]}>
      {!!parentId && <AnswerUser name={parentUser} onClose={() => setValue('parentId', '')} />}
      {images.length > 0 && (
        <AttachedPhotos
          photos={images}
          isDisabled={isSending}
          onChange={(left) => setValue('images', left)}
        />
      )}
      <View style={styles.inputRow}>
        <Avatar file={user?.mainProfile.photo} />
        <View style={sharedLayoutStyles.flex}>
          <TextField
            multiline
            isFixedHeight={false}
            testID="COMMENT_INPUT"
            accessibilityLabel={community.yourComment}
            placeholder={community.yourComment}
            autoCapitalize="sentences"
            // Text typed while sending would be lost: the form is reset after a success.
            editable={!isSending}
            value={value}
            style={styles.field}
            onChangeText={onChange}
            onBlur={onBlur}
          />
          {!!error?.message && (
            <Typography size={12} colorVariant="red300" accessibilityRole="alert">
              {error.message}
            </Typography>
          )}
        </View>
        {images.length < MAX_PHOTOS && (
          <StyledTouchableOpacity
            accessibilityLabel={myGarage.addPhotoLabel}
            disabled={isSending}
            hitSlop={UXTapZone8}
            style={styles.button}
            onPress={() => void picking.send()}
          >
            <Typography icon={IconEnum.Camera} size={22} />
          </StyledTouchableOpacity>
        )}
        <StyledTouchableOpacity
          testID="SEND_MESSAGE_BUTTON"
          accessibilityLabel={localizedStrings.screenReader.sendComment}
          disabled={isSending}
          hitSlop={UXTapZone8}
          style={[styles.button, styles.send]}
          onPress={submit}
        >
          {isSending ? (
            <ActivityIndicator size={22} colorVariant="primary400" />
          ) : (
            <Typography icon={IconEnum.SendMessage} size={22} colorVariant="primary400" />
          )}
        </StyledTouchableOpacity>
      </View>
      <Animated.View style={keyboardRoom} />
    </View>
  );
});

/** Shown in Russian in both languages. */
function AnswerUser({ name = '', onClose }: { name?: string; onClose: () => void }) {
  const { common } = useLocale().translations;
  return (
    <View style={[sharedLayoutStyles.rowCenterBetween, sharedLayoutStyles.mt12]}>
      <Typography size={14} colorVariant="SecondaryText" numberOfLines={1} style={sharedLayoutStyles.flex}>
        {`Ваш ответ @${name}`}
      </Typography>
      <StyledTouchableOpacity accessibilityLabel={common.cancel} hitSlop={UXTapZone8} onPress={onClose}>
        <Typography icon={IconEnum.Cross} size={24} colorVariant="SecondaryText" />
      </StyledTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: layoutPadding, borderTopWidth: 1 },
  inputRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingTop: 20, paddingBottom: 16 },
  field: { maxHeight: 140, paddingVertical: 6 },
  button: { justifyContent: 'center', height: 32 },
  send: { marginLeft: 6 },
});
