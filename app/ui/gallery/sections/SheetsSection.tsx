/*
 * Joins a bottom sheet holding a searchable list with a second sheet that shows the chosen row.
 * The two take turns: choosing a row closes the list and presents the card, and dismissing the
 * card brings the list back collapsed. Both are driven through refs, while the search text, the
 * chosen row and the snap point are ordinary state.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { SnapSheetList } from '@/ui/kit/sheets/SnapSheetList';
import type { SnapSheetHandle } from '@/ui/kit/sheets/snapSheetTypes';
import { BottomSheet } from '@/ui/map/BottomSheet';
import {
  BottomSheetModal,
  type BottomSheetModalHandle,
  useBottomSheetModal,
} from '@/ui/map/BottomSheetModal';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { GallerySample } from '../GallerySample';

/**
 * The texts are both the data and what the search looks through. The match is case-sensitive and
 * finds any part: "4" leaves Place 4, 14, 24, 34 and 40, while "place" leaves none.
 */
const rows = Array.from({ length: 40 }, (_, index) => `Place ${index + 1}`);

/**
 * Takes dismiss from the hook of the modal it is rendered in, so the section passes it only a
 * title. The sheet returns through onDismiss of the modal, not through this button.
 */
function Card({ title }: { title: string }) {
  const { dismiss } = useBottomSheetModal();
  return (
    <View style={sharedLayoutStyles.gap8}>
      <Typography size={18} fontWeight={600}>
        {title}
      </Typography>
      <ButtonWithText text="Dismiss" onPress={dismiss} />
    </View>
  );
}

export function SheetsSection() {
  const { altBackground } = useAppTheme();
  const sheet = useRef<SnapSheetHandle>(null);
  const card = useRef<BottomSheetModalHandle>(null);
  // Follows the sheet's own reports through onChange and only feeds the title; setting it would
  // not move the sheet.
  const [index, setIndex] = useState(0);
  const [search, setSearch] = useState('');
  const [chosen, setChosen] = useState('');

  // The row is stored first so that the card has its title for the coming render. Closing the list
  // makes room for the card, and onDismiss later calls collapse to undo it; without that the list
  // would stay closed.
  const choose = (row: string) => {
    setChosen(row);
    sheet.current?.close();
    card.current?.present();
  };

  return (
    <GallerySample title={`A sheet at snap point ${index}; a row opens its card`}>
      <View style={[styles.stage, { backgroundColor: altBackground }]} testID="GALLERY.SHEET_STAGE">
        <BottomSheet
          ref={sheet}
          collapsedSnapOffset={50}
          initialVisibleChildren={
            <View style={sharedLayoutStyles.paddingHorizontal}>
              <InputBase
                label="Search"
                value={search}
                onChange={setSearch}
                onFocus={() => sheet.current?.expand()}
              />
            </View>
          }
          testID="GALLERY.SHEET"
          onChange={setIndex}
        >
          <SnapSheetList
            contentContainerStyle={styles.list}
            data={rows.filter((row) => row.includes(search))}
            renderItem={({ item }) => (
              <ButtonWithText
                text={item}
                styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
                onPress={() => choose(item)}
              />
            )}
            testID="GALLERY.SHEET_LIST"
          />
        </BottomSheet>
        <BottomSheetModal ref={card} testID="GALLERY.SHEET_CARD" onDismiss={() => sheet.current?.collapse()}>
          <Card title={chosen} />
        </BottomSheetModal>
      </View>
    </GallerySample>
  );
}

/**
 * The stage bounds both sheets: its fixed height is the room they have, and the hidden overflow
 * cuts off what slides below its edge. Its background is added inline because the colour comes
 * from a hook.
 */
const styles = StyleSheet.create({
  stage: { height: 520, borderRadius: 16, overflow: 'hidden' },
  list: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
});
