import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';

import { PostV3Api } from '@/services/backend/registry/community';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { refreshQueries } from '@/services/query/refreshQueries';
import { Typography } from '@/ui/kit/basics/Typography';
import { ChoicePressable } from '@/ui/kit/choices/ChoicePressable';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { IconEnum } from '@/ui/theme/icons';

import { createPressLedger } from '../cache/createPressLedger';
import { getPostByIdQueryKey, getPostsListQueryKey } from '../postQueries';

type Pins = { isAttached: boolean; isAdvertising: boolean };

const presses = createPressLedger<Pins>();
const icons = { isAttached: IconEnum.PinOne, isAdvertising: IconEnum.PinTime };

export interface PostPinedProps extends Partial<Pins> {
  canPinFirst?: boolean;
  /** Each press is saved in this post at once. */
  postId?: string;
  /** Takes the presses instead, for a form that sends them later. */
  onChangeValue?: (field: keyof Pins, value: boolean) => void;
}

/** A switch's own position, which follows `given` whenever that changes. */
function useSwitch(given?: boolean) {
  const [isOn, setIsOn] = useState(!!given);
  const [lastGiven, setLastGiven] = useState(given);
  if (given !== lastGiven) {
    setLastGiven(given);
    if (given !== undefined) setIsOn(given);
  }
  return { isOn, setIsOn };
}

/** The two ways in which an official account keeps a post in sight. */
export function PostPined({
  isAttached,
  isAdvertising,
  canPinFirst = false,
  postId,
  onChangeValue,
}: PostPinedProps) {
  const { officialPost } = useLocale().translations.community;
  const client = useQueryClient();
  const showError = useErrorToast();
  const switches = { isAttached: useSwitch(isAttached), isAdvertising: useSwitch(isAdvertising) };

  const { mutate: save } = useMutation({
    // One after the other: each request carries both switches.
    scope: { id: `community-pins-${postId}` },
    mutationFn: ({ id, pins }: { id: string; pins: Pins }) =>
      PostV3Api.communityPostV3ControllerUpdate(id, pins),
    onError: (failure) => showError(getFailureText(failure)),
    onSettled: (_answer, failure, { id, pins }) => {
      const held = presses.settle(id, failure ? undefined : pins);
      if (!held) return;
      switches.isAttached.setIsOn(held.isAttached);
      switches.isAdvertising.setIsOn(held.isAdvertising);
      void refreshQueries(client, [getPostByIdQueryKey(id), getPostsListQueryKey()]);
    },
  });

  const toggle = (field: keyof Pins) => {
    const value = !switches[field].isOn;
    switches[field].setIsOn(value);
    if (onChangeValue) return onChangeValue(field, value);
    if (!postId) return;
    const before = { isAttached: switches.isAttached.isOn, isAdvertising: switches.isAdvertising.isOn };
    presses.open(postId, before);
    save({ id: postId, pins: { ...before, [field]: value } });
  };

  const renderSwitch = (field: keyof Pins) => (
    <ChoicePressable
      accessibilityRole="checkbox"
      isChosen={switches[field].isOn}
      activeOpacity={0.8}
      style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}
      onPress={() => toggle(field)}
    >
      <Typography
        icon={icons[field]}
        size={32}
        colorVariant={switches[field].isOn ? 'primary400' : 'secondary400'}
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
