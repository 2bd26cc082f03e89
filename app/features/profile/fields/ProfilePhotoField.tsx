/*
 * Connects a file picker to the `photoId` field of the parent form. The form holds only a file id,
 * which is not enough to show a picture, so the address of the stored photo is taken from the
 * profile and passed to the picker separately.
 */
import { FileControllerCreatePathEnum } from '@/api/files/FileControllerCreatePathEnum';
import type { ProfileResponse } from '@/api/users/ProfileApi';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { LegacyController } from '@/ui/kit/forms/LegacyController';
import { Filepicker, type FilepickerProps } from '@/ui/media/uploads/Filepicker';

import { getStoredPictureUrl } from '../getStoredPictureUrl';
import type { ProfileValues } from './personalValues';

/**
 * Callers may change only how the picker looks; its value, file type and label are set here.
 */
interface ProfilePhotoFieldProps extends Pick<FilepickerProps, 'renderComponent' | 'containerStyle'> {
  profile: ProfileResponse | undefined;
}

/** Field `photoId` of the parent form. */
export function ProfilePhotoField({ profile, ...look }: ProfilePhotoFieldProps) {
  // Without a stored photo there is no initial attachment at all, rather than one with an empty
  // address.
  const uri = getStoredPictureUrl(profile?.photo);
  return (
    <LegacyController<ProfileValues, 'photoId'>
      name="photoId"
      component={({ value, onChange }) => (
        <Filepicker
          {...look}
          label={localizedStrings.screenReader.photo}
          fileType={FileControllerCreatePathEnum.UsersPhotos}
          initialAttachments={uri ? [{ uri }] : undefined}
          value={value}
          onChange={(id) => onChange(id as string | null)}
        />
      )}
    />
  );
}
