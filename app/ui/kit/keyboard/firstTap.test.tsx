/*
 * Renders the scrolling components in the table and checks that each passes on the setting that
 * lets a tap reach its target while the keyboard is open. One test body serves them all, so
 * another scrolling component only needs a new row.
 */
import { render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';

import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { FlatList, SectionList } from '@/ui/kit/lists/FlatList';
import { RecyclingList } from '@/ui/kit/lists/RecyclingList';

import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';
import { ScrollViewContainer } from './ScrollViewContainer';

const renderItem = () => <Text>row</Text>;

// By default, the first tap in a scroll view only closes the keyboard. Browsers do not do this, so no journey covers
// it.
test.each([
  ['a form', <ScrollViewContainer key="" />],
  ['a form that follows the touch', <KeyboardAwareScrollView key="" />],
  ['a scrolling screen', <FullScreenBackLayout key="" useScrollView />],
  ['a screen with its own scroll handler', <FullScreenBackLayout key="" useAnimatedScrollView />],
  ['a screen with fields', <FullScreenBackLayout key="" useKeyboardAwareScrollView />],
  ['a list', <FlatList key="" data={[1]} renderItem={renderItem} />],
  ['a list under headings', <SectionList key="" sections={[{ data: [1] }]} renderItem={renderItem} />],
  ['a long list', <RecyclingList key="" data={[]} renderItem={renderItem} />],
])('the first tap inside %s reaches its target while the keyboard is open', (_, element) => {
  render(element);
  // Looks at React Native's own `ScrollView` inside the component, so a wrapper that drops or
  // overrides the setting fails. The query also throws unless it finds exactly one.
  expect(screen.UNSAFE_getByType(ScrollView).props.keyboardShouldPersistTaps).toBe('handled');
});
