/*
 * Shows a text link that opens a dialog with all the winners it was given. The dialog is not part
 * of this component's own tree: it is handed to the action modal as a render function, which also
 * supplies the handler for closing it.
 */
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { ContestWinnerResponse } from '@/api/users/contestRecords';
import { entireScreenHeight, UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { ContestDetailWinnerItem } from './ContestDetailWinnerItem';

interface WinnersProps {
  winners: ContestWinnerResponse[];
}

/**
 * `style` goes to the touchable itself, so a parent can limit the link's width within a row.
 */
export function WinnersListLink({ winners, style }: WinnersProps & { style?: StyleProp<ViewStyle> }) {
  const { contests } = useLocale().translations;
  const { showActionModal } = useActionCallback();

  // The content brings its own `ScrollView`, so the modal's scroll view is turned off. Two nested
  // vertical ones would compete for the same gesture.
  const showWinners = () =>
    showActionModal({
      title: contests.winnersList,
      disableKeyboardAwareScrollView: true,
      render: ({ handleClose }) => <ContestDetailWinnersModal winners={winners} handleClose={handleClose} />,
    });

  return (
    <StyledTouchableOpacity hitSlop={UXTapZone} style={style} onPress={() => void showWinners()}>
      <Typography fontWeight={600} colorVariant="primary400">
        {contests.showWinnersList}
      </Typography>
    </StyledTouchableOpacity>
  );
}

/**
 * The button stands outside the `ScrollView`, so it stays in place while the list scrolls.
 */
function ContestDetailWinnersModal({ winners, handleClose }: WinnersProps & { handleClose: () => void }) {
  const { common } = useLocale().translations;
  return (
    <>
      <ScrollView style={styles.list} contentContainerStyle={sharedLayoutStyles.gap12}>
        {winners.map((winner) => (
          <ContestDetailWinnerItem key={winner.id} winner={winner} />
        ))}
      </ScrollView>
      <ButtonWithText text={common.close} onPress={handleClose} />
    </>
  );
}

/**
 * On a screen 800 points high, the list grows to 480 and then scrolls. Without the limit, a long
 * list could push the close button off the screen.
 */
const styles = StyleSheet.create({ list: { maxHeight: entireScreenHeight * 0.6, marginBottom: 24 } });
