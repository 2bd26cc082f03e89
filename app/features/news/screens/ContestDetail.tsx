/*
 * Shows one contest, found by the id in the route. As long as there is no record, `QueryView` gets
 * the whole query along with a loading and an empty view. Once there is one, the same record feeds
 * the share button, the period, the status tag, the prizes and the action button.
 */
import { StyleSheet, View } from 'react-native';

import { tryToOpenLink } from '@/navigation/openLink';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { Sections } from '@/ui/kit/boundaries/Sections';
import { Tag } from '@/ui/kit/cards/Tag';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { ActiveText } from '@/ui/text/ActiveText';
import { IconEnum } from '@/ui/theme/icons';

import { useContestByIdQuery } from '../contestQueries';
import { ContestActionButton } from '../contests/detail/ContestActionButton';
import { ContestDetailPrizeSection } from '../contests/detail/ContestDetailPrizeSection';
import { isTakingApplications } from '../contests/detail/contestState';
import { useShareContest } from '../contests/detail/useShareContest';
import { useContestDates } from '../contests/useContestDates';

export function ConstestDetail() {
  const { common, contests } = useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const { formatDate, formatPeriod } = useContestDates();
  const query = useContestByIdQuery(useRouteParams('ContestDetail').id);
  // All hooks stay above the early return below. Otherwise their number would change when the
  // contest arrives, which React does not allow.
  const shareContest = useShareContest();
  const contest = query.data;

  // The check is on the data, not on a loading or error flag. A contest that is present is
  // therefore shown even if the query also reports an error.
  if (!contest) {
    return (
      <FullScreenBackLayout useScrollView>
        <QueryView
          query={query}
          loading={<Empty isLoading containerStyle={sharedLayoutStyles.flex} />}
          empty={<Empty text={common.nothingFound} containerStyle={sharedLayoutStyles.flex} />}
        />
      </FullScreenBackLayout>
    );
  }

  const { title, subTitle, dateEnd, prizes, detailImage, description } = contest;
  // There are just two texts: the closing date while `isTakingApplications` is true, and
  // “finished” in every other case. The current time is read during the render, so an open screen
  // changes its text at its next render, not at the moment the contest ends.
  const status = isTakingApplications(contest, new Date())
    ? `${contests.receiptWillFinished} ${formatDate(dateEnd, 'PPP')}`
    : contests.contestFinished;

  // The `!!` checks turn an empty string into `false`. A plain `&&` would return the empty string
  // itself as a child, and React Native expects strings to be inside a text component.
  return (
    <FullScreenBackLayout
      useScrollView
      testID="CONTEST_DETAIL"
      renderTopBar={
        <HeaderWithBackButton
          text={title}
          rightButtonIcon={IconEnum.Share}
          rightButtonLabel={common.share}
          onRightButtonPress={() => shareContest(contest)}
        />
      }
    >
      <View style={[paddingBottomHorizontalGrow, sharedLayoutStyles.gap16]}>
        <Sections>
          <Typography colorVariant="SecondaryText">{formatPeriod(contest, 'd MMMM')}</Typography>
          <Tag
            text={status}
            icon={IconEnum.Info}
            iconSize={20}
            fontSize={14}
            iconStyle={styles.upsideDown}
            colorVariant="secondary200BG"
            containerStyle={styles.status}
          />
          {!!subTitle && <Typography fontWeight={700}>{subTitle}</Typography>}
          <ContestDetailPrizeSection prizes={prizes} />
          {!!detailImage && <ResizableImage file={detailImage} contentFit="cover" style={styles.picture} />}
          {!!description && (
            <ActiveText text={description} onLinkPress={(url) => void tryToOpenLink(url, 'content')} />
          )}
          <Spacer />
          <ContestActionButton contest={contest} />
        </Sections>
      </View>
    </FullScreenBackLayout>
  );
}

/**
 * `upsideDown` goes to the icon of the tag only, so its text stays upright. The picture has a
 * fixed height, and `contentFit="cover"` crops a file of another shape instead of stretching it.
 */
const styles = StyleSheet.create({
  status: { borderRadius: 16, paddingVertical: 8, paddingHorizontal: 12 },
  upsideDown: { transform: [{ rotate: '180deg' }] },
  picture: { height: 250, borderRadius: 12, marginVertical: 16 },
});
