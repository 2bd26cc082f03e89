/*
 * Lets the user attach photos to a form field, and replace or delete them later. A tap opens an
 * action sheet, `pick` gets the files from `usePhotoUpload`, and `change` of `useAttachments`
 * receives the complete new list, while a deletion goes to `remove` with an index. That hook owns
 * the list of attachments, so this component derives each new list from it and keeps no copy.
 * Errors on the way end in `showError`.
 */
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { type ActionSheetEntry, useActionSheet } from '@/ui/kit/actionSheet/useActionSheet';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Paragraph } from '@/ui/text/Paragraph';

import { AttachmentRow } from './AttachmentRow';
import { PageLoader } from './PageLoader';
import { type AttachmentsOptions, useAttachments } from './useAttachments';
import { usePhotoUpload } from './usePhotoUpload';

/**
 * Callers can pass plain numbers such as `[0]`, so these values must stay as they are.
 */
export enum FileSourceEnum {
  Camera = 0,
  /** The device's media library. */
  Memory = 1,
}

const allSources = [FileSourceEnum.Camera, FileSourceEnum.Memory];

export interface FilepickerProps extends AttachmentsOptions {
  fileSource?: readonly FileSourceEnum[];
  /** If false, attached photos cannot be deleted. */
  isRemoveble?: boolean;
  /** A photo chosen for an existing tile replaces that photo or is added to the list. */
  chooseType?: 'replace' | 'add';
  /** How many photos can be chosen at once. 0 means no limit, but attached photos can then only be deleted. */
  limit?: number;
  label?: string;
  /** The label of an attached photo is "Change". */
  isChangeLabel?: boolean;
  error?: string;
  /** Rendered instead of the tiles, with the first photo. */
  renderComponent?: (props: { uri?: string }) => ReactElement | null;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

type PickAction = 'take' | 'select';

export function Filepicker({
  fileSource = allSources,
  isRemoveble = true,
  chooseType = 'replace',
  limit,
  label,
  isChangeLabel = false,
  error,
  renderComponent,
  style,
  containerStyle,
  ...field
}: FilepickerProps) {
  // Read from `field` instead of being taken out of it above, because `useAttachments` needs them
  // as well.
  const { value, multiple = false } = field;
  const { profile, filePicker, system } = useLocale().translations;
  const showActionSheet = useActionSheet();
  const { takePhoto, choosePhoto, isPreparing } = usePhotoUpload(limit);
  const { attachments, isUploading, change, remove, showError } = useAttachments(field);
  // While busy, the screen is covered: a form sent now would lack the photo.
  const isBusy = isPreparing || isUploading;

  // The camera comes first in the menu, whatever the order in `fileSource`.
  const pickEntries: ActionSheetEntry<PickAction>[] = [];
  if (fileSource.includes(FileSourceEnum.Camera)) pickEntries.push({ id: 'take', text: profile.takePhoto });
  if (fileSource.includes(FileSourceEnum.Memory))
    pickEntries.push({ id: 'select', text: profile.selectPhoto });

  // `isMultiple` matters for the library only; the camera is called without it.
  const pick = async (action: PickAction, isMultiple: boolean) =>
    (await (action === 'take' ? takePhoto() : choosePhoto(isMultiple))).assets;

  const add = async () => {
    const action = await showActionSheet(pickEntries);
    // Without an action or a file the list stays untouched, so closing the menu does not trigger
    // another upload.
    const files = action ? await pick(action, multiple) : [];
    if (files.length) await change([...attachments, ...files]);
  };

  const edit = async (index: number) => {
    const action = await showActionSheet<PickAction | 'delete'>([
      ...(limit === 0 ? [] : pickEntries),
      ...(isRemoveble ? [{ id: 'delete' as const, text: profile.deletePhoto, isDestructive: true }] : []),
    ]);
    if (action === 'delete') return remove(index);
    const [first, ...others] = action ? await pick(action, false) : [];
    if (!first) return undefined;
    const isReplacing = chooseType === 'replace';
    // Example: choosing `d` for index 1 of `[a, b, c]` gives `[a, d, c]` with `replace` and `[a,
    // b, c, d]` with `add`.
    return change(
      isReplacing
        ? attachments.map((attachment, other) => (other === index ? first : attachment))
        : [...attachments, first, ...others],
    );
  };

  // A press handler does not wait for the promise, so a rejection has to be caught here to reach
  // the user.
  const handleAdd = () => void add().catch(showError);
  const handleEdit = (index: number) => void edit(index).catch(showError);
  const addLabel = label ?? filePicker.addPhoto;

  // The custom component is one single button: it adds while the list is empty and afterwards
  // edits the first photo.
  if (renderComponent) {
    return (
      <StyledTouchableOpacity
        accessibilityLabel={addLabel}
        style={containerStyle}
        onPress={() => (attachments.length ? handleEdit(0) : handleAdd())}
      >
        {isBusy && <PageLoader />}
        {renderComponent({ uri: attachments[0]?.uri })}
        {!!error && (
          <Paragraph size={10} color="red300" style={styles.customError}>
            {error}
          </Paragraph>
        )}
      </StyledTouchableOpacity>
    );
  }

  // Depends on `value`, not on the attachments: a single field with an initial photo but no value
  // yet keeps its own label.
  const attachedLabel = isChangeLabel && value && !multiple ? system.change : label;
  // With the label `Page`, a list has the names `Page 1` and `Page 2`. For a single field,
  // `multiple` is false and gets filtered out, which leaves `Page`.
  const getTileName = (index: number) =>
    [attachedLabel ?? system.change, multiple && index + 1].filter(Boolean).join(' ');
  return (
    <View style={containerStyle}>
      {isBusy && <PageLoader />}
      {attachments.map(({ uri }, index) => (
        <AttachmentRow
          key={`${index} ${uri}`}
          accessibilityLabel={getTileName(index)}
          label={attachedLabel}
          labelColor="gray400"
          style={style}
          uri={uri}
          onPress={() => handleEdit(index)}
        />
      ))}
      {(multiple || !attachments.length) && (
        <AttachmentRow accessibilityLabel={addLabel} label={addLabel} style={style} onPress={handleAdd} />
      )}
      {!!error && (
        <Paragraph size={10} color="error" style={styles.error}>
          {error}
        </Paragraph>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  customError: { position: 'absolute', left: 0, bottom: 0 },
  error: { position: 'absolute', left: 0, bottom: -18 },
});
