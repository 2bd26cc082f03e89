import { QrCode } from '@/ui/media/codes/QrCode';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { GallerySample } from '../GallerySample';

export function CodesSection() {
  const { primary400 } = useAppTheme();
  return (
    <GallerySample title="QR code">
      <QrCode
        accessibilityLabel="A link as a QR code"
        color={primary400}
        size={200}
        value="https://example.com/cars/12"
      />
    </GallerySample>
  );
}
