import { StyleSheet } from 'react-native';

import { storage } from '@/services/storage/storage';
import { ActionCallbackModal } from '@/ui/kit/actionModal/ActionCallbackModal';
import { useLocalActionCallback } from '@/ui/kit/actionModal/useLocalActionCallback';

import { OwnerPin } from './OwnerCheck';

const PASSED = 'passed';

/** Asks for the PIN or biometrics before a single action. The screen must render `ownerDialog`. */
export function useOwnerDialog() {
  const { isVisible, options, showModal } = useLocalActionCallback();

  const askOwner = async (): Promise<boolean> => {
    if (!storage.pincode.get()) return true;
    const { type } = await showModal({
      isIconDisabled: true,
      disableKeyboardAwareScrollView: true,
      render: ({ handleModalHide }) => (
        <OwnerPin containerStyle={styles.pad} onPassed={() => handleModalHide(PASSED)} />
      ),
    });
    return type === PASSED;
  };

  return { askOwner, ownerDialog: <ActionCallbackModal {...options} isVisible={isVisible} /> };
}

// Without this, the PIN keyboard would fill the height, as it does on a screen.
const styles = StyleSheet.create({ pad: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' } });
