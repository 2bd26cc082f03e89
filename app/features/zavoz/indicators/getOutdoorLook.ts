import { IconEnum } from '@/ui/theme/icons';

import { zavozSharedStyles } from '../frame/zavozSharedStyles';

const WARM_FROM = 15;

/** A sunny or a frosty card for the temperature outside, the same in every theme. */
export const getOutdoorLook = (degrees: number) =>
  ({
    icon: degrees > WARM_FROM ? IconEnum.Day16 : IconEnum.Snow32,
    style: degrees > WARM_FROM ? zavozSharedStyles.orangeBG : zavozSharedStyles.blueBG,
    iconColorVariant: 'black',
    textColorVariant: 'black',
  }) as const;
