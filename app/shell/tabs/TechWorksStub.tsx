import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { type TechWorks, useTechWorksQuery } from '@/services/appConfig/techWorks';
import { layoutPadding } from '@/services/constants/layout';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Title } from '@/ui/text/Title';
import { IconEnum } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';

/** The maintenance notice of this route. Screens of the car stock without one show the notice of the whole stock. */
function getNoticeForRoute(notices: TechWorks | undefined, routeName: string) {
  const own = notices?.[routeName.toLowerCase()];
  if (routeName === 'Checkout') return notices?.cars_stock;
  return routeName.startsWith('Stock') ? (own ?? notices?.cars_stock) : own;
}

/** Replaces a part of the app while the backend reports maintenance work on it. */
export function TechWorksStub() {
  const { name } = useRoute();
  const { data } = useTechWorksQuery();
  const notice = getNoticeForRoute(data, name);
  return (
    <View style={[sharedLayoutStyles.flex, sharedLayoutStyles.center, styles.container]}>
      <Title level={4} fontWeight={400} textAlign="center">
        {notice?.title}
      </Title>
      <Typography icon={IconEnum.Service} style={styles.icon} colorVariant="primary300" />
      <Typography textAlign="center" colorVariant={TextColorEnum.Secondary} style={sharedLayoutStyles.mt32}>
        {notice?.subTitle}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { padding: layoutPadding, gap: 32 },
  icon: { fontSize: 120, lineHeight: 120 },
});
