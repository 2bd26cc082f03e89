/*
 * Shows the text styles of the app: title levels, font weights, theme colours and paragraphs. The
 * first three samples are drawn by mapping over constant lists, so extending a list extends its
 * sample. The component has no state.
 */
import { View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Paragraph } from '@/ui/text/Paragraph';
import { Title } from '@/ui/text/Title';
import { IconEnum } from '@/ui/theme/icons';
import type { TextColorName } from '@/ui/theme/themedStyles';

import { GallerySample } from '../GallerySample';

/**
 * Cyrillic letters, including "ё", together with digits, so that both can be judged in each weight
 * and colour.
 */
const pangram = 'Съешь ещё этих мягких булок 1234';
/**
 * `as const` keeps the members as literal types. Without it they would widen to `number`, which is
 * too broad for a prop that accepts certain weights only. The same holds for `levels`.
 */
const weights = [300, 400, 600, 700] as const;
const levels = [1, 2, 3, 4, 5, 6] as const;
/**
 * Written by hand, not derived from the theme: a colour added there appears here only once it is
 * listed. The type makes the compiler reject a name that the theme does not have.
 */
const colors: readonly TextColorName[] = [
  'PrimaryText',
  'SecondaryText',
  'primary300',
  'primary400',
  'primary500',
  'green200',
  'red300',
  'warning',
];

/**
 * Each colour row passes one name to an icon and to a text that prints this name, so the two can
 * be compared. The sample titles repeat the levels and weights as plain text and must be edited
 * together with the lists.
 */
export function TypographySection() {
  return (
    <>
      <GallerySample title="Title, levels 1 to 6" style={sharedLayoutStyles.gap8}>
        {levels.map((level) => (
          <Title key={level} level={level}>
            Заголовок {level}
          </Title>
        ))}
      </GallerySample>
      <GallerySample title="Weights 300, 400, 600, 700">
        {weights.map((fontWeight) => (
          <Typography key={fontWeight} fontWeight={fontWeight}>
            {pangram}
          </Typography>
        ))}
      </GallerySample>
      <GallerySample title="Colours of texts and icons">
        {colors.map((colorVariant) => (
          <View key={colorVariant} style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}>
            <Typography icon={IconEnum.Car} size={24} colorVariant={colorVariant} />
            <Typography colorVariant={colorVariant}>{colorVariant}</Typography>
          </View>
        ))}
      </GallerySample>
      <GallerySample
        title="Paragraph, default, mainBlue and a colour of its own"
        style={sharedLayoutStyles.gap8}
      >
        <Paragraph>
          Запишитесь на техническое обслуживание заранее: дилер подготовит детали и назовёт точное время
          выдачи автомобиля.
        </Paragraph>
        <Paragraph color="mainBlue">{pangram}</Paragraph>
        <Paragraph color="#C2185B" weight={600}>
          {pangram}
        </Paragraph>
      </GallerySample>
    </>
  );
}
