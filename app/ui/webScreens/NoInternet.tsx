/*
 * Waits for the network in place of another page. Both a connection event and the retry button
 * lead to `goOnWhenFocused`, which closes this screen and then runs the `goOn` callback from the
 * route parameters. While the device is offline, the button only shows an error.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { onlineManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { ListStateEmpty } from '@/ui/kit/listStates/ListStateEmpty';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { IconEnum } from '@/ui/theme/icons';

import type { UiRouteParams } from './routeParams';

/** Shown instead of a page that needs the network. Opens that page once the device is online. */
export function NoInternet() {
  const { common, connection } = useLocale().translations;
  const { title, goOn } = useRoute<RouteProp<UiRouteParams, 'NoInternet'>>().params ?? {};
  const navigation = useNavigation();
  const { whenFocused } = useSafeNavigation();
  const showError = useErrorToast();

  // Going back must come first: after `goOn` has opened a page, `goBack` would close that page
  // instead of this screen. Without a callback, the screen just closes.
  const goOnWhenFocused = () =>
    whenFocused(() => {
      navigation.goBack();
      goOn?.();
    });
  // An effect event sees the values of the latest render, so the subscription below can be made
  // once and still use the current `goOn`.
  const handleNetworkChange = useEffectEvent((isOnline: boolean) => {
    if (isOnline) goOnWhenFocused();
  });
  // The function that `subscribe` returns is the effect's cleanup and ends the subscription on
  // unmount.
  useEffect(() => onlineManager.subscribe((isOnline) => handleNetworkChange(isOnline)), []);

  return (
    <FullScreenBackLayout withSafeAreaBottom testID="NO_INTERNET">
      <ListStateEmpty icon={IconEnum.Sadface} title={title || connection.notConnection} />
      <ButtonWithText
        text={common.tryAgain}
        styleVariant={ButtonStyleVariantEnum.Secondary}
        style={styles.retry}
        onPress={() => (onlineManager.isOnline() ? goOnWhenFocused() : showError(connection.notConnection))}
      />
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({ retry: { margin: 16 } });
