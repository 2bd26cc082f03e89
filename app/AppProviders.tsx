import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import type { PropsWithChildren } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { CartProvider } from '@/features/shop/cart/CartProvider';
import { OrderPlacingProvider } from '@/features/shop/checkout/OrderPlacingProvider';
import { ShopOrderInfoProvider } from '@/features/shop/draft/ShopOrderInfoProvider';
import { ShopFiltersProvider } from '@/features/shop/filterState/ShopFiltersProvider';
import { NotificationSettingsProvider } from '@/features/support/notifications/NotificationSettingsProvider';
import { ZavozTelematicsStateProvider } from '@/features/zavoz/live/ZavozTelematicsStateProvider';
import { ZeltoTelematicsInfoProvider } from '@/features/zelto/connection/ZeltoTelematicsInfoProvider';
import { NavigationPersistenceProvider } from '@/navigation/NavigationPersistenceProvider';
import { AuthProvider } from '@/services/auth/AuthProvider';
import { PHONE_FRAME_MAX_WIDTH } from '@/services/constants/layout';
import { LocaleProvider } from '@/services/locale/LocaleProvider';
import { queryClient } from '@/services/query/queryClient';
import { WebSocketsProvider } from '@/shell/providers/WebSocketsProvider';
import { Bootstrap } from '@/shell/startup/Bootstrap';
import { ActionCallbackProvider } from '@/ui/kit/actionModal/ActionCallbackProvider';
import { ActionSheetProvider } from '@/ui/kit/actionSheet/ActionSheetProvider';
import { SafeAreaStylesProvider } from '@/ui/kit/layout/SafeAreaStylesProvider';
import { PortalProvider } from '@/ui/kit/portal/PortalProvider';
import { ToastProvider } from '@/ui/kit/toasts/ToastProvider';
import { AppThemeConfigProvider } from '@/ui/theme/AppThemeConfigProvider';
import { AppThemeProvider } from '@/ui/theme/AppThemeProvider';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** SafeAreaProvider renders nothing without metrics, so these serve until the window is measured. */
const noInsets = {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * The order matters: each provider reads those around it. The portal's provider is the innermost, because content
 * sent through a portal sees only the providers around its host.
 */
export function AppProviders({ children }: PropsWithChildren) {
  return (
    <QueryClientProvider client={queryClient}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? noInsets}>
        <SafeAreaStylesProvider>
          <AppThemeConfigProvider>
            <AppThemeProvider>
              <ActionSheetProvider>
                <ThemedRoot>
                  <LocaleProvider>
                    <KeyboardProvider statusBarTranslucent navigationBarTranslucent>
                      <ToastProvider>
                        <NavigationPersistenceProvider>
                          <AuthProvider>
                            <Bootstrap>
                              <WebSocketsProvider>
                                <NotificationSettingsProvider>
                                  <CartProvider>
                                    <OrderPlacingProvider>
                                      <ShopFiltersProvider>
                                        <ShopOrderInfoProvider>
                                          <ZavozTelematicsStateProvider>
                                            <ZeltoTelematicsInfoProvider>
                                              <ActionCallbackProvider>
                                                <PortalProvider>{children}</PortalProvider>
                                              </ActionCallbackProvider>
                                            </ZeltoTelematicsInfoProvider>
                                          </ZavozTelematicsStateProvider>
                                        </ShopOrderInfoProvider>
                                      </ShopFiltersProvider>
                                    </OrderPlacingProvider>
                                  </CartProvider>
                                </NotificationSettingsProvider>
                              </WebSocketsProvider>
                            </Bootstrap>
                          </AuthProvider>
                        </NavigationPersistenceProvider>
                      </ToastProvider>
                    </KeyboardProvider>
                  </LocaleProvider>
                </ThemedRoot>
              </ActionSheetProvider>
            </AppThemeProvider>
          </AppThemeConfigProvider>
        </SafeAreaStylesProvider>
      </SafeAreaProvider>
    </QueryClientProvider>
  );
}

/** The background of all screens and the root of gesture handling. Wide browser windows get a phone-wide column. */
function ThemedRoot({ children }: PropsWithChildren) {
  const { commonBackground, altBackground } = useThemedStyles();
  const { isLight } = useAppTheme();
  return (
    <View style={[styles.page, altBackground]}>
      <StatusBar style={isLight ? 'dark' : 'light'} animated />
      <GestureHandlerRootView style={[styles.root, commonBackground]}>{children}</GestureHandlerRootView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  root: { flex: 1, width: '100%', maxWidth: PHONE_FRAME_MAX_WIDTH, overflow: 'hidden' },
});
