/*
 * Shows the system's alert and resolves to the index of the pressed button, or to -1 when
 * dismissed without one.
 */
import { Alert } from 'react-native';

import type { ShowAlert } from './types';

export const showAlert: ShowAlert = ({ title, message, buttons, isDismissible = false }) =>
  new Promise((resolve) => {
    Alert.alert(
      title,
      message,
      buttons.map((button, index) => ({ ...button, onPress: () => resolve(index) })),
      { cancelable: isDismissible, onDismiss: () => resolve(-1) },
    );
  });
