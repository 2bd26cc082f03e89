/*
 * Checks who handles a press of the Android back button on `WebViewScreen`: the page, the screen,
 * nobody, or the navigator. The mocked web view hands its props to the test, which uses them to
 * report whether the page has a history. The test then calls the newest back button listener
 * itself and compares its return value and the two `goBack` counters with the expected outcome.
 */
import { act, render } from '@testing-library/react-native';
import type * as React from 'react';
import { BackHandler } from 'react-native';

import type { WebViewProps } from '@/platform/webView/types';

import { WebViewScreen } from './WebViewScreen';

const mockLeave = jest.fn();
const mockGoBackInPage = jest.fn();
let mockParams = {};
let mockIsFocused = true;
let mockPage: WebViewProps | undefined;

// Jest moves this call above the imports and lets the factory use only outside variables whose
// names start with `mock`, so keep that prefix.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
  useRoute: () => ({ params: mockParams }),
  useNavigation: () => ({ canGoBack: () => true, goBack: mockLeave, setOptions: () => undefined }),
}));
jest.mock('@/platform/webView', () => ({
  WebView: function WebView(props: WebViewProps) {
    const { useImperativeHandle } = jest.requireActual<typeof React>('react');
    mockPage = props;
    useImperativeHandle(props.ref, () => ({ goBack: mockGoBackInPage, postMessage: () => undefined }));
    return null;
  },
}));

const addListener = jest.spyOn(BackHandler, 'addEventListener');
// Also clears `lastCall`, so that a case that registers no listener does not find the one of the
// case before.
beforeEach(() => jest.clearAllMocks());

it.each([
  {
    restrictGoBack: false,
    useWebViewNavigation: false,
    isPageBehind: true,
    outcome: 'left to the navigator',
  },
  { restrictGoBack: false, useWebViewNavigation: true, isPageBehind: true, outcome: 'page' },
  { restrictGoBack: false, useWebViewNavigation: true, isPageBehind: false, outcome: 'screen' },
  { restrictGoBack: true, useWebViewNavigation: false, isPageBehind: true, outcome: 'swallowed' },
  { restrictGoBack: true, useWebViewNavigation: true, isPageBehind: true, outcome: 'page' },
  { restrictGoBack: true, useWebViewNavigation: true, isPageBehind: false, outcome: 'screen' },
  { url: 'tel:112', restrictGoBack: true, isPageBehind: false, outcome: 'left to the navigator' },
  {
    restrictGoBack: true,
    useWebViewNavigation: true,
    isCovered: true,
    isPageBehind: true,
    outcome: 'left to the navigator',
  },
])('back button: %j', ({ isPageBehind, isCovered, outcome, ...params }) => {
  // For example, `isCovered: true` gives `isFocused` false, so no listener is active and the press
  // counts as not consumed.
  mockIsFocused = !isCovered;
  mockParams = { url: 'https://pay.example/', ...params };
  render(<WebViewScreen />);
  const state = { url: '', title: '', isLoading: false, progress: 1 };
  act(() => mockPage?.onLoadProgress?.({ ...state, canGoBack: isPageBehind }));

  const press = addListener.mock.lastCall?.[1];
  const isConsumed = press?.({} as never) ?? false;
  expect({
    isConsumed,
    pages: mockGoBackInPage.mock.calls.length,
    screens: mockLeave.mock.calls.length,
  }).toEqual({
    isConsumed: outcome !== 'left to the navigator',
    pages: outcome === 'page' ? 1 : 0,
    screens: outcome === 'screen' ? 1 : 0,
  });
});
