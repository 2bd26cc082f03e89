import { G, Path } from 'react-native-svg';

import { CarSideShape } from '@/ui/media/artwork/CarSide';
import { Badge, Picture } from '@/ui/media/artwork/pictureParts';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const VIEWFINDER =
  'M20 104V76Q20 60 36 60H64M296 60H324Q340 60 340 76V104M340 216V244Q340 260 324 260H296M64 260H36Q20 260 20 244V216';

export function PickerPicture() {
  const { primary400, primary500, secondary500 } = useAppTheme();
  return (
    <Picture>
      <Path d={VIEWFINDER} fill="none" stroke={secondary500} strokeWidth={5} strokeLinecap="round" />
      <G transform="translate(40 112) scale(0.7)">
        <CarSideShape color={primary400} />
      </G>
      <Badge name="heart" x={268} y={104} size={24} color="#FFFFFF" radius={22} background={primary500} />
    </Picture>
  );
}
