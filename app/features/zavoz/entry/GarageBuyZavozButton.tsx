import { StyleSheet, View } from 'react-native';

import { useShopCategoriesQuery } from '@/features/shop/queries/catalogueQueries';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { Button } from '@/ui/kit/buttons/Button';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import { getTileShape } from '@/ui/kit/cards/getTileShape';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { UNIT_PICTURE_HEIGHT, UnitPicture } from './entryPictures';
import { useBuyTelematicsQuery } from './queries';

const { WhitePrimary } = ButtonStyleVariantEnum;

/** Opens the units in the shop. Renders nothing if the shop has no such category. */
export function GarageBuyZavozButton() {
  const { title, inShop } = useLocale().translations.myGarage.setupZavoz;
  const { primary400BG } = useThemedStyles();
  const navigation = useAppNavigation();
  const categories = useShopCategoriesQuery();
  const content = useBuyTelematicsQuery();

  if (categories.isLoading || content.isLoading) return listStateLoader;
  const category = categories.data?.find(({ id }) => Number(id) === Number(content.data?.rootCategoryId));
  if (!category) return null;

  const openShop = () =>
    navigation.navigate('ProductsList', {
      title: category.name,
      filters: { name: content.data?.name, rootCategoryId: category.id },
    });

  return (
    <View style={[styles.card, primary400BG]}>
      <View style={styles.picture}>
        <UnitPicture />
      </View>
      <Typography size={18} fontWeight={600} colorVariant="white" style={styles.title}>
        {title}
      </Typography>
      <Button
        accessibilityLabel={inShop}
        styleVariant={WhitePrimary}
        style={styles.button}
        onPress={openShop}
      >
        <ButtonText styleVariant={WhitePrimary} size={14} fontWeight={600} textAlign="left">
          {inShop}
        </ButtonText>
        <ButtonText doNotFlex styleVariant={WhitePrimary} icon={IconEnum.ArrowRight} size={20} />
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...getTileShape(UNIT_PICTURE_HEIGHT),
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 16,
    padding: 20,
  },
  picture: { position: 'absolute', right: 0, bottom: 0 },
  // Ends before the icons of the picture.
  title: { marginRight: 110 },
  button: { width: '50%', minHeight: 44, borderRadius: 16 },
});
