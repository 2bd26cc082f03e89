/*
 * Renders one partly escaped HTML sample, then checks what is visible and which presses reach the
 * mocked link opener.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { openLink } from '@/platform/links';
import { aLogger } from '@/services/logger/aLogger';

import { HtmlContentBody } from './HtmlContentBody';

// Only the platform's opener is replaced. tryToOpenLink stays real, so its handling of addresses
// is tested too.
jest.mock('@/platform/links', () => ({ openLink: jest.fn(() => Promise.resolve()) }));

test('shows texts and links, and runs no scripts', async () => {
  const warn = jest.spyOn(aLogger, 'warn').mockReturnValue(undefined);
  render(
    <HtmlContentBody
      html={
        '&lt;p&gt;Oil &amp;amp; filters <a href="https://example.com/oil">more</a> ' +
        '<a href="javascript:alert(1)">bad</a></p><script>alert(2)</script><iframe src="https://x.y"></iframe>'
      }
    />,
  );
  expect(screen.getByText(/Oil & filters/)).toBeTruthy();
  expect(screen.queryByText(/alert/)).toBeNull();

  fireEvent.press(screen.getByText('bad'));
  fireEvent.press(screen.getByText('more'));
  // Gives pending promise callbacks a turn before the calls are compared.
  await Promise.resolve();
  expect(jest.mocked(openLink).mock.calls).toEqual([['https://example.com/oil']]);
  // Two presses, but one opened address and one warning in total.
  expect(warn).toHaveBeenCalledTimes(1);
});
