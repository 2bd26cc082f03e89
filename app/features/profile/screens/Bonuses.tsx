import { View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { PlainDivider } from '@/ui/kit/cards/PlainDivider';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { usePagedList } from '@/ui/kit/requests/usePagedList';
import { IconEnum } from '@/ui/theme/icons';

import { BonusesContestPrizesSection } from '../bonuses/BonusesContestPrizesSection';
import { BonusesHeader } from '../bonuses/BonusesHeader';
import { BonusHistoryItem } from '../bonuses/BonusHistoryItem';
import { HowToEarn } from '../bonuses/HowToEarn';
import { useBonusHistoryInfinityQuery } from '../bonuses/queries';
import { TextButton } from '../bonuses/TextButton';

const Separator = () => <PlainDivider />;

export function Bonuses() {
  const { zez, bonuses, common } = useLocale().translations;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const query = useBonusHistoryInfinityQuery();
  const history = usePagedList(query);

  return (
    <FullScreenBackLayout testID="BONUSES" title={zez.myGifts}>
      <BonusesContestPrizesSection />
      <FlatList
        data={history.items}
        keyExtractor={({ id }) => id}
        contentContainerStyle={paddingBottomHorizontal}
        ListHeaderComponent={BonusesHeader}
        ItemSeparatorComponent={Separator}
        renderItem={({ item, index }) => (
          <BonusHistoryItem data={item} isFirst={index === 0} isLast={index === history.items.length - 1} />
        )}
        ListEmptyComponent={
          <QueryView
            query={history}
            isCompact
            loading={<Empty isLoading />}
            empty={<Empty icon={IconEnum.Sadface} text={bonuses.bonusesEmpty} />}
          />
        }
        ListFooterComponent={
          <View style={[sharedLayoutStyles.mt16, sharedLayoutStyles.gap24]}>
            {history.listProps.ListFooterComponent ??
              (query.hasNextPage && <TextButton text={common.showMore} onPress={history.loadMore} />)}
            <HowToEarn />
          </View>
        }
      />
    </FullScreenBackLayout>
  );
}
