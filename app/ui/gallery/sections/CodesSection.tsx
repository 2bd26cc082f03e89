/*
 * Renders a single QR code of size 200 from a fixed sample link, with an accessibility label.
 */
import { QrCode } from '@/ui/media/codes/QrCode';

import { GallerySample } from '../GallerySample';

export function CodesSection() {
  return (
    <GallerySample title="QR code">
      <QrCode accessibilityLabel="A link as a QR code" size={200} value="https://example.com/cars/12" />
    </GallerySample>
  );
}
