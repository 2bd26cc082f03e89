import { useQueryClient } from '@tanstack/react-query';
import { View } from 'react-native';

import type { CommunityPostResponse } from '@/api/community/postRecords';
import { PostV3Api } from '@/services/backend/registry/community';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ChoicePressable } from '@/ui/kit/choices/ChoicePressable';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { IconEnum } from '@/ui/theme/icons';

import { getPendingChange, useOptimisticMutation, usePendingChange } from '../cache/optimisticMutation';
import { getPostByIdQueryKey, getPostsListQueryKey, usePostByIdQuery } from '../postQueries';

type Pins = { isAttached: boolean; isAdvertising: boolean };

const icons = { isAttached: IconEnum.PinOne, isAdvertising: IconEnum.PinTime };

const toPins = ({ isAttached, isAdvertising }: Partial<Pins>): Pins => ({
  isAttached: !!isAttached,
  isAdvertising: !!isAdvertising,
});

export interface PostPinedProps extends Partial<Pins> {
  canPinFirst?: boolean;
  /** Saves each tap to this post at once. */
  postId?: string;
  /** For forms: reports the taps instead of saving them. */
  onChangeValue?: (field: keyof Pins, value: boolean) => void;
}

export function PostPined({
  canPinFirst = false,
  postId: givenPostId = '',
  onChangeValue,
  ...givenPins
}: PostPinedProps) {
  const { officialPost } = useLocale().translations.community;
  const client = useQueryClient();
  const showError = useErrorToast();
  const postId = onChangeValue ? '' : givenPostId;
  const postKey = getPostByIdQueryKey(postId);
  const savedPins = toPins(usePostByIdQuery(postId).data ?? givenPins);

  const mutationKey = ['community', 'pins', postId];
  const { mutate: save } = useOptimisticMutation<Pins>({
    mutationKey,
    mutationFn: (pins) => PostV3Api.communityPostV3ControllerUpdate(postId, pins),
    onError: (failure) => showError(getFailureText(failure)),
    queries: [{ queryKey: postKey, exact: true }, { queryKey: getPostsListQueryKey() }],
    store: (pins) =>
      client.setQueryData<CommunityPostResponse>(postKey, (post) => post && { ...post, ...pins }),
  });
  const shownPins = usePendingChange<Pins>(mutationKey) ?? savedPins;

  const toggle = (field: keyof Pins) => {
    const pins = getPendingChange<Pins>(client, mutationKey) ?? savedPins;
    const value = !pins[field];
    if (onChangeValue) onChangeValue(field, value);
    else if (postId) save({ ...pins, [field]: value });
  };

  const renderSwitch = (field: keyof Pins) => (
    <ChoicePressable
      accessibilityRole="checkbox"
      isChosen={shownPins[field]}
      activeOpacity={0.8}
      style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}
      onPress={() => toggle(field)}
    >
      <Typography
        icon={icons[field]}
        size={32}
        colorVariant={shownPins[field] ? 'primary400' : 'secondary400'}
      />
      <Typography size={14}>{officialPost[field]}</Typography>
    </ChoicePressable>
  );

  return (
    <View style={sharedLayoutStyles.gap12}>
      {canPinFirst && renderSwitch('isAttached')}
      {renderSwitch('isAdvertising')}
    </View>
  );
}
