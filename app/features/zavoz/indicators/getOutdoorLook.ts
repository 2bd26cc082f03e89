import { IconEnum } from '@/ui/theme/icons';

import { zavozSharedStyles } from '../frame/zavozSharedStyles';

const WARM_FROM_CELSIUS = 15;

/** Same colours in the light and the dark theme. */
export const getOutdoorLook = (degrees: number) =>
  ({
    icon: degrees > WARM_FROM_CELSIUS ? IconEnum.Day16 : IconEnum.Snow32,
    style: degrees > WARM_FROM_CELSIUS ? zavozSharedStyles.orangeBG : zavozSharedStyles.blueBG,
    iconColorVariant: 'black',
    textColorVariant: 'black',
  }) as const;
