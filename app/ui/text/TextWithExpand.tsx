import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';

import { ActiveText, type ActiveTextProps } from './ActiveText';
import { getLineCountProps } from './lineCountProps';

export interface TextWithExpandProps extends Omit<ActiveTextProps, 'style'> {
  maxLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Key of the list item that the text belongs to: lists reuse their cells for other items. */
  resetStateKey?: string | number;
}

/** A text cut to a few lines, with a switch to see all of it when there is more. */
export function TextWithExpand({ resetStateKey, ...props }: TextWithExpandProps) {
  return <ExpandableText key={`${resetStateKey} ${props.text}`} {...props} />;
}

function ExpandableText({
  maxLines = 2,
  containerStyle,
  textStyle,
  ...activeTextProps
}: Omit<TextWithExpandProps, 'resetStateKey'>) {
  const { community } = useLocale().translations;
  // A text that is cut no longer tells how long it is, so the first layout shows all of it.
  const [isExpandable, setIsExpandable] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  const isCut = isExpandable && !isExpanded;

  return (
    <View style={containerStyle}>
      <ActiveText
        {...activeTextProps}
        {...getLineCountProps((lineCount) => {
          if (lineCount > maxLines) setIsExpandable(true);
        })}
        ellipsizeMode="tail"
        numberOfLines={isCut ? maxLines : undefined}
        style={textStyle}
      />
      {isExpandable && (
        <StyledTouchableOpacity
          aria-expanded={isExpanded}
          hitSlop={UXTapZone}
          style={activeTextProps.textAlign === 'center' ? styles.centredToggle : styles.toggle}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          <Typography size={14} colorVariant="primary300">
            {isCut ? community.more : community.hide}
          </Typography>
        </StyledTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  toggle: { alignSelf: 'flex-start' },
  centredToggle: { alignSelf: 'center' },
});
