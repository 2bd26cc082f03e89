import { fireEvent, render, screen } from '@testing-library/react-native';

import { openLink } from '@/platform/links';

import { PointFacts } from './PointFacts';

jest.mock('@/platform/links', () => ({ openLink: jest.fn(async () => undefined) }));

test('each phone number of a pickup point can be called, with the country code added if missing', async () => {
  const tel = '+79000000301, (900) 000-03-02.';
  await render(
    <PointFacts size={16} point={{ id: '1', address: '', coords: { latitude: 0, longitude: 0 }, tel }} />,
  );

  for (const link of screen.getAllByRole('link')) await fireEvent.press(link);

  expect(jest.mocked(openLink).mock.calls).toEqual([['tel:+79000000301'], ['tel:+79000000302']]);
});
