/*
 * Keeps the open alerts in a list outside React and draws the last one in a modal. `showAlert`
 * adds an entry through `withOverlay`, and `AlertHost` follows the list as an external store. A
 * press calls the entry's `answer`, which removes it and resolves the caller's promise. Nothing is
 * drawn unless `AlertHost` is mounted.
 */
import { useSyncExternalStore } from 'react';
import { Modal, Pressable, StyleSheet, Text, useColorScheme, View } from 'react-native';

import { withOverlay } from '../overlayRegistry';
import { type AlertOptions, NO_BUTTON, type ShowAlert } from './types';

type OpenAlert = AlertOptions & { answer: (index: number) => void };

/** The last one is visible. */
let alerts: readonly OpenAlert[] = [];
const listeners = new Set<() => void>();

function setAlerts(next: readonly OpenAlert[]): void {
  // The list is replaced before the listeners run, because they read it at once to see whether the
  // last alert changed.
  alerts = next;
  listeners.forEach((listener) => listener());
}

function watchAlerts(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const showAlert: ShowAlert = (options) =>
  withOverlay(NO_BUTTON, (resolve) => {
    // Compares objects, not texts: of two alerts with equal wording only this one goes, wherever
    // it is in the list. Repeating the call removes nothing more.
    const hide = () => setAlerts(alerts.filter((other) => other !== alert));
    const alert: OpenAlert = {
      ...options,
      answer: (index) => {
        hide();
        resolve(index);
      },
    };
    setAlerts([...alerts, alert]);
    // Lets `withOverlay` take the alert away without a press, for example when the app locks.
    return hide;
  });

/** Not a native `Alert`: the app could not close it, so it would stay over the lock screen. */
export function AlertHost() {
  // With A and B open, B is drawn; answering it brings A back. An empty list gives undefined.
  const alert = useSyncExternalStore(watchAlerts, () => alerts.at(-1));
  const { color, backgroundColor } = useColorScheme() === 'dark' ? darkColors : lightColors;
  if (!alert) return null;

  const { title, message, buttons, isDismissible, answer } = alert;
  // Serves both the system's back action and a tap beside the panel. Without `isDismissible` both
  // do nothing, and the user has to press a button.
  const dismiss = () => {
    if (isDismissible) answer(NO_BUTTON);
  };
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={dismiss}
    >
      <View style={styles.layer}>
        <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={dismiss} />
        <View role="alertdialog" style={[styles.panel, { backgroundColor }]}>
          <Text role="heading" style={[styles.title, { color }]}>
            {title}
          </Text>
          {!!message && <Text style={[styles.message, { color }]}>{message}</Text>}
          <View style={styles.buttons}>
            {buttons.map(({ text, style }, index) => (
              <Pressable key={text} role="button" style={styles.button} onPress={() => answer(index)}>
                <Text style={[styles.buttonText, style === 'destructive' ? styles.destructive : { color }]}>
                  {text}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

const lightColors = { color: '#1C1B1F', backgroundColor: '#FFFFFF' };
const darkColors = { color: '#F2F2F2', backgroundColor: '#2B2B2E' };

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: '#00000080',
  },
  panel: { width: '100%', maxWidth: 320, gap: 8, padding: 24, paddingBottom: 12, borderRadius: 20 },
  title: { fontSize: 18, fontWeight: '600' },
  message: { fontSize: 14, lineHeight: 20 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', marginRight: -12 },
  button: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 12 },
  buttonText: { fontSize: 16, fontWeight: '600' },
  destructive: { color: '#D83A30' },
});
