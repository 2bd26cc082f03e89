/*
 * Draws the card shared by the open and the completed surveys: a round badge that sticks out at
 * the top, an optional corner element and the caller's content. The survey type selects both the
 * picture and the badge colour. Badge and corner are positioned absolutely, so just the children
 * take part in the card's own layout.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SurveyResponseTypeEnum } from '@/api/forms/enumerations';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import {
  ChatCardPicture,
  PurchaseCardPicture,
  ServiceCardPicture,
} from '@/ui/media/artwork/SurveyCardPictures';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

const SURVEY_CARD_ICON_SIZE = 64;
/** Height of the part of the badge above the card. */
const OVERHANG = 16;

/**
 * Types other than 'ssi' and 'csi' fall through to the chat picture.
 */
function getSurveyCardImage(type: SurveyResponseTypeEnum) {
  if (type === 'ssi') return <PurchaseCardPicture />;
  return type === 'csi' ? <ServiceCardPicture /> : <ChatCardPicture />;
}

interface SurveyCardProps {
  type: SurveyResponseTypeEnum;
  /** Shown in the top right corner. */
  corner?: ReactNode;
  children: ReactNode;
}

export function SurveyCard({ type, corner, children }: SurveyCardProps) {
  const { altBackground, commonBGWithShadow, primary400BG } = useThemedStyles();
  return (
    <View testID="SURVEY_CARD" style={[sharedLayoutStyles.rowCenter, styles.card, commonBGWithShadow]}>
      <View aria-hidden style={[styles.badge, type === 'ssi' ? altBackground : primary400BG]}>
        {getSurveyCardImage(type)}
      </View>
      <View style={styles.corner}>{corner}</View>
      {children}
    </View>
  );
}

/**
 * The top margin reserves the 16 points that the badge sticks out, so it does not cover what is
 * above. The badge reaches 64 - 16 = 48 points into the card, and 12 more as a gap give a top
 * padding of 60. Change the sizes through the constants to keep these in step.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginTop: OVERHANG,
    padding: 16,
    paddingTop: SURVEY_CARD_ICON_SIZE - OVERHANG + 12,
    borderRadius: 24,
  },
  badge: {
    position: 'absolute',
    top: -OVERHANG,
    left: 16,
    width: SURVEY_CARD_ICON_SIZE,
    height: SURVEY_CARD_ICON_SIZE,
    borderRadius: SURVEY_CARD_ICON_SIZE / 2,
  },
  corner: { position: 'absolute', top: 16, right: 16 },
});
