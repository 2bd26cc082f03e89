/*
 * Shows a web page and decides what "back" means on it. The route's parameters choose between
 * leaving the screen, first going back inside the page, and blocking the way back. The page
 * reports its history through `onLoadProgress`; that state steers `goBack`, which the header
 * button and the Android back button share.
 */
import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

import { isWebAddress } from '@/navigation/openLink';
import type { WebViewHandle } from '@/platform/webView/types';
import { useLocale } from '@/services/locale/useLocale';
import { HeaderButton } from '@/ui/kit/buttons/HeaderButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { usePreventAndroidBackButton } from '@/ui/kit/overlays/usePreventAndroidBackButton';
import { IconEnum } from '@/ui/theme/icons';

import type { UiRouteParams } from './routeParams';
import { WebPage } from './WebPage';

/** A web page, which may have its own history for the back button. */
export function WebViewScreen() {
  const { translations } = useLocale();
  const { headerEdge } = useSafeAreaStyles();
  const navigation = useNavigation();
  const {
    url,
    restrictGoBack,
    useWebViewNavigation: followsPage = false,
    webViewProps,
  } = useRoute<RouteProp<UiRouteParams, 'WebView'>>().params;

  // An invalid URL shows no page that could lead the user on, so the back button must work.
  const isBackRestricted = !!restrictGoBack && isWebAddress(url);

  const webView = useRef<WebViewHandle>(null);
  // Stays false unless the route sets `useWebViewNavigation`, because only then is the progress
  // handler passed on. `goBack` then leaves the screen.
  const [canPageGoBack, setCanPageGoBack] = useState(false);

  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  // The ref reaches the web view because `WebPage` spreads its props, `ref` included, onto it.
  const goBack = () => (canPageGoBack ? webView.current?.goBack() : leave());

  // The swipe gesture does not pass through the back button handler below, so it has to be
  // switched off separately.
  useEffect(() => {
    if (isBackRestricted) navigation.setOptions({ gestureEnabled: false });
  }, [navigation, isBackRestricted]);

  // Another screen may be open above this one, and the back button then belongs to it.
  const isFocused = useIsFocused();
  usePreventAndroidBackButton(
    () => {
      // Returning true consumes the press even if nothing happens. With only `restrictGoBack` set,
      // the press is swallowed; with `useWebViewNavigation` set as well, it goes back in the page
      // and, at the start of its history, leaves the screen.
      if (followsPage) goBack();
      return true;
    },
    isFocused && (isBackRestricted || followsPage),
  );

  const topBar = (
    <View
      style={[
        sharedLayoutStyles.rowCenterBetween,
        sharedLayoutStyles.paddingHorizontal,
        styles.topBar,
        headerEdge,
      ]}
    >
      <HeaderButton
        testID="BACK_BUTTON"
        accessibilityLabel={translations.common.back}
        icon={IconEnum.ChevronLeft}
        onPress={goBack}
      />
      {followsPage && (
        <HeaderButton
          testID="CLOSE_BUTTON"
          accessibilityLabel={translations.common.close}
          icon={IconEnum.Cross}
          onPress={leave}
        />
      )}
    </View>
  );

  // The route's `webViewProps` are spread last, so they override the props set here, also
  // `onLoadProgress`, on which `canPageGoBack` depends.
  return (
    <FullScreenBackLayout renderTopBar={isBackRestricted ? <></> : topBar} testID="WEB_VIEW">
      <KeyboardAvoidingView behavior="padding" style={sharedLayoutStyles.flex}>
        <WebPage
          ref={webView}
          url={url}
          style={sharedLayoutStyles.flex}
          onLoadProgress={followsPage ? ({ canGoBack }) => setCanPageGoBack(canGoBack) : undefined}
          {...webViewProps}
        />
      </KeyboardAvoidingView>
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({ topBar: { marginBottom: 12, zIndex: 100 } });
