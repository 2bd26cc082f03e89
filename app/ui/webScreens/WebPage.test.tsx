import { fireEvent, render, screen } from '@testing-library/react-native';
import type * as React from 'react';
import { Linking, StyleSheet } from 'react-native';
import type { WebViewProps as SdkProps } from 'react-native-webview';

import { localizedStrings } from '@/services/locale/localizedStrings';

import { WebPage } from './WebPage';

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names start with `mock`.
 */
const mockReload = jest.fn();
let mockSdkProps: SdkProps;

// Tests the phone's implementation, which no journey covers.
jest.mock('react-native-webview', () => ({
  WebView: function WebView(props: SdkProps & { ref: React.Ref<object> }) {
    mockSdkProps = props;
    // Gives the component's ref a `reload` method, the one that the retry test expects to be
    // called.
    jest.requireActual<typeof React>('react').useImperativeHandle(props.ref, () => ({ reload: mockReload }));
    // Every render acts as a failed load, so no test has to trigger the error first.
    return props.renderError?.(undefined, -2, 'net::ERR_INTERNET_DISCONNECTED') ?? null;
  },
}));

jest.mock('@/services/logger/aLogger');

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
// Clears the recorded calls but keeps the resolved value of `openURL`, so the link cases do not
// see each other's calls.
beforeEach(() => jest.clearAllMocks());

it.each([
  ['https://pay.example/3ds', 'page'],
  ['about:blank', 'page'],
  ['bank100://qr.example/AS1000', 'other app'],
  ['tel:+78000000001', 'other app'],
  ['file:///data/data/app/files/store', 'nowhere'],
  ['intent://scan#Intent;scheme=zx;end', 'nowhere'],
])('a link to %s opens: %s', (url, place) => {
  render(<WebPage url="https://pay.example/" />);
  // Calls the handler as the web view would before loading a link. The result tells whether the
  // page loads it; "nowhere" means false and no call to `openURL`.
  const isLoaded = mockSdkProps.onShouldStartLoadWithRequest?.({ url } as never);
  expect({ isLoaded, opened: openURL.mock.calls }).toEqual({
    isLoaded: place === 'page',
    opened: place === 'other app' ? [[url]] : [],
  });
});

it('denies geolocation, which Android allows by default', () => {
  render(<WebPage url="https://pay.example/" />);
  expect(mockSdkProps.geolocationEnabled).toBe(false);
});

it("shows the app's own error for a page that cannot be loaded, and reloads it", () => {
  render(<WebPage url="https://pay.example/" />);
  expect(screen.getByText(localizedStrings.connection.notConnection)).toBeTruthy();
  fireEvent.press(screen.getByText(localizedStrings.common.tryAgain));
  expect(mockReload).toHaveBeenCalledTimes(1);
});

it('takes no space when it is positioned behind other views', () => {
  render(<WebPage url="https://paint.example/" style={StyleSheet.absoluteFill} />);
  // The position has to reach the container, because the web view's outer element takes part in
  // the layout.
  expect(StyleSheet.flatten(mockSdkProps.containerStyle)).toMatchObject({ position: 'absolute' });
});
