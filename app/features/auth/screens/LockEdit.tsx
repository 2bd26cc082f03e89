import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';

import { PinCode } from '../pin/PinCode';
import { usePinEntry } from '../pin/usePinEntry';

export function LockEdit() {
  const { enter, new: create, repeat } = useLocale().translations.lock.labels;
  const navigation = useAppNavigation();
  const { step, digitCount, addDigit, deleteDigit } = usePinEntry(['enter', 'create', 'repeat'], () => {
    // The user may have gone back while the PIN was being hashed.
    if (navigation.isFocused()) navigation.goBack();
  });
  const labels = { enter, create, repeat };

  return (
    <FullScreenBackLayout>
      <PinCode
        testID="PIN_INPUT"
        label={labels[step]}
        digitCount={digitCount}
        onKeyEnter={addDigit}
        onDelete={deleteDigit}
      />
    </FullScreenBackLayout>
  );
}
