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
  /** The key of the list item with this text. Lists reuse cells for other items, and a new key collapses the text. */
  resetStateKey?: string | number;
}

/** Shows a few lines of a text, with a button to expand it if it is longer. */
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
  // A truncated text does not report its full number of lines, so the first layout is not truncated.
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
