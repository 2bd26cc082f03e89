/*
 * A form field for up to five photos, with a delete button on each thumbnail and an add tile while
 * there is room. The list itself belongs to react-hook-form: the component reads it through a
 * controller and replaces the whole array on each change. Adding is asynchronous: it hides the
 * keyboard, asks for a source, waits for the pictures and then appends them. The list may change
 * during that wait, so a ref keeps the newest one within reach.
 */
import { useEffect, useRef } from 'react';
import { type Control, useController } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { minArrayLengthValidation } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { wait } from '@/services/utils/wait';
import { useActionSheet } from '@/ui/kit/actionSheet/useActionSheet';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { usePhotoUpload } from '@/ui/media/uploads/usePhotoUpload';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import type { ApplicationValues } from './useSendApplication';

/**
 * Applied in three places: the picker is told how many places are left, the merged list is cut to
 * this length, and the add tile disappears once it is reached.
 */
const MAX_PHOTOS = 5;
/** The keyboard would cover the action sheet until it is hidden. */
const KEYBOARD_HIDE_MS = 150;

interface ShopOrderReturnCancelFilesProps {
  control: Control<ApplicationValues>;
  name: 'files';
}

/** Photos for a return. They are uploaded only when the form is sent. */
export function ShopOrderReturnCancelFiles({ control, name }: ShopOrderReturnCancelFilesProps) {
  const { errorBoundary, filePicker, profile, shop } = useLocale().translations;
  const { primary400 } = useAppTheme();
  const showActionSheet = useActionSheet();
  // The rule is registered together with the field, so the minimum number of photos is part of the
  // validation of the form.
  const { value: files, onChange } = useController({ control, name, rules: minArrayLengthValidation }).field;
  // Counted for the current render: with 3 photos attached, the picker is offered 2 more.
  const { takePhoto, choosePhoto } = usePhotoUpload(MAX_PHOTOS - files.length);

  // The user can remove a photo while new ones are being resized, so `files` of this render may be outdated.
  const latestFiles = useRef(files);
  // There is no dependency list, so the ref is updated after each render and follows removals as
  // well as additions.
  useEffect(() => {
    latestFiles.current = files;
  });

  // The whole chain, from hiding the keyboard to storing the photos, runs as one request with one
  // failure text.
  const { send: add } = useSend(
    async () => {
      Keyboard.dismiss();
      await wait(KEYBOARD_HIDE_MS);
      const source = await showActionSheet([
        { id: 'take', text: profile.takePhoto },
        { id: 'select', text: profile.selectPhoto },
      ]);
      // The sheet was closed without a choice, so the form stays as it is.
      if (!source) return;
      const { assets } = await (source === 'take' ? takePhoto() : choosePhoto(true));
      // Suppose 3 photos are attached, 2 more are chosen, and the user deletes one of the old ones
      // during the wait. The ref then holds 2, and the result is 4. The outdated `files` would
      // give 5 and bring the deleted photo back. An empty selection does not touch the form.
      if (assets.length > 0) onChange([...latestFiles.current, ...assets].slice(0, MAX_PHOTOS));
    },
    { failureText: errorBoundary.title },
  );

  // Photos are told apart by position because two may have the same name. The key therefore
  // contains the index, and deleting filters by index, so only the pressed photo goes. The spoken
  // label counts from 1.
  return (
    <View style={[sharedLayoutStyles.gap16, sharedLayoutStyles.mt32]}>
      {files.length > 0 && (
        <View style={styles.photos}>
          {files.map((file, index) => (
            <View key={`${index} ${file.name}`}>
              <ResizableImage source={{ uri: file.uri }} contentFit="cover" style={styles.tile} />
              <StyledTouchableOpacity
                accessibilityLabel={`${profile.deletePhoto} ${index + 1}`}
                hitSlop={UXTapZone}
                style={[sharedLayoutStyles.center, styles.remove, { backgroundColor: primary400 }]}
                onPress={() => onChange(files.filter((_, other) => other !== index))}
              >
                <Typography icon={IconEnum.Trash} size={16} colorVariant="white" />
              </StyledTouchableOpacity>
            </View>
          ))}
        </View>
      )}
      {files.length < MAX_PHOTOS && (
        <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap16]}>
          <StyledTouchableOpacity
            accessibilityLabel={filePicker.addPhoto}
            style={[sharedLayoutStyles.center, styles.tile, styles.add, { borderColor: primary400 }]}
            onPress={() => void add()}
          >
            <Typography icon={IconEnum.BorderPlus} size={32} colorVariant="primary400" />
          </StyledTouchableOpacity>
          <Typography size={14} colorVariant="SecondaryText" style={sharedLayoutStyles.flexShrink}>
            {shop.returnAndCancel.form.attach}
          </Typography>
        </View>
      )}
    </View>
  );
}

/**
 * The delete button sticks out of the tile by 8 at the top and right. The tile clips its content,
 * so the button has to stay beside the picture in the wrapper, not inside the tile.
 */
const styles = StyleSheet.create({
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: { width: 80, height: 80, borderRadius: 8, overflow: 'hidden' },
  add: { borderWidth: 1 },
  remove: { position: 'absolute', top: -8, right: -8, width: 25, height: 25, borderRadius: 13 },
});
