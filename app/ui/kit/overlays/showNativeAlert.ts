import { Alert, Platform } from 'react-native';

interface NativeAlert {
  title: string;
  message: string;
  buttonText: string;
  onPress: () => void;
}

/** The system's own dialog, closed by its one button only. False where the system has none, as in the browser. */
export function showNativeAlert({ title, message, buttonText, onPress }: NativeAlert): boolean {
  if (Platform.OS === 'web') return false;
  Alert.alert(title, message, [{ text: buttonText, onPress }], { cancelable: false });
  return true;
}
