/*
 * Turns a table of toast actions into buttons, one for each entry. A press sends the entry's
 * action unchanged to the toast dispatcher, so a new sample needs only a new entry in the table.
 */
import { View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { NotificationActionId, type ToastDispatchAction, ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import { GallerySample } from '../GallerySample';

/**
 * Common part of the two command toasts. The equal `id` marks them as the same toast in two
 * stages. `as const` keeps `actionType` a literal type; as a plain `string` it would not fit
 * `ToastDispatchAction`.
 */
const progress = { actionType: 'distinct-id-push', id: 'command', type: ToastType.Info } as const;

/**
 * The keys serve as button texts and as React keys, so they must be unique. Buttons follow the
 * order of the entries. In "Command done, 7 s" the spread comes first, so its `Success` replaces
 * the `Info` from `progress`.
 */
const actions: Record<string, ToastDispatchAction> = {
  'Success, 4 s': {
    actionType: 'push',
    type: ToastType.Success,
    message: 'Изменения сохранены',
    isAutoDismissible: true,
  },
  'Error once, 4 s': {
    actionType: 'distinct-message-push',
    type: ToastType.Error,
    message: 'Что-то пошло не так',
    isAutoDismissible: true,
  },
  'Warning with buttons': {
    actionType: 'push',
    type: ToastType.Warning,
    message: 'Сработала сигнализация\nOpen the remote control to see what has happened to the car',
    dismissText: 'Закрыть',
    actionText: 'Открыть',
    toastAction: { type: NotificationActionId.RestartApp },
  },
  'Command in progress': { ...progress, message: 'Запускаем двигатель', showActivityIndicator: true },
  'Command done, 7 s': {
    ...progress,
    type: ToastType.Success,
    message: 'Двигатель запущен',
    isAutoDismissible: true,
    autoDismissTimeout: 7000,
  },
  'Custom content': {
    actionType: 'push',
    type: ToastType.Info,
    // Takes the place of `message`, which this entry leaves out.
    render: () => (
      <View style={sharedLayoutStyles.commonList}>
        <Typography size={14}>Whatever a caller draws</Typography>
      </View>
    ),
  },
  'Hide all': { actionType: 'hide-all' },
};

/**
 * The actions are built once, when the module loads, so repeated presses dispatch the very same
 * object. It must not be mutated by whoever receives it.
 */
export function ToastsSection() {
  const dispatch = useToastsDispatch();
  return (
    <GallerySample title="Toasts come up at the top and can be swiped away" style={sharedLayoutStyles.gap8}>
      {Object.entries(actions).map(([text, action]) => (
        <ButtonWithText
          key={text}
          text={text}
          styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
          onPress={() => dispatch(action)}
        />
      ))}
    </GallerySample>
  );
}
